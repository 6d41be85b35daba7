#include "game/journey/map/map_region.hpp"

#include "engine/async/pace.hpp"
#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/journey/api/map.hpp"

namespace game::journey {

COMPONENT(MapRegion);

/// The ground is stored at half its size.
constexpr float kGroundScale = 2;

static void Put(Object& object, const TransformData& place) {
  object.transform.SetLocalPosition(place.LocalPosition);
  object.transform.SetLocalRotation(place.EulerAngles.z);
  object.transform.SetLocalScale(place.LocalScale);
}

Task<> MapRegion::Build(const RegionContentConfig& layout, int index) {
  _layout = &layout;
  _pictures = Atlas::Load(layout.RegionID);
  co_await While([this] { return !_pictures->IsReady(); });

  for (std::size_t i = 0; i < layout.BackgroundPositions.size(); ++i) {
    DecorViewData ground{.Id = fmt::format("{}_bg_{}", layout.RegionID, i)};
    ground.TransformData = {layout.BackgroundPositions[i], Vec3(kGroundScale, kGroundScale)};
    ground.SortingLayerName = SortingLayer::Background;
    ground.SortingOrder = -index;  // each one's upper edge lies on the next one
    AddSprite(ground, _pictures->Find(ground.Id));
  }
  for (auto& view : layout.SimpleDecorViews) {
    AddSprite(view, _pictures->Find(std::string_view(view.Id).substr(view.Id.find('/') + 1)));
    co_await Breathe();
  }
  for (auto& view : layout.PrefabDecorViews) Place(view);
  _isBuilt.Set(true);
}

void MapRegion::AddSprite(const DecorViewData& view, Sprite sprite) {
  if (!sprite) return Log(LogLevel::Warning, fmt::format("{} lacks the picture {}", _layout->RegionID, view.Id));
  Object& object = GetObject().AddChild(view.Id);
  Put(object, view.TransformData);
  auto& renderer = object.Add<SpriteRenderer>();
  renderer.SetSprite(std::move(sprite));
  const bool isUpright = view.SortingLayerName == SortingLayer::Default;
  renderer.SetSorting(
      {view.SortingLayerName, isUpright ? GetUprightOrder(object.transform.GetPosition().y) : view.SortingOrder});
}

Object* MapRegion::Place(const DecorViewData& view) {
  auto& templates = GetWorld().templates;
  if (!templates.Has(view.Id)) {
    Log(LogLevel::Warning, fmt::format("{} names the unknown template {}", _layout->RegionID, view.Id));
    return nullptr;
  }
  Object& object = templates.Instantiate(view.Id, GetObject());
  Put(object, view.TransformData);
  if (auto* group = object.Get<SortingGroup>())
    group->SetSorting({view.SortingLayerName, GetUprightOrder(object.transform.GetPosition().y) + view.SortingOrder});
  return &object;
}

}  // namespace game::journey
