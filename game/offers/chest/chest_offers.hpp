#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/scene/world.hpp"
#include "game/analytics/api/offer_events.hpp"
#include "game/analytics/api/shop_events.hpp"
#include "game/core/api/messages.hpp"
#include "game/level/api/messages.hpp"
#include "game/offers/rows/offer_sheet.hpp"
#include "game/offers/start/offer_cache.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/device/device.hpp"

namespace game::offers {

/// Puts a chest that waits into the next level that has a place for one. After that level it is gone.
class ChestOffers final : public MessageReceiver<core::MessagePlacement, level::MessageEpisodeStarted> {
 public:
  ChestOffers(MessageBroker& broker, const OfferSheet& sheet, OfferCache& cache,
              const shop::IPurchaseService& purchases, const services::IDevice& device, World& world,
              ui::IWindowsService& windows, ui::IQuietMoment& quiet, analytics::IOfferEventsTracker& tracker,
              analytics::IShopEventsTracker& events)
      : MessageReceiver(broker),
        _sheet(sheet),
        _cache(cache),
        _purchases(purchases),
        _device(device),
        _world(world),
        _windows(windows),
        _quiet(quiet),
        _tracker(tracker),
        _events(events) {}

 private:
  void OnReceive(const core::MessagePlacement& message) override;
  void OnReceive(const level::MessageEpisodeStarted& message) override;
  /// What the player has left behind.
  void TakeAway();
  Task<> Sell(const Offer& offer, level::EpisodeSettings episode);

  const OfferSheet& _sheet;
  OfferCache& _cache;
  const shop::IPurchaseService& _purchases;
  const services::IDevice& _device;
  World& _world;
  ui::IWindowsService& _windows;
  ui::IQuietMoment& _quiet;
  analytics::IOfferEventsTracker& _tracker;
  analytics::IShopEventsTracker& _events;

  Subscription _opened;

 public:
  Scope scope;
};

}  // namespace game::offers
