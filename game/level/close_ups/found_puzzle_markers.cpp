#include "game/level/close_ups/found_puzzle_markers.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/factory/gameplay_assets_provider.hpp"

namespace game::level {

COMPONENT(FoundMarkerInternalView);
COMPONENT(FoundPuzzleMarkersController);

constexpr float kFoundAlpha = 0.45f;
constexpr float kFlightSeconds = 0.8f;

// ---- one

void FoundMarkerInternalView::Setup(const IHiddenObject& item) {
  scope.Start([this, name = item.GetID()] { return LoadPicture(name); });
}

Task<> FoundMarkerInternalView::LoadPicture(std::string name) {
  _image->SetSprite(co_await _assets->LoadSpriteAsync(name));
}

void FoundMarkerInternalView::ShowFoundStateImmediately(bool isFound) {
  KillTweens(*_found);
  _found->SetActive(isFound);
  _found->transform.SetLocalScale(1);
  _image->SetAlpha(isFound ? kFoundAlpha : 1);
}

void FoundMarkerInternalView::ShowFoundWithAnim() {
  Sequence(*_found).Interval(kFlightSeconds).Call([this] {
    ShowFoundStateImmediately(true);
    PopUp(*_found);
    Punch(*this, {0.15f, 0.15f}, 0.35f);
  });
}

// ---- all

void FoundPuzzleMarkersController::Initialize(std::vector<const IHiddenObject*> items) {
  GetObject().DestroyChildrenNow();
  _views.clear();
  for (auto* item : items) {
    auto& view = GetWorld().templates.Instantiate<FoundMarkerInternalView>("FoundMarkerInternalView", GetObject());
    view.Setup(*item);
    _views.emplace_back(item, view);
  }
}

void FoundPuzzleMarkersController::OnEnter() {
  for (auto& [item, view] : _views) view->ShowFoundStateImmediately(item->IsFound());
}

void FoundPuzzleMarkersController::OnCorrectFound(const IHiddenObject& item) {
  for (auto& [found, view] : _views)
    if (found == &item) view->ShowFoundWithAnim();
}

Object* FoundPuzzleMarkersController::FindMarkerView(const IHiddenObject& item) const {
  auto found = std::ranges::find(_views, &item, [](auto& entry) { return entry.first; });
  return found == _views.end() ? nullptr : &found->second->GetObject();
}

}  // namespace game::level
