#pragma once
#include <concepts>
#include <cstdint>
#include <stdexcept>
#include <type_traits>

namespace engine {

/// What a Ref can watch: objects, components, scenes. Its slot is given back when it is torn down.
class Trackable {
 public:
  Trackable();
  virtual ~Trackable();
  Trackable(const Trackable&) = delete;
  Trackable& operator=(const Trackable&) = delete;

 protected:
  /// From now on every Ref to this reads as empty.
  void Forget();

 private:
  template <class T>
  friend class Ref;
  static bool IsAlive(std::uint32_t slot, std::uint32_t generation);

  std::uint32_t _slot, _generation;
};

struct DeadReference : std::logic_error {
  using logic_error::logic_error;
};

/// Points to something owned by somebody else, and is empty once that was destroyed. T may be an interface.
template <class T>
class Ref {
 public:
  using Target = T;

  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T& target) : Ref(&target) {}
  Ref(T* target) : _target(target) {
    if (!target) return;
    const Trackable* tracked;
    if constexpr (std::derived_from<T, Trackable>)
      tracked = target;
    else
      tracked = dynamic_cast<const Trackable*>(target);
    if (!tracked) throw std::logic_error("only objects, components and scenes can be referred to");
    _slot = tracked->_slot;
    _generation = tracked->_generation;
  }
  template <class U>
    requires(!std::same_as<U, T> && std::convertible_to<U*, T*>)
  Ref(const Ref<U>& other) : Ref(static_cast<T*>(other.Get())) {}

  /// Null once the target was destroyed.
  T* Get() const { return _target && Trackable::IsAlive(_slot, _generation) ? _target : nullptr; }
  explicit operator bool() const { return Get() != nullptr; }
  T* operator->() const { return &**this; }
  T& operator*() const {
    if (T* target = Get()) return *target;
    throw DeadReference(_target ? "used after it was destroyed" : "an empty reference was used");
  }
  bool operator==(const Ref& other) const { return Get() == other.Get(); }
  bool operator==(const T* other) const { return Get() == other; }

 private:
  T* _target = nullptr;
  std::uint32_t _slot = 0, _generation = 0;
};

}  // namespace engine
