#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "game/boosters/bar/booster_button.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/hud.hpp"

namespace game::boosters {
namespace {

/// Of the things this near to the middle of the picture any will do.
constexpr float kTolerance = 2;

/// The lens: it leads the player to a thing and draws a circle around it.
class SearchButton final : public BoosterButton {
 private:
  BoosterType GetType() const override { return BoosterType::Search; }
  bool CanBeUsed() const override { return FindTarget(); }

  Task<> Apply() override {
    auto* target = FindTarget();
    if (!target) throw std::runtime_error("there is nothing to point at");
    if (auto* camera = GetScene().GetRoot().Find<level::ICameraOnLevelControl>())
      camera->ScrollAndZoomToObject(target->GetTransform());
    co_await target->GetMarkedWithHintBehaviour().MarkWithHint(std::string(EnumName(SortingLayer::BoosterOnField)));
  }

  level::IHiddenObject* FindTarget() const {
    auto* camera = GetScene().GetRoot().Find<Camera>();
    return camera ? GetLevel().GetAllHiddenObjects().FindNearestForCompassOrSearch(camera->GetTransform(), GetType(),
                                                                                   kTolerance)
                  : nullptr;
  }
  BOOST_DESCRIBE_CLASS(SearchButton, (BoosterButton), (), (), ())
};
COMPONENT(SearchButton);

}  // namespace
}  // namespace game::boosters
