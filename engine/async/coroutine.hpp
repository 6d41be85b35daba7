#pragma once
#include <coroutine>

#include "engine/async/link.hpp"

namespace engine {

struct Outcome;

/// What all coroutines have in common. While one waits, it is a node of exactly one list: waking moves it to the queue
/// of those that go on in the next Pump(), cancelling takes it out and resumes it with Cancelled.
class Coroutine : private Link {
 public:
  /// For await_suspend. False: don't suspend, CheckCancelled() is going to throw.
  bool WaitIn(Link& list);
  /// For await_resume.
  void CheckCancelled() const;
  void Wake();
  static void WakeAll(Link& waiting);

  /// Resumes it once with Cancelled; if it is running, at its next wait. Where it waits again, it is destroyed.
  void Cancel();
  /// While its wait runs code of others, it must not be resumed: that is made up for when the guard goes.
  class Busy {
   public:
    explicit Busy(Coroutine& coroutine) : _coroutine(coroutine) { _coroutine._running = true; }
    ~Busy();

   private:
    Coroutine& _coroutine;
  };

 protected:
  std::coroutine_handle<> _self;
  Outcome* _outcome = nullptr;  // null: nobody wants it

 private:
  friend Outcome;
  friend class Scope;
  friend void Pump();
  struct ScopeLink : Link {
    explicit ScopeLink(Coroutine& c) : coroutine(c) {}
    Coroutine& coroutine;
  };
  enum class Phase { Normal, Doomed, Told };  // doomed: was running when cancelled; told: has got its Cancelled

  void Resume();

  ScopeLink _scopeLink{*this};
  Phase _phase = Phase::Normal;
  bool _running = true;
};

/// Runs all flows that can go on. The loop calls it after each step of a frame and after each pointer event.
void Pump();

}  // namespace engine
