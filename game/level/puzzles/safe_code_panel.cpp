#include "game/level/puzzles/safe_code_panel.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/level/puzzles/all_location_puzzles.hpp"
#include "game/level/puzzles/safe.hpp"
#include "game/platform/api/audio.hpp"

namespace game::level {

COMPONENT(SafeCodePanel);

namespace {

constexpr int kDigits = 9;
constexpr double kCheckSeconds = 0.5;
constexpr Color kRight{0.62f, 0.92f, 0.52f}, kWrong{1, 0.62f, 0.52f};

}  // namespace

void SafeCodePanel::Setup(Safe& safe, AllLocationPuzzles& all) {
  _safe = safe;
  _all = all;
  for (int digit = 1; digit <= kDigits; ++digit) {
    Object& button = GetWorld().templates.Instantiate("SafeCodeButton", *_buttonsParent);
    button.Find<Text>()->SetText(std::to_string(digit));
    scope.Add(button.Need<Button>().Clicked().Subscribe([this, digit] { OnButtonClick(digit); }));
  }
  scope.Add(_close->Clicked().Subscribe([this] { GetObject().Destroy(); }));
  ShowEntered();
  _plate->transform.SetLocalScale(0.7f);
  Scale(*_plate, 1, 0.35f).Ease(Ease::OutBack);
  all.OnPanelChanged(true);
}

void SafeCodePanel::OnDestroyed() {
  if (_all) _all->OnPanelChanged(false);
}

void SafeCodePanel::OnButtonClick(int digit) {
  if (_code.size() >= _safe->GetCode().size()) return;
  _code += std::to_string(digit);
  ShowEntered();
  if (_code.size() < _safe->GetCode().size()) return;
  scope.Start([this] { return Check(); });
}

void SafeCodePanel::ShowEntered() {
  std::string text;
  for (std::size_t i = 0; i < _safe->GetCode().size(); ++i) {
    if (i) text += "  ";
    text += i < _code.size() ? _code[i] : '*';
  }
  _entered->SetText(text);
}

/// Nobody closes it meanwhile.
Task<> SafeCodePanel::Check() {
  TouchLock::Guard guard(*_touchLock, "SafeCodePanel");
  const bool isRight = _code == _safe->GetCode();
  _display->SetColor(isRight ? kRight : kWrong);
  if (!isRight) {
    PunchPosition(*_plate, {40, 0}, 0.4f);
    _broker->Publish(platform::MessageLegacyInteractionSound{"wrong_tap"});
  }
  co_await Delay(kCheckSeconds);
  if (isRight) {
    GetObject().Destroy();
    _safe->Open();
  } else {
    _display->SetColor(Color());
    _code.clear();
    ShowEntered();
  }
}

}  // namespace game::level
