#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/offers/limited/limited_offers.hpp"
#include "game/offers/window/offer_window.hpp"
#include "game/shop/api/product_card.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::offers {
namespace {

core::TimerModel MakeTimer(const RunningOffer& offer) { return {.Time = offer.End, .IsServerTimeBased = true}; }

/// Leads home to the newest offer.
class LimitedOfferButton final : public ui::ActionButton {
 public:
  void Inject(const LimitedOffers& offers, ui::IWindowsService& windows) { _offers = &offers, _windows = &windows; }
  void OnEnabled() override {
    activeScope.Add(_offers->Changed().Subscribe([this] { ShowTime(); }));
    ShowTime();
  }

 private:
  void ShowTime() {
    if (!_offers->GetRunning().empty()) _time->CountTo(MakeTimer(_offers->GetRunning().front()));
  }
  void Execute() override {
    if (_offers->GetRunning().empty()) return;
    const auto& [offer, end] = _offers->GetRunning().front();
    _windows->OpenInHigherLayer<UIWindowOneTimeOffer>({offer->ProductId, offer->Discount, end});
  }

  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(LimitedOfferButton, (), (), (), (_time))

  const LimitedOffers* _offers = nullptr;
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(LimitedOfferButton);

/// A card for each, with the time that is left.
class LimitedOfferCards final : public Component {
 public:
  void Inject(const LimitedOffers& offers) { _offers = &offers; }
  void OnEnabled() override {
    activeScope.Add(_offers->Changed().Subscribe([this] { Fill(); }));
    Fill();
  }

 private:
  void Fill() {
    GetObject().DestroyChildrenNow();
    for (auto& one : _offers->GetRunning()) {
      Object& card = GetWorld().templates.Instantiate("TimedProductCard", GetObject());
      card.Find<shop::IProductCard>()->SetProduct({.ProductId = one.Offer->ProductId, .Discount = one.Offer->Discount});
      card.Find<ui::Countdown>()->CountTo(MakeTimer(one));
    }
  }

  BOOST_DESCRIBE_CLASS(LimitedOfferCards, (), (), (), ())

  const LimitedOffers* _offers = nullptr;
};
COMPONENT(LimitedOfferCards);

}  // namespace
}  // namespace game::offers
