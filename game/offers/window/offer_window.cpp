#include "game/offers/window/offer_window.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/data/api/products.hpp"
#include "game/data/api/rewards.hpp"
#include "game/shop/api/product_card.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"

namespace game::offers {
namespace {

/// Goes when the player has bought what is in it.
class OfferWindow final : public ui::PayloadWindow<OneTimeOfferPayload> {
 public:
  void Inject(const data::IIAPProductProvider& catalogue) { _catalogue = &catalogue; }

 private:
  void OnOpening(const Payload& offer) override {
    auto& card = _card->Need<shop::IProductCard>();
    card.SetProduct({.ProductId = offer.ProductId, .TitleKey = FindName(offer), .Discount = offer.Discount});
    scope.Add(card.Bought().Subscribe([this] { Close(); }));
    if (_time) _time->GetObject().SetActive(offer.End.IsSet()), _text->SetActive(!offer.End.IsSet());
    if (offer.End.IsSet()) _time->CountTo({.Time = offer.End, .IsServerTimeBased = true}, [this] { Close(); });
  }
  /// A costume has one. All else explains itself by its picture.
  std::string FindName(const Payload& offer) const {
    const auto rewards = _catalogue->GetProduct(offer.ProductId).Rewards;
    const auto* costume =
        rewards.size() == 1 ? dynamic_cast<const data::RewardWardrobeCostume*>(rewards.front().get()) : nullptr;
    return costume ? costume->CostumeID : "";
  }

  const data::IIAPProductProvider* _catalogue = nullptr;
  Ref<Object> _card, _text;
  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(OfferWindow, (PayloadWindow<Payload>), (), (), (_card, _text, _time))
};
COMPONENT(OfferWindow);

}  // namespace
}  // namespace game::offers
