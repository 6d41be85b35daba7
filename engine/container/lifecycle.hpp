#pragma once

namespace engine {

/// Called once, when everything of its container exists.
struct IInitializable {
  virtual ~IInitializable() = default;
  virtual void Initialize() = 0;
};

/// Called once a frame, before the updates of components.
struct ITickable {
  virtual ~ITickable() = default;
  virtual void Tick() = 0;
};

/// Called once a frame, after tweens and animators.
struct ILateTickable {
  virtual ~ILateTickable() = default;
  virtual void LateTick() = 0;
};

/// Ends before it is deleted. The second call must do nothing: many objects have two owners.
struct IDisposable {
  virtual ~IDisposable() = default;
  virtual void Dispose() = 0;
};

}  // namespace engine
