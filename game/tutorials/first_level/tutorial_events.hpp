#pragma once
#include "engine/container/implements.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

/// Remembers whether a tutorial is running, for all tutorials within levels.
class TutorialEvents final : public Implements<ITutorialEvents> {
 public:
  /// Runs as long as this lives.
  class Guard {
   public:
    explicit Guard(TutorialEvents& events) : _events(events) { events.Set(true, events._onStart); }
    ~Guard() { _events.Set(false, _events._onFinish); }
    Guard(const Guard&) = delete;

   private:
    TutorialEvents& _events;
  };

  bool IsTutorialActive() const override { return _isActive; }
  const Signal<>& OnTutorialStart() const override { return _onStart; }
  const Signal<>& OnTutorialFinish() const override { return _onFinish; }

 private:
  void Set(bool isActive, Signal<>& signal) {
    _isActive = isActive;
    signal.Emit();
  }

  bool _isActive = false;
  Signal<> _onStart, _onFinish;
};

}  // namespace game::tutorials
