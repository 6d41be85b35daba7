#pragma once
#include "engine/container/message_broker.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/messages.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/offers/start/offer_cache.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/shop_group.hpp"

namespace game::offers {

/// The offer's row, and the row of what it sells.
struct IdPair {
  std::string ConfigId, OfferId;
  BOOST_DESCRIBE_CLASS(IdPair, (), (ConfigId, OfferId), (), ())
};
struct LimitedTimeOfferModel {
  /// By the trusted clock, in UTC.
  std::string StartDate;
  float DurationSeconds = 0;
  bool Purchased = false;

  /// Not set if the start can't be read.
  DateTime GetEndDate() const;
  bool IsAvailable(DateTime now) const { return !Purchased && now <= GetEndDate(); }

  BOOST_DESCRIBE_CLASS(LimitedTimeOfferModel, (), (StartDate, DurationSeconds, Purchased), (), ())
};
struct LimitedTimeOffersModel {
  /// In the order in which they began. Their names are `IdPair`s as JSON.
  OrderedMap<std::string, LimitedTimeOfferModel> Offers;
  BOOST_DESCRIBE_CLASS(LimitedTimeOffersModel, (), (Offers), (), ())
};
struct OffersUserModel {
  LimitedTimeOffersModel LimitedTimeOffers;
  BOOST_DESCRIBE_CLASS(OffersUserModel, (), (LimitedTimeOffers), (), ())
};

struct RunningOffer {
  const offers::Offer* Offer = nullptr;
  DateTime End;
  bool operator==(const RunningOffer&) const = default;
};

/// Offers that can be had for some time, on all devices of the player: at home, where the newest has a button, and in
/// the shop.
class LimitedOffers final
    : public Extends<MessageReceiver<core::MessageLocal1SecTick>,
                     core::IInitializable<core::PostLoadProgressInitializeState>, lobby::IHomeButton> {
 public:
  LimitedOffers(MessageBroker& broker, const OfferSheet& sheet, OfferCache& cache,
                player_data::IUserDataProvider<OffersUserModel>& saved, player_data::ISaveTriggerProvider& saving,
                const core::IServerTimeProvider& clock, const shop::IPurchaseService& purchases,
                analytics::IOfferEventsTracker& tracker)
      : Extends(broker),
        _sheet(sheet),
        _cache(cache),
        _saved(saved),
        _saving(saving),
        _clock(clock),
        _purchases(purchases),
        _tracker(tracker) {}

  void Initialize() override;
  void Initialization() override { _hasProgress = true; }

  /// While the time isn't certain, nobody knows how long.
  bool CanBegin() const { return _clock.IsCertain().Get(); }
  /// When it ends; nothing if it has ended or was bought, maybe on another device.
  std::optional<DateTime> Begin(const Offer& offer);
  /// The newest first.
  const std::vector<RunningOffer>& GetRunning() const { return _running; }
  const Signal<>& Changed() const { return _changed; }

  std::string_view GetTemplate() const override { return "LimitedOfferButton"; }
  bool IsActive() const override { return !_running.empty(); }
  int GetOrder() const override { return 190; }

 private:
  void OnReceive(const core::MessageLocal1SecTick&) override { Look(); }
  void Look();
  void OnBought(const data::GameProduct& product);

  const OfferSheet& _sheet;
  OfferCache& _cache;
  player_data::IUserDataProvider<OffersUserModel>& _saved;
  player_data::ISaveTriggerProvider& _saving;
  const core::IServerTimeProvider& _clock;
  const shop::IPurchaseService& _purchases;
  analytics::IOfferEventsTracker& _tracker;

  bool _hasProgress = false;
  std::vector<RunningOffer> _running;
  Signal<> _changed;
  Bag _subscriptions;
};

/// All that run, in the shop.
class LimitedOffersGroup final : public Implements<shop::IShopGroup> {
 public:
  explicit LimitedOffersGroup(const LimitedOffers& offers) : _offers(offers) {}
  shop::ShopBundle GetBundle() const override { return shop::ShopBundle::Limited; }
  std::string_view GetTemplate() const override { return "ShopLimitedOffers"; }
  bool IsAvailable() const override { return !_offers.GetRunning().empty(); }

 private:
  const LimitedOffers& _offers;
};

}  // namespace game::offers
