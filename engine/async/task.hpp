#pragma once
#include <optional>
#include <source_location>
#include <string_view>
#include <type_traits>
#include <variant>
#include <vector>

#include "engine/async/scope.hpp"
#include "engine/async/token.hpp"

namespace engine {

/// What a task came to, shared by its handles, those who wait for it and the coroutine that computes it.
struct Outcome {
  void Finish();
  /// From a catch block.
  void Fail();
  void Detach();
  /// The last handle has gone, so nobody needs the coroutine any more.
  void Drop();
  void RethrowError();

  int handles = 1;
  bool done = false;  // with neither value nor error: cancelled
  bool seen = false;  // somebody got the error
  Coroutine* coroutine = nullptr;
  Link waiting;
  std::exception_ptr error;
  std::string_view flow;
};

template <class T>
struct OutcomeOf : Outcome {
  std::optional<std::conditional_t<std::is_void_v<T>, std::monostate, T>> value;

  T Take() {
    RethrowError();
    if (!value) throw Cancelled{};
    if constexpr (!std::is_void_v<T>) {
      if constexpr (std::is_copy_constructible_v<T>) {
        if (handles > 1) return *value;
      }
      return std::move(*value);
    }
  }
};

template <class T>
struct Promise;
template <class T, bool Quiet>
struct TokenWait;

/// A flow that starts at the call and runs to its first real wait, and the handle to it. It can be kept, copied and
/// awaited by several; dropping the last handle cancels it. To let a flow run on its own, start it in a Scope.
///
/// An empty Task<> is nothing to wait for: who awaits it goes on at once. Any other empty task has no value and is
/// cancelled.
template <class T = void>
class [[nodiscard]] Task {
 public:
  using promise_type = Promise<T>;

  Task() = default;
  explicit Task(OutcomeOf<T>* outcome) : _outcome(outcome) {}
  Task(const Task& other) : _outcome(other._outcome) {
    if (_outcome) ++_outcome->handles;
  }
  Task(Task&& other) noexcept : _outcome(std::exchange(other._outcome, nullptr)) {}
  Task& operator=(Task other) noexcept {
    std::swap(_outcome, other._outcome);
    return *this;
  }
  ~Task() {
    if (!_outcome || --_outcome->handles) return;
    _outcome->Drop();
    delete _outcome;
  }

  bool IsDone() const { return !_outcome || _outcome->done; }
  /// Of a task that is done: its value, or throws its error, or Cancelled.
  T GetResult() const { return Task(*this).TakeResult(); }

  /// Ends the wait, not the work, with Cancelled when the token fires. A result that is already there wins.
  TokenWait<T, false> With(Token token) const { return {*this, std::move(token)}; }
  /// The same without Cancelled: a bool, or an optional value, tells whether there is a result.
  TokenWait<T, true> Quiet(Token token = {}) const { return {*this, std::move(token)}; }

  struct Awaiter {
    explicit Awaiter(Task t) : task(std::move(t)) {}
    bool await_ready() const { return task.IsDone(); }
    template <class P>
    bool await_suspend(std::coroutine_handle<P> handle) {
      waiter = &handle.promise();
      return waiter->WaitIn(task._outcome->waiting);
    }
    T await_resume() {
      if (waiter) waiter->CheckCancelled();
      return task.TakeResult();
    }

    Task task;
    Coroutine* waiter = nullptr;
  };
  Awaiter operator co_await() const& { return Awaiter(*this); }
  Awaiter operator co_await() && { return Awaiter(std::move(*this)); }

 private:
  friend Scope;
  template <class, bool>
  friend struct TokenWait;
  template <class>
  friend class Completion;

  /// Leaves nothing behind if this is the last handle.
  T TakeResult() {
    if constexpr (std::is_void_v<T>)
      if (!_outcome) return;
    if (!_outcome || !_outcome->done) throw Cancelled{};
    return _outcome->Take();
  }

