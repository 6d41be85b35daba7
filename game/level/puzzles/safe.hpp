#pragma once
#include "engine/input/pointer.hpp"
#include "game/level/puzzles/puzzle_bundle.hpp"

namespace game::level {

class SafeCodePanel;

/// The picture from which the player reads a safe's code.
class SafeCodeImage final : public Extends<Component, ITransformPoint> {
 public:
  Transform& GetTransform() const override { return Component::GetTransform(); }
  Vec2 GetPositionCenter() const override { return GetTransform().GetPosition(); }
};

/// A lock with digits. A tap opens its keypad.
class Safe final : public Extends<PuzzleBundle, IClickHandler> {
 public:
  void OnDisabled() override;

  bool CanBeSolved() const override;
  int GetTotalSteps() const override { return 1; }
  HintPlaces GetHintPlaces() override;
  Task<> DoNextStep() override;

  void OnClick(PointerEvent& event) override;
  const std::string& GetCode() const { return _code; }
  /// The right code was entered.
  void Open() { CountStep(); }

 private:
  std::string_view GetTrigger() const override { return "SafeOpening"; }

  std::string _code;
  Ref<SafeCodeImage> _codeImage;
  BOOST_DESCRIBE_CLASS(Safe, (), (), (), (_code, _codeImage))

  Ref<SafeCodePanel> _panel;
};

}  // namespace game::level
