#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// Whether the program is in front of the player. Each change is told once, none for the state it starts in.
class Application {
 public:
  bool HasFocus() const { return _hasFocus; }
  bool IsPaused() const { return _isPaused; }
  bool IsQuitting() const { return _isQuitting; }

  /// "Lost" means minimised or hidden: a window that merely lies behind another runs on. Focus goes before the pause
  /// begins and comes back after it has ended.
  Signal<bool> focusChanged;
  Signal<bool> pauseChanged;
  /// After the focus was lost for good.
  Signal<> quitting;

  /// What runs on it has begun anew since the program was started.
  bool hasRestarted = false;

  // ---- for the loop, and for whoever plays in the device's place
  void SetVisible(bool isVisible);
  void Quit();

 private:
  void SetFocus(bool hasFocus);
  void SetPaused(bool isPaused);

  bool _hasFocus = true, _isPaused = false, _isQuitting = false;
};

}  // namespace engine
