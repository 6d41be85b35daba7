#include "game/shop/api/product_card.hpp"

#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/layout.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/data/api/products.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/shop.hpp"

namespace game::shop {
namespace {

constexpr double kFirstJumpSeconds = 1, kJumpSeconds = 4.5;

class ProductCard final : public Extends<Component, IProductCard> {
 public:
  void Inject(const data::IIAPProductProvider& catalogue, const IPurchaseService& purchases) {
    _catalogue = &catalogue, _purchases = &purchases;
  }
  void OnCreated() override {
    if (!_product.empty()) SetProduct({.ProductId = _product});
  }
  void OnEnabled() override {
    activeScope.Add(_purchases->IsInitialized().Bind([this](bool) { ShowPriceBefore(); }));
    activeScope.Add(Every(kFirstJumpSeconds, kJumpSeconds, [this] {
      if (!_decoration->GetSprite()) return;
      Punch(*_decoration, {0.08f, 0.12f}, 0.5f, 6);
      Punch(*_buy, {0.06f, 0.06f}, 0.5f, 4);
    }));
  }

  void SetProduct(ProductCardModel model) override {
    if (model.TitleKey.empty()) model.TitleKey = _titleKey;
    if (model.Decoration.empty()) model.Decoration = _picture;
    _discount = model.Discount;
    _buy->Find<IPurchaseItem>()->SetProductID(model.ProductId);
    ShowRewards(_catalogue->GetProduct(model.ProductId).Rewards);
    _title->SetLocalizationKey(model.TitleKey);
    _decoration->SetSprite(model.Decoration.empty() ? Sprite() : FindSprite(model.Decoration));
    LiftPrice(model.TitleKey.empty() && model.Decoration.empty() ? _lift : 0);
    if (model.Discount > 0) model.BadgeKey = "shop_discount", model.BadgeArguments = {std::lround(model.Discount)};
    _badge->SetActive(!model.BadgeKey.empty());
    if (_badge->IsActive()) {
      _badge->Need<Image>().SetSprite(GetRibbon(model.BadgeColor));
      _badge->FindChild("text")->Need<LocalizedText>().SetLocalizationKey(model.BadgeKey, {}, model.BadgeArguments);
    }
    ShowPriceBefore();
  }
  const std::string& GetProductId() const override { return _buy->Find<IPurchaseItem>()->GetID(); }
  const Signal<>& Bought() const override { return _buy->Find<IPurchaseItem>()->Bought(); }

 private:
  /// As large as they fit, with some room around a single one.
  void ShowRewards(const data::Rewards& rewards) {
    _rewards->Need<currencies::IRewardsRow>().SetRewards(rewards);
    auto& grid = _rewards->Need<GridGroup>();
    const int count = std::max(1, int(_rewards->GetChildCount()));
    grid.columns = count <= 2 ? count : (count + 1) / 2;
    const int rows = (count + grid.columns - 1) / grid.columns;
    const Vec2 room = _rewards->GetParent()->transform.GetRect().Size(), cell = grid.cellSize;
    _rewards->transform.SetLocalScale(
        std::min({1.28f, room.x / (cell.x * float(grid.columns)), room.y / (cell.y * float(rows))}));
  }
  void LiftPrice(float by) {
    const Vec2 way{0, by - std::exchange(_lifted, by)};
    for (Object* part : {&*_buy, &_priceBefore->GetObject()})
      part->transform.SetAnchoredPosition(part->transform.GetAnchoredPosition() + way);
  }
  void ShowPriceBefore() {
    const std::string price = _discount > 0 ? _purchases->PriceWithoutDiscount(GetProductId(), _discount) : "";
    _priceBefore->GetObject().SetActive(!price.empty());
    _priceBefore->SetText(price);
  }
  static Sprite GetRibbon(ShopBundleBadgeColor color) {
    const bool isCool = color == ShopBundleBadgeColor::Blue || color == ShopBundleBadgeColor::Purple;
    return FindSprite(color == ShopBundleBadgeColor::Green ? "ui/ribbon-green"
                      : isCool                             ? "ui/ribbon-blue"
                                                           : "ui/ribbon-red");
  }

  std::string _product, _titleKey, _picture;
  Ref<Object> _rewards, _badge, _buy;
  Ref<LocalizedText> _title;
  Ref<Text> _priceBefore;
  Ref<Image> _decoration;
  /// How far the price rises where nothing stands above it.
  float _lift = 0;
  BOOST_DESCRIBE_CLASS(ProductCard, (), (), (),
                       (_product, _titleKey, _picture, _rewards, _badge, _buy, _title, _priceBefore, _decoration,
                        _lift))

  const data::IIAPProductProvider* _catalogue = nullptr;
  const IPurchaseService* _purchases = nullptr;
  float _discount = 0, _lifted = 0;
};
COMPONENT(ProductCard);

}  // namespace
}  // namespace game::shop
