#include "game/level/puzzles/safe.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/puzzles/all_location_puzzles.hpp"
#include "game/level/puzzles/puzzle_facade.hpp"
#include "game/level/puzzles/safe_code_panel.hpp"

namespace game::level {

COMPONENT(SafeCodeImage);
COMPONENT(Safe);

/// The keypad has no zero, and its display has room for so many digits.
bool Safe::CanBeSolved() const {
  return HasStages() && _codeImage && !_code.empty() && _code.size() <= 5 &&
         _code.find_first_not_of("123456789") == std::string::npos;
}

void Safe::OnClick(PointerEvent&) {
  if (IsSolved() || _panel) return;
  auto& all = GetPuzzle().GetAll();
  _panel = GetWorld().templates.Instantiate<SafeCodePanel>("SafeCodePanel", all.GetPanels());
  _panel->Setup(*this, all);
}

void Safe::OnDisabled() {
  if (_panel) _panel->GetObject().Destroy();
}

HintPlaces Safe::GetHintPlaces() { return {{this}, {this, _codeImage.Get()}}; }

Task<> Safe::DoNextStep() {
  Open();
  co_return;
}

}  // namespace game::level
