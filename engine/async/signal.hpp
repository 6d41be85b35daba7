#pragma once
#include <utility>
#include <vector>

#include "engine/async/errors.hpp"
#include "engine/async/link.hpp"

namespace engine {

/// Owns a handler: once the subscription has gone, the handler is never called again.
class [[nodiscard]] Subscription {
 public:
  /// What a subscription owns. One that is dropped while it is being called is deleted after the call.
  class Slot : public Link {
   public:
    virtual ~Slot() = default;

   protected:
    template <class F>
    void Call(F&& f) {
      ++_calls;
      CallGuarded(f);
      if (--_calls == 0 && _dropped) delete this;
    }

   private:
    friend Subscription;
    int _calls = 0;
    bool _dropped = false;
  };

  Subscription() = default;
  explicit Subscription(Slot* slot) : _slot(slot) {}
  Subscription(Subscription&& other) noexcept : _slot(std::exchange(other._slot, nullptr)) {}
  Subscription& operator=(Subscription&& other) noexcept {
    Subscription old(std::move(*this));
    _slot = std::exchange(other._slot, nullptr);
    return *this;
  }
  ~Subscription() {
    if (!_slot) return;
    _slot->Unlink();
    if (_slot->_calls) {
      _slot->_dropped = true;
    } else {
      delete _slot;
    }
  }

  /// A subscription that keeps `thing`, a task or other subscriptions, until it ends.
  template <class T>
  static Subscription Holding(T thing) {
    struct Holder final : Slot {
      explicit Holder(T t) : thing(std::move(t)) {}
      T thing;
    };
    return Subscription(new Holder(std::move(thing)));
  }

 private:
  Slot* _slot = nullptr;
};

/// Tells its subscribers at once, in the order in which they subscribed. They may subscribe, unsubscribe, emit again
/// and destroy the signal meanwhile: one removed is not called any more, one added hears the next emission. Who may
/// only listen gets a const reference.
template <class... A>
class Signal {
 public:
  Signal() = default;
  ~Signal() { Complete(); }

  template <class F>
  [[nodiscard]] Subscription Subscribe(F handler) const {
    return Subscribe(std::move(handler), [] {});
  }
  /// `completed` is called when the signal ends, at once if it has ended already.
  template <class F, class C>
  [[nodiscard]] Subscription Subscribe(F handler, C completed) const {
    struct Handler final : Slot {
      Handler(F f, C c) : next(std::move(f)), completed(std::move(c)) {}
      void OnNext(const A&... arguments) override { next(arguments...); }
      void OnCompleted() override { completed(); }
      F next;
      [[no_unique_address]] C completed;
    };
    auto* slot = new Handler(std::move(handler), std::move(completed));
    Subscription subscription(slot);
    if (_completed) {
      slot->Complete();
    } else {
      _slots.PushBack(*slot);
    }
    return subscription;
  }

  /// False if the signal ended meanwhile; it may be destroyed then.
  bool Emit(const A&... arguments) {
    Slot here, end;  // our place in the list, and where the later subscribers begin
    here.InsertBefore(*_slots.Next());
    _slots.PushBack(end);
    while (here.Next() != &end && !here.IsAlone()) {
      auto* slot = static_cast<Slot*>(here.Next());
      here.InsertBefore(*slot->Next());
      slot->Emit(arguments...);
    }
    return !end.IsAlone();
  }

  /// Ends the signal for good: nothing is told afterwards.
  void Complete() {
    _completed = true;
    while (!_slots.IsAlone()) {
      auto* slot = static_cast<Slot*>(_slots.Next());
      slot->Unlink();
      slot->Complete();
    }
  }

 private:
  class Slot : public Subscription::Slot {
   public:
    void Emit(const A&... arguments) {
      this->Call([&] { OnNext(arguments...); });
    }
    void Complete() {
      this->Call([&] { OnCompleted(); });
    }

   protected:
    virtual void OnNext(const A&...) {}
    virtual void OnCompleted() {}
  };

  mutable Link _slots;
  bool _completed = false;
};

/// Subscriptions that end together, the newest first.
class Bag {
 public:
  Bag() = default;
  Bag(Bag&&) = default;
  ~Bag() { Dispose(); }

  void Add(Subscription subscription) {
    if (!_disposed) _items.push_back(std::move(subscription));
  }
  /// Ends what is in it; usable again.
  void Clear() {
    auto items = std::exchange(_items, {});
    while (!items.empty()) items.pop_back();
  }
  /// For good: what is added later ends at once.
  void Dispose() {
    _disposed = true;
    Clear();
  }

 private:
  std::vector<Subscription> _items;
  bool _disposed = false;
};

}  // namespace engine
