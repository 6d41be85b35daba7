#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/input/input.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ui {

class QuietMoment final : public Implements<IQuietMoment, ITickable> {
 public:
  QuietMoment(const Input& input, const TouchLock& touches, const IWindowsService& windows,
              const ILoaderService& loader, const IWaitingScreenService& waitingScreen,
              const tutorials::ITutorialEvents& tutorials, const IUITooltip& tooltip)
      : _input(input),
        _touches(touches),
        _windows(windows),
        _loader(loader),
        _waitingScreen(waitingScreen),
        _tutorials(tutorials),
        _tooltip(tooltip) {}

  bool IsFree() const override;
  bool IsQuiet() const override;
  Task<std::shared_ptr<void>> Wait() override;
  std::shared_ptr<void> KeepAway() override;
  void Tick() override;

 private:
  bool IsNext(const std::shared_ptr<void>& turn);

  const Input& _input;
  const TouchLock& _touches;
  const IWindowsService& _windows;
  const ILoaderService& _loader;
  const IWaitingScreenService& _waitingScreen;
  const tutorials::ITutorialEvents& _tutorials;
  const IUITooltip& _tooltip;

  /// Whoever lets go has left.
  std::vector<std::weak_ptr<void>> _waiting, _keepingAway;
  double _untouchedSeconds = 0;

 public:
  Scope scope;
};

}  // namespace game::ui
