#include "engine/scene/component_type.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/boosters/field/ray_effect.hpp"

namespace game::boosters {
namespace {

/// The lantern: the picture grows dark, and all things shine that can be seen.
class LanternBooster final : public Booster {
 public:
  BoosterType GetType() const override { return BoosterType::Lantern; }
  bool CanBeUsed() const override { return HasThingsInSight(); }

 private:
  Task<> Apply(Token) override {
    End();
    _lantern = PutOnField("Lantern");
    for (auto* thing : GetThings().GetCurrentStaticOrProducedActiveObjects()) {
      Object& ray = PutOnField("RayEffect");
      ray.Need<RayEffect>().Setup(*thing);
      _rays.emplace_back(ray);
    }
    co_return;
  }
  void End() override {
    for (auto& ray : std::exchange(_rays, {}))
      if (ray) ray->Destroy();
    Leave(std::exchange(_lantern, nullptr));
  }
  BOOST_DESCRIBE_CLASS(LanternBooster, (Booster), (), (), ())

  Ref<Object> _lantern;
  std::vector<Ref<Object>> _rays;
};
COMPONENT(LanternBooster);

}  // namespace
}  // namespace game::boosters
