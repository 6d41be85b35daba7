#include "engine/async/time.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/text.hpp"
#include "game/level/api/hud.hpp"

namespace game::level {
namespace {

/// Shows on its object's text how much time is left.
class Timer final : public Extends<Component, ITimer> {
 public:
  using Needs = Types<Text>;
  void OnCreated() override { _initialColor = GetText().GetColor(); }

  float GetLeftTime() const override { return _leftTime; }

  void StartTimer(float duration, std::function<void()> onTimeOut) override {
    GetText().SetColor(_initialColor);
    _onTimeOut = std::move(onTimeOut);
    _leftTime = duration;
    Show();
    _isActive = true;
  }
  void Pause() override { _isActive = false; }
  void Resume() override { _isActive = _leftTime > 0; }
  void AddTime(float seconds) override {
    _leftTime += seconds;
    Show();
  }

  void OnUpdate() override {
    if (!_isActive) return;
    _leftTime -= float(Now().frame);
    Show();
    if (_leftTime > 0) return;
    _isActive = false;
    // It may start the timer again.
    if (auto onTimeOut = std::exchange(_onTimeOut, {})) onTimeOut();
  }

 private:
  Text& GetText() const { return GetObject().Need<Text>(); }

  void Show() {
    const int seconds = std::max(0, int(std::ceil(_leftTime)));
    const std::string minutes = fmt::format("{:02}:{:02}", seconds / 60 % 60, seconds % 60);
    GetText().SetText(seconds < 3600 ? minutes : fmt::format("{:02}:{}", seconds / 3600, minutes));
  }

  Color _initialColor;
  float _leftTime = 0;
  bool _isActive = false;
  std::function<void()> _onTimeOut;
};
COMPONENT(Timer);

}  // namespace
}  // namespace game::level
