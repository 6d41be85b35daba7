#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/drawable.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/boosters/bar/booster_button.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::boosters {
namespace {

constexpr float kPullSeconds = 1, kGoSeconds = 0.25f;

/// The magnet: the nearest three things fly to it, and are found.
class MagnetButton final : public BoosterButton {
 private:
  BoosterType GetType() const override { return BoosterType::Magnet; }
  bool CanBeUsed() const override {
    return !GetLevel().GetAllHiddenObjects().GetCurrentStaticOrProducedActiveObjects().empty();
  }

  Task<> Apply() override {
    Object& magnet = GetWorld().templates.Instantiate("Magnet", GetScene().GetRoot());
    magnet.transform.SetPosition(GetScene().GetRoot().Find<Camera>()->GetTransform().GetPosition());
    struct Guard {
      ~Guard() {
        if (!magnet) return;
        Scale(*magnet, 0, kGoSeconds).Ease(Ease::InBack);
        magnet->DestroyAfter(kGoSeconds);
      }
      Ref<Object> magnet;
    } guard{magnet};

    const auto& places = magnet.FindPath("places")->GetChildren();
    const auto things = GetLevel().GetAllHiddenObjects().FindNearestStaticOrProducedObjectsOfCount(magnet.transform,
                                                                                                   int(places.size()));
    for (std::size_t i = 0; i < things.size(); ++i) {
      Object& thing = dynamic_cast<Component&>(*things[i]).GetObject();
      for (auto* drawable : thing.FindAll<Drawable>()) drawable->SetSorting({SortingLayer::BoosterOnField, int(i) + 1});
      Move(thing, places[i]->transform.GetPosition(), kPullSeconds).Ease(Ease::InOutQuad);
    }
    co_await Delay(kPullSeconds);
    for (auto* thing : things) thing->FindWithMagnet();
  }
  BOOST_DESCRIBE_CLASS(MagnetButton, (BoosterButton), (), (), ())
};
COMPONENT(MagnetButton);

}  // namespace
}  // namespace game::boosters
