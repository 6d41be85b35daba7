#include "game/boosters/field/field_of_boosters.hpp"

#include "engine/draw/sprite.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"

namespace game::boosters {

COMPONENT(FieldOfBoosters);
COMPONENT(StaysOnScreen);

void StaysOnScreen::OnLateUpdate() {
  const auto* camera = GetScene().GetRoot().Find<Camera>();
  if (!camera) return;
  GetTransform().SetPosition(camera->ViewToWorld(place));
  GetTransform().SetLocalScale(camera->GetSize() * 2 * kPixelsPerUnit / Screen::kCanvasReference.y);
}

}  // namespace game::boosters
