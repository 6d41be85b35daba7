#pragma once
#include "engine/input/pointer.hpp"
#include "game/level/puzzles/puzzle_bundle.hpp"

namespace game::level {

/// A thing to be tapped so many times.
class TapBundle final : public Extends<PuzzleBundle, IClickHandler> {
 public:
  bool CanBeSolved() const override { return HasStages() && _producingCount > 0; }
  int GetTotalSteps() const override { return _producingCount; }
  void OnClick(PointerEvent&) override { Tap(); }
  Task<> DoNextStep() override;

 private:
  std::string_view GetTrigger() const override { return "Tap"; }
  void Tap();

  int _producingCount = 1;
  BOOST_DESCRIBE_CLASS(TapBundle, (), (), (), (_producingCount))
};

}  // namespace game::level
