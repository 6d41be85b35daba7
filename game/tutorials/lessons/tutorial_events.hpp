#pragma once
#include "engine/container/implements.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

/// Knows whether any tutorial is running.
class TutorialEvents final : public Implements<ITutorialEvents> {
 public:
  /// Runs as long as this lives.
  class Guard {
   public:
    explicit Guard(TutorialEvents& events) : _events(events) {
      if (++events._running == 1) events._onStart.Emit();
    }
    ~Guard() {
      if (--_events._running == 0) _events._onFinish.Emit();
    }
    Guard(const Guard&) = delete;

   private:
    TutorialEvents& _events;
  };

  bool IsTutorialActive() const override { return _running > 0; }
  const Signal<>& OnTutorialStart() const override { return _onStart; }
  const Signal<>& OnTutorialFinish() const override { return _onFinish; }

 private:
  int _running = 0;
  Signal<> _onStart, _onFinish;
};

}  // namespace game::tutorials
