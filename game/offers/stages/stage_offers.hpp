#pragma once
#include "engine/container/message_broker.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/messages.hpp"
#include "game/level/api/messages.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/offers/stages/stages.hpp"
#include "game/offers/start/offer_cache.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"

namespace game::offers {

enum class ProgressiveOfferType { Finite, Chain };
BOOST_DESCRIBE_ENUM(ProgressiveOfferType, Finite, Chain)

/// The offer in stages that runs; none if it has no ids.
struct ProgressiveOffersUserModel {
  /// What was found since it began.
  Property<int> progress;
  /// By the device's clock, in local seconds since 1970.
  std::int64_t dateTimeStarted = 0;
  std::string lastClaimedStageId;
  std::vector<std::string> offerIDs;
  std::int64_t duration = 0;
  ProgressiveOfferType progressiveOfferType = ProgressiveOfferType::Finite;
  /// How many stages were claimed.
  int currentStep = 0;
  /// The offer's row.
  std::string triggerId;

  BOOST_DESCRIBE_CLASS(ProgressiveOffersUserModel, (),
                       (progress, dateTimeStarted, lastClaimedStageId, offerIDs, duration, progressiveOfferType,
                        currentStep, triggerId),
                       (), ())
};

/// Offers whose stages are reached by finding things in levels, one offer at a time. The others wait for its end.
class StageOffers final
    : public Extends<MessageReceiver<level::MessageItemFound, core::MessageLocal1SecTick>,
                     core::IInitializable<core::PostLoadProgressInitializeState>, lobby::IHomeButton> {
 public:
  StageOffers(MessageBroker& broker, const OfferSheet& sheet, OfferCache& cache,
              const data::ISheetDataProvider<OfferStageData>& rows,
              player_data::IUserDataProvider<ProgressiveOffersUserModel>& saved,
              player_data::ISaveTriggerProvider& saving, const core::ILocalTimeProvider& clock,
              const shop::IPurchaseService& purchases, analytics::IOfferEventsTracker& tracker)
      : Extends(broker),
        _sheet(sheet),
        _cache(cache),
        _rows(rows),
        _saved(saved),
        _saving(saving),
        _clock(clock),
        _purchases(purchases),
        _tracker(tracker) {}

  void Initialize() override;
  void Initialization() override { _hasProgress = true; }

  /// In place of the one that runs.
  void Begin(const Offer& offer);
  /// None if no offer runs.
  std::vector<Stage> GetStages() const;
  /// Its stages stand in a ring, and the last of its lists begins anew whenever it is through.
  bool IsChain() const { return _saved.GetData().progressiveOfferType == ProgressiveOfferType::Chain; }
  /// By the device's clock.
  DateTime GetEnd() const;
  /// So many more things were found; less than none can't be.
  void ChangeProgress(int by);
  /// Only the stage that is ready for it.
  void Claim(const std::string& stageId);
  /// Things were found, a stage was claimed, or the offer began or ended.
  const Signal<>& Changed() const { return _changed; }

  std::string_view GetTemplate() const override { return "StageOfferButton"; }
  bool IsActive() const override { return _isRunning; }
  int GetOrder() const override { return 180; }

 private:
  void OnReceive(const level::MessageItemFound&) override;
  void OnReceive(const core::MessageLocal1SecTick&) override;
  void OnBought(const data::GameProduct& product);
  void End();
  void Save();

  const OfferSheet& _sheet;
  OfferCache& _cache;
  const data::ISheetDataProvider<OfferStageData>& _rows;
  player_data::IUserDataProvider<ProgressiveOffersUserModel>& _saved;
  player_data::ISaveTriggerProvider& _saving;
  const core::ILocalTimeProvider& _clock;
  const shop::IPurchaseService& _purchases;
  analytics::IOfferEventsTracker& _tracker;

  bool _hasProgress = false;
  bool _isRunning = false;
  Signal<> _changed;
  Bag _subscriptions;
};

}  // namespace game::offers
