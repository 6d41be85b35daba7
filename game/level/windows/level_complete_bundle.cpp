#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "game/data/api/products.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/shop/api/product_card.hpp"

namespace game::level {
namespace {

/// Offers a product of the store after a level.
class LevelCompleteBundle final : public Component {
 public:
  void Inject(const data::IRemoteModelProvider<data::LevelCompleteIncentivizedRemoteConfig>& settings,
              const data::IIAPProductProvider& catalogue) {
    _settings = &settings, _catalogue = &catalogue;
  }
  void OnStarted() override {
    const std::string& product = _settings->GetModel().ProductId;
    // The settings may name one that this version doesn't know: its card would be empty.
    if (_catalogue->GetProduct(product).Rewards.empty()) return GetObject().SetActive(false);
    GetObject().Find<shop::IProductCard>()->SetProduct({.ProductId = product});
    auto& group = GetObject().Need<CanvasGroup>();
    group.SetAlpha(0);
    Fade(group, 1, 0.35f).Delay(0.5f);
  }

 private:
  BOOST_DESCRIBE_CLASS(LevelCompleteBundle, (), (), (), ())

  const data::IRemoteModelProvider<data::LevelCompleteIncentivizedRemoteConfig>* _settings = nullptr;
  const data::IIAPProductProvider* _catalogue = nullptr;
};
COMPONENT(LevelCompleteBundle);

}  // namespace
}  // namespace game::level
