#pragma once
#include "engine/async/signal.hpp"

namespace engine {

/// A signal whose handlers are taken out by who added them, where there is no place for a subscription.
template <class... A>
class Event {
 public:
  template <class F>
  void Add(const void* owner, F handler) {
    _handlers.emplace_back(owner, _signal.Subscribe(std::move(handler)));
  }
  /// All that `owner` added; harmless if there is none.
  void Remove(const void* owner) {
    std::vector<Subscription> removed;  // die last: their handlers may hold the event's owner
    std::erase_if(_handlers, [&](auto& handler) {
      if (handler.first != owner) return false;
      removed.push_back(std::move(handler.second));
      return true;
    });
  }
  bool Emit(const A&... arguments) { return _signal.Emit(arguments...); }

 private:
  Signal<A...> _signal;
  std::vector<std::pair<const void*, Subscription>> _handlers;
};

}  // namespace engine