  OutcomeOf<T>* _outcome = nullptr;
};

template <class T, bool Quiet>
struct TokenWait : Task<T>::Awaiter {
  using Result = std::conditional_t<!Quiet, T, std::conditional_t<std::is_void_v<T>, bool, std::optional<T>>>;

  TokenWait(Task<T> task, Token t) : Task<T>::Awaiter(std::move(task)), token(std::move(t)) {}

  bool await_ready() const { return this->task.IsDone() || token.IsFired(); }
  template <class P>
  bool await_suspend(std::coroutine_handle<P> handle) {
    subscription = token.Subscribe([coroutine = &handle.promise()] { coroutine->Wake(); });
    return Task<T>::Awaiter::await_suspend(handle);
  }
  Result await_resume() {
    subscription = {};
    if (this->waiter) this->waiter->CheckCancelled();
    if constexpr (!Quiet) {
      return this->task.TakeResult();
    } else {
      try {
        if constexpr (std::is_void_v<T>) {
          this->task.TakeResult();
          return true;
        } else {
          return this->task.TakeResult();
        }
      } catch (const Cancelled&) {
        return Result();
      }
    }
  }

  Token token;
  Subscription subscription;
};

// ---- coroutines ----

template <class T>
concept HasScope = std::same_as<T, Scope> || requires(T& t) { static_cast<Scope&>(t.scope); };

/// The scope of a coroutine's argument, if it has one.
template <class A>
Scope* ScopeOf(A& argument) {
  using T = std::remove_cv_t<A>;
  if constexpr (std::is_class_v<T>)
    static_assert(sizeof(T), "include the type's header: its scope would be overlooked");
  if constexpr (std::same_as<T, Scope>) {
    return &const_cast<T&>(argument);
  } else if constexpr (HasScope<T>) {
    return &const_cast<T&>(argument).scope;
  } else {
    return nullptr;
  }
}

template <class T>
consteval bool IsLambda() {
  return std::string_view(__PRETTY_FUNCTION__).find("T = (lambda at") != std::string_view::npos;
}

/// A coroutine whose first parameter, `*this` included, refers to an object has to end with that object.
template <class First = int, class...>
constexpr bool CanEndWithItsObject =
    !std::is_lvalue_reference_v<First> || !std::is_class_v<std::remove_reference_t<First>> ||
    HasScope<std::remove_cvref_t<First>> || IsLambda<std::remove_cvref_t<First>>();

/// A coroutine belongs to the scope of the first of its arguments, `*this` included, that has one.
template <class T>
struct PromiseBase : Coroutine {
  template <class... A>
  explicit PromiseBase(A&... arguments) {
    Scope* scope = nullptr;
    ((scope = scope ? scope : ScopeOf(arguments)), ...);
    if (scope) scope->Add(*this);
  }
  ~PromiseBase() {
    if (!_outcome) return;
    _outcome->coroutine = nullptr;
    _outcome->Finish();
  }

  Task<T> get_return_object(std::source_location location = std::source_location::current()) {
    _self = std::coroutine_handle<Promise<T>>::from_promise(static_cast<Promise<T>&>(*this));
    auto* outcome = new OutcomeOf<T>;
    outcome->coroutine = this;
    outcome->flow = location.function_name();
    _outcome = outcome;
    return Task<T>(outcome);
  }
  std::suspend_never initial_suspend() const noexcept { return {}; }
  std::suspend_never final_suspend() const noexcept { return {}; }
  void unhandled_exception() {
    if (_outcome) {
      _outcome->Fail();
    } else {
      ReportError(std::current_exception());
    }
  }

