#include "game/level/halves/found_in_both.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::level {

COMPONENT(DuplicateAllHiddenObjects);
COMPONENT(FoundSpotObjectsMediator);

namespace {

/// The circle around what was found.
class SpotCircle final : public Component {
 public:
  void AnimateShow() {
    auto& image = *GetObject().Find<Image>();
    image.SetFill(0);
    Animate(image, &Image::GetFill, &Image::SetFill, 1, 0.25f);
  }
};
COMPONENT(SpotCircle);

}  // namespace

void DuplicateAllHiddenObjects::Initialize() {
  auto& level = GetObject().Need<LevelAllHiddenObjects>();
  _objects.clear();
  _objectsBottom.clear();
  for (auto* object : level.GetNotFoundObjects()) {
    auto& top = dynamic_cast<HiddenObject&>(*object);
    auto& bottom = GetWorld().templates.Copy(top.GetObject(), *_bottom).Need<HiddenObject>();
    bottom.Initialize(level, top.GetIndexOnMap());
    _objects.emplace_back(top);
    _objectsBottom.emplace_back(bottom);
  }
}

HiddenObject* DuplicateAllHiddenObjects::Find(const Objects& objects, int indexOnMap) {
  auto found = std::ranges::find(objects, indexOnMap, [](auto& object) { return object->GetIndexOnMap(); });
  return found == objects.end() ? nullptr : found->Get();
}

void DuplicateAllHiddenObjects::OnHiddenObjectClicked(const IHiddenObject& hiddenObject) {
  auto* top = TopHiddenObjectWith(hiddenObject.GetIndexOnMap());
  if (top && !top->IsFound()) GetObject().Need<LevelAllHiddenObjects>().RemoveFromNotFound(*top);
}

void FoundSpotObjectsMediator::ReadProgressOnStartLevel() {
  auto* progress = _mediator->GetModeProgress();
  auto* season = progress ? progress->SeasonsProgress.FindSeason(_mediator->GetEpisodeSettings().SeasonID) : nullptr;
  if (!season) return;
  for (int index : season->FoundIndexes) MarkFound(index, false);
}

void FoundSpotObjectsMediator::OnCorrectFound(IHiddenObject& hiddenObject) {
  GetObject().Need<DuplicateAllHiddenObjects>().OnHiddenObjectClicked(hiddenObject);
  MarkFound(hiddenObject.GetIndexOnMap(), true);
}

void FoundSpotObjectsMediator::MarkFound(int indexOnMap, bool isAnimated) {
  auto& copies = GetObject().Need<DuplicateAllHiddenObjects>();
  auto* bottom = copies.BottomHiddenObjectWith(indexOnMap);
  if (!bottom) return;
  for (auto* copy : {copies.TopHiddenObjectWith(indexOnMap), bottom}) {
    auto& circle = GetWorld().templates.Instantiate<SpotCircle>("SpotCircle", *copy->GetObject().GetParent());
    circle.GetTransform().SetPosition(copy->GetTransform().GetPosition());
    if (isAnimated) circle.AnimateShow();
  }
  if (!bottom->IsFound()) bottom->DeactivateAndSetFound();
}

}  // namespace game::level
