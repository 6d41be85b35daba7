#include "game/offers/chest/chest_offers.hpp"

#include "game/core/api/placements.hpp"
#include "game/offers/chest/offer_chest.hpp"
#include "game/offers/start/on_sale.hpp"
#include "game/offers/window/offer_window.hpp"

namespace game::offers {

void ChestOffers::OnReceive(const core::MessagePlacement& message) {
  if (message.Placement == core::placements::kLobbyEntered) TakeAway();
}

void ChestOffers::OnReceive(const level::MessageEpisodeStarted& message) {
  TakeAway();
  auto waiting = _cache.GetWaiting(_sheet, {OfferType::Chest});
  std::erase_if(waiting, [this](auto* offer) { return !IsOnSale(*offer, _purchases, _device); });
  Object* place = waiting.empty() ? nullptr : _world.FindByName("OfferChest");
  if (!place) return;
  const Offer* offer = waiting.front();
  _cache.Show(*offer);
  _tracker.TrackOfferStarted(offer->Id, 0);
  auto& chest = _world.templates.Instantiate<OfferChest>("OfferChestView", *place);
  _opened = chest.Opened().Subscribe(
      [this, offer, episode = message.EpisodeSettings] { scope.Start([=, this] { return Sell(*offer, episode); }); });
}

void ChestOffers::TakeAway() {
  if (const auto left = _cache.End(OfferType::Chest)) _tracker.TrackOfferAbandoned(*left);
}

Task<> ChestOffers::Sell(const Offer& offer, level::EpisodeSettings episode) {
  const auto undisturbed = _quiet.KeepAway();
  co_await _windows.Show<UIWindowChest>({offer.ProductId, offer.Discount});
  TakeAway();
  _events.ReportOfferWindowClosed(offer.ProductId, offer.PriceUsd, episode, _cache.IsClaimed(offer.Id));
}

}  // namespace game::offers
