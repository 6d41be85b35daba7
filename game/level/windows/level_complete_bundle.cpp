#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/shop/api/product_card.hpp"

namespace game::level {
namespace {

/// Offers a product of the store after a level.
class LevelCompleteBundle final : public Component {
 public:
  void Inject(const data::IRemoteModelProvider<data::LevelCompleteIncentivizedRemoteConfig>& settings) {
    _settings = &settings;
  }
  void OnStarted() override {
    GetObject().Find<shop::IProductCard>()->SetProduct({.ProductId = _settings->GetModel().ProductId});
    auto& group = GetObject().Need<CanvasGroup>();
    group.SetAlpha(0);
    Fade(group, 1, 0.35f).Delay(0.5f);
  }

 private:
  BOOST_DESCRIBE_CLASS(LevelCompleteBundle, (), (), (), ())

  const data::IRemoteModelProvider<data::LevelCompleteIncentivizedRemoteConfig>* _settings = nullptr;
};
COMPONENT(LevelCompleteBundle);

}  // namespace
}  // namespace game::level
