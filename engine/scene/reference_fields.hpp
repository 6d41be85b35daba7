#pragma once
#include "engine/records/fields.hpp"
#include "engine/scene/object.hpp"

namespace engine {

/// What templates and copies do with a field that refers to an object or a component.
struct ReferenceAccess final : ValueExtension {
  using Get = Trackable* (*)(const void* field);
  using Set = bool (*)(void* field, Trackable* target);
  using Find = bool (*)(void* field, Object& at);
  ReferenceAccess(Get get, Set set, Find find) : get(get), set(set), find(find) {}

  Get get;
  /// False if the target is of another class; null empties the field.
  Set set;
  /// The object itself or its component of the field's class; false if there is none.
  Find find;
};

template <class T>
struct Codec<Ref<T>> {
  static Trackable* Get(const void* field) {
    return dynamic_cast<Trackable*>(static_cast<const Ref<T>*>(field)->Get());
  }
  static bool Set(void* field, Trackable* target) {
    T* found = dynamic_cast<T*>(target);
    *static_cast<Ref<T>*>(field) = found;
    return found || !target;
  }
  static bool Find(void* field, Object& at) {
    if constexpr (std::is_same_v<T, Object>)
      return Set(field, &at);
    else if (T* found = at.Get<T>())
      return Set(field, dynamic_cast<Trackable*>(found));
    return false;
  }
  inline static const ReferenceAccess extension{Get, Set, Find};
};

/// Calls the visitor for each reference in a value, those in lists and records included.
void VisitReferences(void* value, const ValueType& type,
                     const std::function<void(void* field, const ReferenceAccess&)>& visitor);

}  // namespace engine
