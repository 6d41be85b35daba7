#pragma once
#include "engine/async/property.hpp"
#include "engine/math/vec.hpp"
#include "game/game.hpp"

namespace engine {
class Object;
class Transform;
}  // namespace engine

namespace game::level {

/// The level's HUD, as far as others put things on it.
struct IHudFacade {
  virtual ~IHudFacade() = default;
  /// For buttons.
  virtual Object& GetSafeArea() const = 0;
  /// For counters.
  virtual Object& GetValuablesAreaTransform() const = 0;
  /// For the time that is left.
  virtual Object& GetTimerAreaTransform() const = 0;

  // How much of the screen's height it covers, the device's own areas included.
  virtual float GetTopHudPanelWithUnsafeAreaHeightPercentage() const = 0;
  virtual float GetBottomHudPanelWithUnsafeAreaHeightPercentage() const = 0;
};

/// The level's camera. The player drags and zooms it unless that is switched off.
struct ICameraOnLevelControl {
  virtual ~ICameraOnLevelControl() = default;
  virtual void EnableCameraFeatures() = 0;
  virtual void DisableCameraFeatures() = 0;
  /// Its size at the start, divided by the one it has now.
  virtual float GetCurrentZoomFactor() const = 0;
  virtual void ResetZoom() = 0;
  virtual void ScrollAndZoomToObject(const Transform& target) = 0;

  virtual const Signal<>& UserSwiped() const = 0;
  virtual const Signal<>& UserZoomed() const = 0;
};

/// The label on which time runs out: a booster's, for example.
struct ITimer {
  virtual ~ITimer() = default;
  virtual float GetLeftTime() const = 0;
  /// Counts down so many seconds of game time, then calls the action once.
  virtual void StartTimer(float duration, std::function<void()> onTimeOut = {}) = 0;
  virtual void Pause() = 0;
  virtual void Resume() = 0;
  virtual void AddTime(float seconds) = 0;
};

}  // namespace game::level
