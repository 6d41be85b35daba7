#pragma once
#include <functional>
#include <optional>
#include <tuple>

#include "engine/async/timers.hpp"

namespace engine {

/// How long a timed step of a stream waits: ForSeconds(0.5), ForFrames(1).
using Wait = std::function<Task<>()>;
inline Wait ForSeconds(double seconds) {
  return [seconds] { return Delay(seconds); };
}
inline Wait ForFrames(int count) {
  return [count] { return Frames(count); };
}

/// Values over time, made from signals and properties step by step: From(coins).Skip(1).Map(ToText).Subscribe(Show).
/// Nothing runs before the subscription, and each one has a state of its own. The sources must still exist then.
template <class... A>
class Stream {
 public:
  using Next = std::function<void(const A&...)>;
  using Completed = std::function<void()>;
  using Source = std::function<Subscription(Next, Completed)>;
  using Values = std::tuple<A...>;

  explicit Stream(Source source) : _source(std::move(source)) {}

  [[nodiscard]] Subscription Subscribe(Next next, Completed completed = [] {}) const {
    return _source(std::move(next), std::move(completed));
  }
  /// Keeps `property` at the newest value.
  template <class T>
  [[nodiscard]] Subscription Into(Property<T>& property) const {
    return Subscribe([&property](const T& value) { property.Set(value); });
  }

  Stream Filter(std::function<bool(const A&...)> test) const {
    return Through<A...>([test](Next next) {
      return [next, test](const A&... values) {
        if (test(values...)) next(values...);
      };
    });
  }

  template <class F>
  auto Map(F f) const {
    using R = std::decay_t<std::invoke_result_t<F, const A&...>>;
    return Through<R>(
        [f](typename Stream<R>::Next next) { return [next, f](const A&... values) { next(f(values...)); }; });
  }

  Stream Skip(int count) const {
    return Through<A...>([count](Next next) {
      return [next, left = count](const A&... values) mutable {
        if (left == 0) return next(values...);
        --left;
      };
    });
  }

  /// One value, then the end.
  Stream First() const {
    return Stream([source = _source](Next next, Completed completed) {
      auto ended = std::make_shared<bool>(false);
      return source(
          [=](const A&... values) {
            if (std::exchange(*ended, true)) return;
            next(values...);
            completed();
          },
          [=] {
            if (!std::exchange(*ended, true)) completed();
          });
    });
  }

  /// The previous value and the new one, from the second on.
  auto Pairs() const {
    static_assert(sizeof...(A) == 1);
    return Through<A..., A...>([](typename Stream<A..., A...>::Next next) {
      return [next, previous = std::optional<A...>()](const A&... value) mutable {
        if (auto old = std::exchange(previous, std::optional<A...>(value...))) next(*old, value...);
      };
    });
  }

  Stream Merge(const Stream& other) const {
    return Stream([a = _source, b = other._source](Next next, Completed completed) {
      Completed completeOne = SecondOf(completed);
      Subscription first = a(next, completeOne);
      return Both(std::move(first), b(next, completeOne));
    });
  }

  /// The newest of both at each change, once both have one.
  template <class... B>
  Stream<A..., B...> CombineLatest(const Stream<B...>& other) const {
    using Combined = Stream<A..., B...>;
    return Combined([a = _source, b = other._source](typename Combined::Next next, Completed completed) {
      auto newestA = std::make_shared<std::optional<std::tuple<A...>>>();
      auto newestB = std::make_shared<std::optional<std::tuple<B...>>>();
      auto tell = [=] {
        if (*newestA && *newestB) std::apply(next, std::tuple_cat(**newestA, **newestB));
      };
      auto takeA = [=](const A&... values) {
        newestA->emplace(values...);
        tell();
      };
      auto takeB = [=](const B&... values) {
        newestB->emplace(values...);
        tell();
      };
      Completed completeOne = SecondOf(completed);
      Subscription first = a(takeA, completeOne);
      return Both(std::move(first), b(takeB, completeOne));
    });
  }

  /// At each value of `trigger` the newest one from here, if there is a new one.
  template <class... B>
  Stream Sample(const Stream<B...>& trigger) const {
    return Stream([a = _source, b = trigger._source](Next next, Completed completed) {
      auto newest = std::make_shared<std::optional<Values>>();
      auto take = [=](const A&... values) { newest->emplace(values...); };
      auto tell = [=](const B&...) {
        if (auto values = std::exchange(*newest, {})) std::apply(next, *values);
      };
      Subscription first = a(take, completed);
      return Both(std::move(first), b(tell, [] {}));
    });
  }

