#include "game/events/shop/event_shop.hpp"

#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/shop/api/product_card.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/countdown.hpp"

namespace game::events {

std::vector<const EventIAPProductData*> EventShop::GetPacks() const {
  std::vector<const EventIAPProductData*> packs;
  if (const auto* event = TryGetRunning())
    for (auto& [id, pack] : _packs.GetSheetData())
      if (pack.EventID == event->Name) packs.push_back(&pack);
  return packs;
}

std::optional<LimitedOffer> EventShop::GetOffer() const {
  const auto* event = TryGetRunning();
  if (!event) return std::nullopt;
  // Only what was bought since the event has begun puts an end to them. Purchases go by the device's clock, so a day
  // more counts on either side.
  const DateTime now = _clock.GetServerTime();
  const auto bought = _purchases.GetLastPurchases(now.AddDays(1), (now - event->Term.StartDate).Days() + 2);
  const auto segment = _payer.GetPaidUserType().Get();
  LimitedOffer offer;
  for (auto& [id, product] : _offers.GetSheetData()) {
    if (product.EventID != event->Name) continue;
    if (std::ranges::count(bought, product.GetStoreProductId())) return std::nullopt;
    if (!offer.Product && std::ranges::count(product.access, segment)) offer.Product = &product;
  }
  const auto start = [&](const EventLimitedIAPProductData* product, DateTime date) {
    offer = {product, product ? date.AddSeconds(double(std::max(product->timerSeconds, 1.f))) : DateTime()};
  };
  start(offer.Product, event->Term.StartDate);
  // Who has begun with an offer goes on from there, however much they have paid since.
  auto& seen = _data.GetData().Shop.EventsLimitedProductAccessData.LimitedProductAccessData;
  auto saved = std::ranges::find(seen, event->ID, &EventLimitedAccessData::EventID);
  if (saved != seen.end())
    if (const auto* product = Find(saved->_activeProductId);
        product && ReadDate(saved->_activeProductEndAccessDate).IsSet())
      offer = {product, ReadDate(saved->_activeProductEndAccessDate)};
  while (offer.Product && offer.End < now) start(Find(offer.Product->NextID), offer.End);
  if (!offer.Product) return std::nullopt;
  if (!_clock.IsCertain().Get()) return offer;  // those before it may still run
  if (saved == seen.end()) saved = seen.insert(seen.end(), {.EventID = event->ID});
  saved->_activeProductId = offer.Product->ID;
  saved->_activeProductEndAccessDate = offer.End.ToString();
  return offer;
}

const EventConfigData* EventShop::TryGetRunning() const {
  const auto running = _events.CanLaunch();
  return running ? _events.TryGetEvent(*running) : nullptr;
}

const EventLimitedIAPProductData* EventShop::Find(std::string_view id) const {
  const auto found = _offers.GetSheetData().find(id);
  return found == _offers.GetSheetData().end() ? nullptr : &found->second;
}

namespace {

using Tickets = player_data::IUserDataProvider<player_data::ValuableStorage<TicketsType>>;

/// The packs of the event that runs, and how many tickets the player has.
class EventPackCards final : public Component {
 public:
  void Inject(const EventShop& shop, const EventsFacade& events, const currencies::IValuablesAssetsProvider& pictures,
              Tickets& tickets) {
    _shop = &shop, _events = &events, _pictures = &pictures, _tickets = &tickets;
  }
  void OnCreated() override { Follow(); }
  void OnUpdate() override { Follow(); }

 private:
  void Follow() {
    if (const auto type = _events->Resolve(TicketsType::CurrentActive)) {
      _ticket->SetSprite(_pictures->GetAmountSprite(*type));
      _count->SetText(std::to_string(_tickets->GetData().GetAmount(*type)));
    }
    auto packs = _shop->GetPacks();
    if (packs == _shown) return;
    _shown = std::move(packs);
    for (auto& card : _cards->GetChildren()) card->SetActive(false);
    _cards->DestroyChildren();
    for (int stage = 0; auto* pack : _shown) {
      Object& card = GetWorld().templates.Instantiate("EventPackCard", *_cards);
      card.Find<shop::IProductCard>()->SetProduct(
          {.ProductId = pack->GetStoreProductId(), .TitleKey = pack->ID + "_title"});
      const Sprite picture = GetTicketProductSprite(pack->EventID, ProductStage(++stage));
      if (auto* tickets = card.Find<currencies::IRewardView>(); tickets && picture)
        tickets->GetIcon().Need<Image>().SetSprite(picture);
    }
  }

  Ref<Object> _cards;
  Ref<Image> _ticket;
  Ref<Text> _count;
  BOOST_DESCRIBE_CLASS(EventPackCards, (), (), (), (_cards, _ticket, _count))

  const EventShop* _shop = nullptr;
  const EventsFacade* _events = nullptr;
  const currencies::IValuablesAssetsProvider* _pictures = nullptr;
  Tickets* _tickets = nullptr;
  std::vector<const EventIAPProductData*> _shown;
};
COMPONENT(EventPackCards);

/// The offer that runs, and how long it does.
class EventOfferView final : public Component {
 public:
  void Inject(const EventShop& shop) { _shop = &shop; }
  void OnEnabled() override {
    activeScope.Add(Every(0, 1, [this] { Show(); }));
  }

 private:
  void Show() {
    const auto offer = _shop->GetOffer();
    if (!offer || _card->GetProductId() == offer->Product->GetStoreProductId()) return;
    _card->SetProduct({.ProductId = offer->Product->GetStoreProductId(),
                       .TitleKey = offer->Product->ID + "_title",
                       .Discount = offer->Product->discount});
    _time->CountTo({.Time = offer->End, .IsServerTimeBased = true});
  }

  Ref<shop::IProductCard> _card;
  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(EventOfferView, (), (), (), (_card, _time))

  const EventShop* _shop = nullptr;
};
COMPONENT(EventOfferView);

/// Says at an event how long its offer runs yet, and leads to it.
class EventOfferButton final : public ui::ActionButton {
 public:
  void Inject(const EventShop& shop, Optional<shop::IShopBundleFocus> focus) { _shop = &shop, _focus = focus; }
  void OnEnabled() override {
    activeScope.Add(Every(0, 1, [this] { Follow(); }));
  }

 private:
  /// The next offer begins where the one before it ends.
  void Follow() {
    const auto offer = _shop->GetOffer();
    if (offer && std::exchange(_end, offer->End) != offer->End)
      _time->CountTo({.Time = offer->End, .IsServerTimeBased = true});
  }
  void Execute() override {
    if (_focus) _focus->OpenShopWindowAndFocusBundle(shop::ShopBundle::EventLimitedBundles);
  }

  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(EventOfferButton, (), (), (), (_time))

  const EventShop* _shop = nullptr;
  Optional<shop::IShopBundleFocus> _focus;
  DateTime _end;
};
COMPONENT(EventOfferButton);

}  // namespace
}  // namespace game::events
