#include "game/level/hud/level_goals.hpp"

#include "engine/scene/component_type.hpp"
#include "game/level/api/internal_location.hpp"

namespace game::level {

COMPONENT(GoalInstanceView);

Progress GetGoalValue(const ILevelAllHiddenObjects& objects, GoalType type) {
  Progress interactive, puzzles;
  for (auto* producer : objects.GetAllProducers()) {
    interactive.Current += producer->GetFoundCount();
    interactive.Target += producer->GetObjectsCount();
  }
  for (auto* opener : objects.GetInternalLocationOpeners()) {
    auto* location = opener->GetInternalLocation();
    if (!location) continue;
    puzzles.Current += location->GetTotalItemsFound();
    puzzles.Target += location->GetTotalItemsToFind();
  }
  if (type == GoalType::InteractiveObjects) return interactive;
  if (type == GoalType::Puzzles) return puzzles;
  Progress total = objects.GetTotalProgress();
  return {std::max(0, total.Current - interactive.Current - puzzles.Current),
          std::max(0, total.Target - interactive.Target - puzzles.Target)};
}

void GoalInstanceView::Setup(GoalType type, std::string amount) {
  struct Look {
    std::string_view title, picture;
  };
  static constexpr Look kLooks[]{{"goal_hiddenitems", "ui/booster-01"},
                                 {"goal_interactiveobjects", "ui/chest-icon"},
                                 {"goal_puzzles", "ui/puzzle-icon"}};
  const Look& look = kLooks[int(type)];
  _image->SetSprite(FindSprite(look.picture));
  _title->SetLocalizationKey(std::string(look.title));
  _requiredAmount->SetText(std::move(amount));
}

}  // namespace game::level
