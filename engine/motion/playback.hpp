#pragma once
#include "engine/motion/clip.hpp"

namespace engine {

/// A clip on its way over an object.
class Playback {
 public:
  Playback() = default;
  Playback(std::shared_ptr<const Clip> clip, Object& object, float time);

  const std::shared_ptr<const Clip>& GetClip() const { return _clip; }
  bool IsAtEnd() const { return !_clip || (!_clip->loop && _time >= _clip->length); }

  /// Returns the events on the way.
  std::vector<const Clip::Event*> Advance(float seconds);
  /// Puts everything where it belongs now; with a weight below 1 only part of the way there.
  void Show(float weight = 1) const;

 private:
  struct Binding {
    const Clip::Track* track;
    Ref<Trackable> target;
    std::function<Clip::Values()> get;
    std::function<void(const Clip::Values&)> set;
  };
  static Binding Bind(const Clip::Track& track, Object& object);

  std::shared_ptr<const Clip> _clip;
  std::shared_ptr<std::vector<Binding>> _bindings = std::make_shared<std::vector<Binding>>();
  float _time = 0;
  bool _isFresh = true;  // events at its very beginning are still to come
};

/// Calls the events on the component's object, until it is destroyed.
void CallClipEvents(const Component& component, const Clip& clip, const std::vector<const Clip::Event*>& events);

}  // namespace engine