  /// Values wait until `gate` satisfies `isOpen`.
  template <class T, class F = std::identity>
  Stream HoldBack(const Property<T>& gate, F isOpen = {}) const {
    return Stream([source = _source, &gate, isOpen](Next next, Completed completed) {
      auto held = std::make_shared<std::vector<Values>>();
      auto take = [=, &gate](const A&... values) {
        if (isOpen(gate.Get())) return next(values...);
        held->emplace_back(values...);
      };
      auto release = [=](const T& value) {
        if (!isOpen(value)) return;
        for (const Values& values : std::exchange(*held, {})) std::apply(next, values);
      };
      Subscription first = gate.Changed().Subscribe(release);
      return Both(std::move(first), source(take, completed));
    });
  }

  /// Each value so much later.
  Stream Delay(Wait wait) const {
    return Timed<A...>(wait, [wait](Scope* scope, Next next) {
      return [=](const A&... values) {
        scope->Start([=]() -> Task<> {
          co_await wait();
          next(values...);
        });
      };
    });
  }

  /// The last value, once nothing new has come for so long.
  Stream Settled(Wait wait) const {
    return Timed<A...>(wait, [wait](Scope* scope, Next next) {
      return [=](const A&... values) {
        scope->Cancel();
        scope->Start([=]() -> Task<> {
          co_await wait();
          next(values...);
        });
      };
    });
  }
  /// The same with all values that came meanwhile.
  auto SettledBatch(Wait wait) const {
    static_assert(sizeof...(A) == 1);
    using Batch = std::vector<A...>;
    return Timed<Batch>(wait, [wait](Scope* scope, typename Stream<Batch>::Next next) {
      auto batch = std::make_shared<Batch>();
      return [=](const A&... value) {
        batch->push_back(value...);
        scope->Cancel();
        scope->Start([=]() -> Task<> {
          co_await wait();
          next(std::exchange(*batch, {}));
        });
      };
    });
  }

  /// The last value of each frame, in the next one.
  Stream OncePerFrame() const {
    return Timed<A...>(ForFrames(1), [](Scope* scope, Next next) {
      auto newest = std::make_shared<std::optional<Values>>();
      return [=](const A&... values) {
        bool isWaiting = newest->has_value();
        newest->emplace(values...);
        if (isWaiting) return;
        scope->Start([=]() -> Task<> {
          co_await NextFrame();
          std::apply(next, *std::exchange(*newest, {}));
        });
      };
    });
  }

 private:
  template <class...>
  friend class Stream;

  /// `makeStep` makes the handler for these values from that for the next stream's.
  template <class... B, class F>
  Stream<B...> Through(F makeStep) const {
    return Stream<B...>([source = _source, makeStep](typename Stream<B...>::Next next, Completed completed) {
      return source(makeStep(std::move(next)), std::move(completed));
    });
  }

  /// The same for a step that starts flows in a scope. The end comes after `wait`, too.
  template <class... B, class F>
  Stream<B...> Timed(Wait wait, F makeStep) const {
    return Stream<B...>([source = _source, wait, makeStep](typename Stream<B...>::Next next, Completed completed) {
      auto scope = std::make_shared<Scope>();
      auto complete = [=, scope = scope.get()] {
        scope->Start([=]() -> Task<> {
          co_await wait();
          completed();
        });
      };
      Subscription flows = Subscription::Holding(scope);
      return Both(std::move(flows), source(makeStep(scope.get(), std::move(next)), complete));
    });
  }

  static Subscription Both(Subscription first, Subscription second) {
    return Subscription::Holding(std::pair(std::move(first), std::move(second)));
  }

  /// Calls `completed` the second time.
  static Completed SecondOf(Completed completed) {
    return [completed, count = std::make_shared<int>(0)] {
      if (++*count == 2) completed();
    };
  }

  Source _source;
};

template <class... A>
Stream<A...> From(const Signal<A...>& signal) {
  return Stream<A...>(
      [&signal](auto next, auto completed) { return signal.Subscribe(std::move(next), std::move(completed)); });
}

/// The current value, then the changes.
template <class T>
Stream<T> From(const Property<T>& property) {
  return Stream<T>(
      [&property](auto next, auto completed) { return property.Bind(std::move(next), std::move(completed)); });
}

/// A plain value, looked at once a frame: the current one, then the changes.
template <class F>
auto Watch(F read) {
  using T = std::decay_t<std::invoke_result_t<F>>;
  return Stream<T>([read](auto next, auto) {
    auto watch = [](F read, typename Stream<T>::Next next) -> Task<> {
      for (T seen = read();;) {
        CallGuarded(next, seen);
        co_await Until([&] { return !(read() == seen); });
        seen = read();
      }
    };
    return Subscription::Holding(watch(read, std::move(next)));
  });
}

}  // namespace engine
