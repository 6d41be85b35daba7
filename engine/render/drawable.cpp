#include "engine/render/drawable.hpp"

#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/world.hpp"

namespace engine {

Rect Drawable::GetWorldBounds() const { return GetTransform().GetWorld().Bounds(GetTransform().GetRect()); }

void Sorted::SetSorting(Sorting sorting) {
  if (GetSorting() == sorting) return;
  _layer = sorting.layer;
  _order = sorting.order;
  GetWorld().NoteTreeChange();
}

void MoveToLayer(Object& object, SortingLayer layer) {
  if (!object.IsActive()) return;
  if (auto* group = object.Get<SortingGroup>()) return group->SetLayer(layer);
  for (auto& component : object.GetComponents())
    if (auto* drawable = dynamic_cast<Drawable*>(component.get())) drawable->SetLayer(layer);
  for (auto& child : object.GetChildren()) MoveToLayer(*child, layer);
}

float Material::Get(std::string_view name) const {
  if (name == kTint) return _tint;
  auto found = _numbers.find(name);
  return found == _numbers.end() ? 0 : found->second;
}

void Material::Set(std::string_view name, float value) {
  if (name == kTint)
    _tint = value;
  else
    _numbers.insert_or_assign(std::string(name), value);
}

}  // namespace engine