 protected:
  template <class... V>
  void SetValue(V&&... value) {
    if (_outcome) static_cast<OutcomeOf<T>*>(_outcome)->value.emplace(std::forward<V>(value)...);
  }
};

template <class T>
struct Promise : PromiseBase<T> {
  using PromiseBase<T>::PromiseBase;
  template <class V = T>
  void return_value(V&& value) {
    this->SetValue(std::forward<V>(value));
  }
};
template <>
struct Promise<void> : PromiseBase<void> {
  using PromiseBase<void>::PromiseBase;
  void return_void() { SetValue(); }
};

template <class F>
Task<void> Scope::Run(Scope&, F flow) {
  Task<void> task = flow();
  try {
    co_await task;
  } catch (const Cancelled&) {
  } catch (...) {
    ReportError(std::current_exception(), task._outcome->flow);
  }
}

template <class F>
void Scope::Start(F flow) {
  Run(*this, std::move(flow))._outcome->Detach();
}

// ---- completing and combining ----

/// Ends a task by hand. The first completion wins, later ones return false; its destruction cancels.
template <class T = void>
class Completion {
 public:
  Completion() = default;
  Completion(Completion&&) = default;
  Completion& operator=(Completion&& other) {
    Cancel();
    _task = std::move(other._task);
    return *this;
  }
  ~Completion() { Cancel(); }

  const Task<T>& GetTask() const { return _task; }
  template <class... V>
  bool Set(V&&... value) {
    if (_task.IsDone()) return false;
    _task._outcome->value.emplace(std::forward<V>(value)...);
    return Finish();
  }
  bool Fail(std::exception_ptr error) {
    if (_task.IsDone()) return false;
    _task._outcome->error = error;
    return Finish();
  }
  bool Cancel() { return !_task.IsDone() && Finish(); }

 private:
  bool Finish() {
    _task._outcome->Finish();
    return true;
  }

  Task<T> _task{new OutcomeOf<T>};
};

template <class T>
Task<> KeepFirstError(Task<T> task, std::exception_ptr* first) {
  try {
    co_await task;
  } catch (...) {
    if (!*first) *first = std::current_exception();
  }
}

/// Waits for all, then throws the error that came first. The results are in the tasks.
template <class... T>
Task<> WhenAll(Task<T>... tasks) {
  std::exception_ptr error;
  std::vector<Task<>> all;
  (all.push_back(KeepFirstError(tasks, &error)), ...);
  for (auto& task : all) co_await task;
  if (error) std::rethrow_exception(error);
}

/// The same for any number; returns the results in the order of the tasks.
template <class T>
Task<std::conditional_t<std::is_void_v<T>, void, std::vector<T>>> WhenAll(std::vector<Task<T>> tasks) {
  std::exception_ptr error;
  std::vector<Task<>> all;
  for (auto& task : tasks) all.push_back(KeepFirstError(task, &error));
  for (auto& task : all) co_await task;
  if (error) std::rethrow_exception(error);
  if constexpr (!std::is_void_v<T>) {
    std::vector<T> results;
    for (auto& task : tasks) results.push_back(task.GetResult());
    co_return results;
  }
}

template <class T>
Task<> CompleteWith(Task<T> task, int index, Completion<int>* first) {
  try {
    co_await task;
    first->Set(index);
  } catch (const Cancelled&) {
    first->Cancel();
  } catch (...) {
    first->Fail(std::current_exception());
  }
}

/// The index of the first that ends, or its error. The others end, too, unless somebody else holds them.
template <class... T>
Task<int> FirstOf(Task<T>... tasks) {
  Completion<int> first;
  std::vector<Task<>> all;
  int index = 0;
  (all.push_back(CompleteWith(std::move(tasks), index++, &first)), ...);
  co_return co_await first.GetTask();
}

}  // namespace engine

template <class T, class... A>
struct std::coroutine_traits<engine::Task<T>, A...> {
  static_assert(engine::CanEndWithItsObject<A...>,
                "a coroutine that works on an object needs its lifetime: give the object's class one public member "
                "`engine::Scope scope`, or pass the object by value or pointer");
  using promise_type = engine::Promise<T>;
};
