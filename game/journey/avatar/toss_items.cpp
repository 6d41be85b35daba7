#include "game/journey/avatar/toss_items.hpp"

#include <list>

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/api/map.hpp"

namespace game::journey {

constexpr float kFlightSeconds = 0.5f, kIntervalSeconds = 0.12f;
constexpr float kHeight = 1.2f;
/// The larger side of a thing in flight, in units of the world.
constexpr float kSize = 0.7f;

Task<> TossItemsService::Toss(std::vector<Sprite> things, Vec2 from, Vec2 to) {
  std::list<ObjectGuard> flying;
  std::erase_if(things, std::logical_not<>());
  Tween last;
  for (auto& thing : things) {
    if (!flying.empty()) co_await Delay(kIntervalSeconds);
    _audio.PlayOneShot("toss");
    Object& object = _world.Find<IJourneyMap>()->GetCamera().GetScene().AddObject("TossedThing");
    flying.emplace_back(object);
    auto& picture = object.Add<SpriteRenderer>();
    picture.SetSprite(thing);
    picture.SetLayer(SortingLayer::MostTop);
    object.transform.SetPosition(from);
    const float scale = kSize / std::max(picture.GetSize().x, picture.GetSize().y);
    object.transform.SetLocalScale(scale * 0.5f);
    Scale(object, scale, kFlightSeconds / 2);
    Spin(object, to.x < from.x ? 360 : -360, kFlightSeconds).Ease(Ease::Linear);
    last = Jump(object, to, kHeight, 1, kFlightSeconds).OnComplete([&object] { object.SetActive(false); });
  }
  co_await last;
}

}  // namespace game::journey
