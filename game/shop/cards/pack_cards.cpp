#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/data/api/products.hpp"
#include "game/shop/api/product_card.hpp"

namespace game::shop {
namespace {

/// The packs of the shop's table, in its order. A row may name the card that shows it.
class PackCards final : public Component {
 public:
  void Inject(const data::ISheetDataProvider<data::ShopProductData>& products) { _products = &products; }
  void OnCreated() override {
    auto& templates = GetWorld().templates;
    for (auto& [id, row] : _products->GetSheetData()) {
      if (!row.ProductId.starts_with("sw_pack")) continue;
      Object& card = templates.Instantiate(templates.Has(row.ViewAsset) ? row.ViewAsset : "Pack1View", GetObject());
      card.SetName(id);
      card.Find<IProductCard>()->SetProduct({.ProductId = row.ProductId});
    }
  }

 private:
  BOOST_DESCRIBE_CLASS(PackCards, (), (), (), ())

  const data::ISheetDataProvider<data::ShopProductData>* _products = nullptr;
};
COMPONENT(PackCards);

}  // namespace
}  // namespace game::shop
