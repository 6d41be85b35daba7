#include "game/shop/no_ads/no_ads_cards.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::shop {

COMPONENT(NoAdsCards);

void NoAdsCards::OnCreated() {
  if (_title)
    _title->SetLocalizationKey(_products->IsTemporary() ? "no_ad_consumable_banner_name" : "no_ad_banner_name");
  auto models = _products->GetCards();
  if (_onlyFirst && models.size() > 1) models.resize(1);
  for (auto& model : models) {
    auto& card = GetWorld().templates.Instantiate<IProductCard>(_card, GetObject());
    card.SetProduct(model);
    scope.Add(card.Bought().Subscribe([this, id = model.ProductId] { _bought.Emit(id); }));
  }
}

}  // namespace game::shop
