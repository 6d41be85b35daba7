#pragma once
#include "engine/async/signal.hpp"
#include "engine/math/vec.hpp"

namespace engine {

enum class TouchPhase { Began, Moved, Still, Ended, Cancelled };

/// One thing that a finger or the mouse did, as the device reports it. Points are pixels of the screen from its lower
/// left.
struct TouchSample {
  std::int64_t id = 0;
  TouchPhase phase = TouchPhase::Began;
  Vec2 position;
};

/// A finger that is on the screen, or left it in this frame.
struct Touch {
  std::int64_t id = 0;
  TouchPhase phase = TouchPhase::Began;
  Vec2 position;
  Vec2 movement;  ///< since the last frame
};

/// What fingers, mouse and wheel do, whatever the game makes of it: no lock changes it. The mouse counts as a finger.
class Input {
 public:
  static constexpr std::int64_t kMouse = -1;

  // ---- from the device, or from whoever plays in its place
  void Add(const TouchSample& sample);
  void AddWheel(float steps) { _nextWheel += steps; }
  /// Ends all touches without a click. Nobody tells how they go on while the window is hidden.
  void CancelTouches();
  /// Everything added since the last call happens in this frame.
  void BeginFrame();

  // ---- constant within a frame
  const std::vector<Touch>& GetTouches() const { return _touches; }
  /// All that counted, in order: a finger may have tapped twice in one frame.
  const std::vector<TouchSample>& GetSamples() const { return _samples; }
  /// The finger that came first, or the mouse. It stays where it was last seen.
  Vec2 GetPosition() const { return _position; }
  bool IsPressed() const { return _primary != kNone; }
  bool WasPressed() const { return _wasPressed; }
  bool WasReleased() const { return _wasReleased; }
  /// Steps away from the player are positive.
  float GetWheel() const { return _wheel; }

  /// Without it, only the first finger counts. One that rests there since before, as a thumb does, keeps nobody out.
  void SetMultiTouch(bool isOn);
  bool IsMultiTouch() const { return _isMultiTouch; }

  /// For each touch that begins; two in a frame give two.
  Signal<const Touch&> touchBegan;

 private:
  static constexpr std::int64_t kNone = INT64_MIN;
  void Apply(const TouchSample& sample);

  std::vector<TouchSample> _next, _samples;
  std::vector<Touch> _touches;
  std::int64_t _primary = kNone;
  Vec2 _position;
  float _wheel = 0, _nextWheel = 0;
  bool _wasPressed = false, _wasReleased = false, _isMultiTouch = true;
};

}  // namespace engine
