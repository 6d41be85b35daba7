#pragma once
#include "engine/async/coroutine.hpp"
#include "engine/async/signal.hpp"

namespace engine {

template <class T>
class Task;

/// Owns flows and subscriptions: they end with it, the newest flow first. Every object whose members are coroutines has
/// a public one called `scope`, as its last member, so that flows end while the object still exists.
class Scope {
 public:
  Scope() = default;
  ~Scope() { Close(); }

  /// Runs `flow()`, which returns a Task<>, and keeps `flow` with its captures until the task has ended.
  template <class F>
  void Start(F flow);
  void Add(Subscription subscription);
  void Add(Coroutine& coroutine);

  /// Ends all that runs in it; usable again.
  void Cancel();
  /// For good: what is started later ends at its first wait.
  void Close();
  /// No flow runs in it.
  bool IsIdle() const { return _coroutines.IsAlone(); }

 private:
  template <class F>
  static Task<void> Run(Scope&, F flow);

  Link _coroutines;
  Bag _subscriptions;
  bool _ending = false;
  bool _closed = false;
};

/// Lasts as long as the program.
Scope& ProgramScope();

}  // namespace engine
