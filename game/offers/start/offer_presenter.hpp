#pragma once
#include "engine/container/message_broker.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/level/api/messages.hpp"
#include "game/offers/limited/limited_offers.hpp"
#include "game/offers/rows/offer_sheet.hpp"
#include "game/offers/start/offer_cache.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/device/device.hpp"

namespace game::offers {

/// Shows what has started: one offer in each level and each visit to the lobby, when nothing else happens there. The
/// others wait, also for the next start of the game.
class OfferPresenter final
    : public MessageReceiver<core::MessagePlacement, core::LobbyExitMessage, level::IMessageEpisodeStarted> {
 public:
  OfferPresenter(MessageBroker& broker, const OfferSheet& sheet, OfferCache& cache,
                 const shop::IPurchaseService& purchases, const services::IDevice& device,
                 const data::IIAPProductProvider& products, const currencies::IOwnedRewards& owned,
                 LimitedOffers& limited, ui::IWindowsService& windows, ui::IQuietMoment& quiet,
                 analytics::IOfferEventsTracker& tracker)
      : MessageReceiver(broker),
        _sheet(sheet),
        _cache(cache),
        _purchases(purchases),
        _device(device),
        _products(products),
        _owned(owned),
        _limited(limited),
        _windows(windows),
        _quiet(quiet),
        _tracker(tracker) {}

  void Initialize() override;
  void Start(const Offer& offer);

 private:
  void OnReceive(const core::MessagePlacement& message) override;
  void OnReceive(const core::LobbyExitMessage&) override { Arrive(false); }
  void OnReceive(const level::IMessageEpisodeStarted& message) override;
  void OnBought(const data::GameProduct& product, const std::string& transaction);

  /// Somewhere else.
  void Arrive(bool hasChance);
  void ShowNext();
  Task<> ShowWhenQuiet();
  /// Of those that can be bought now.
  const Offer* FindNext();
  /// The player has got all of it elsewhere.
  bool IsOwned(const Offer& offer) const;

  const OfferSheet& _sheet;
  OfferCache& _cache;
  const shop::IPurchaseService& _purchases;
  const services::IDevice& _device;
  const data::IIAPProductProvider& _products;
  const currencies::IOwnedRewards& _owned;
  LimitedOffers& _limited;
  ui::IWindowsService& _windows;
  ui::IQuietMoment& _quiet;
  analytics::IOfferEventsTracker& _tracker;

  /// None was shown here yet.
  bool _hasChance = false;
  Task<> _showing;
  Bag _subscriptions;

 public:
  Scope scope;
};

}  // namespace game::offers
