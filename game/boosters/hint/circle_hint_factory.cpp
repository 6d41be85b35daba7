#include "game/boosters/hint/circle_hint_factory.hpp"

#include "engine/render/drawable.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::boosters {

Ref<Object> CircleHintFactory::CreateCircleHint(level::ITransformPoint& at, Object& parent,
                                                std::string_view sortingLayer) {
  Object& circle = _world.templates.Instantiate("CircleHint", parent);
  circle.transform.SetPosition(at.GetPositionCenter());
  const auto layer = ParseEnum<SortingLayer>(sortingLayer).value_or(SortingLayer::BoosterOnField);
  for (auto* drawable : circle.FindAll<Drawable>()) drawable->SetSorting({layer, 0});
  return circle;
}

}  // namespace game::boosters
