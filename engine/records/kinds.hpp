#pragma once
#include <typeindex>

#include "engine/records/codec.hpp"

namespace engine {

namespace detail {

struct Kind {
  std::string_view key;
  std::type_index type;
  const ValueType* value;
  void* (*make)(void*& base);  ///< gives the object, and sets it as seen from its base
};

/// The kind of an object in data; null when it is none of them.
const Kind* FindKind(std::span<const Kind> kinds, std::string_view keyMember, const Json& json);
const Kind& FindKind(std::span<const Kind> kinds, const std::type_info& type);

}  // namespace detail

/// The classes behind pointers to Base in data. Base offers them as `static const Kinds<Base>& GetKinds()`, defined
/// where the classes are known.
template <class Base>
class Kinds {
 public:
  /// The first key that the object has as a member tells its class. An object with none of them is an error, and so is
  /// null.
  static Kinds ByMember(std::string unknown = "unknown kind") { return Kinds({}, std::move(unknown)); }
  /// The text of this member is the key. An unknown one gives an absent object.
  static Kinds ByKey(std::string_view member = "UniqKey") { return Kinds(member, {}); }

  /// A class without a key is only written.
  template <std::derived_from<Base> T>
  Kinds& Add(std::string_view key = {}) {
    _kinds.push_back({key, typeid(T), &kValueType<T>, [](void*& base) -> void* {
                        T* object = new T();
                        base = static_cast<Base*>(object);
                        return object;
                      }});
    return *this;
  }

  std::unique_ptr<Base> Read(const Json& json) const {
    auto* kind = json.is_null() ? nullptr : detail::FindKind(_kinds, _keyMember, json);
    if (!kind && !_unknown.empty()) throw JsonError(_unknown);
    if (!kind) return nullptr;
    void* base = nullptr;
    void* object = kind->make(base);
    std::unique_ptr<Base> owner(static_cast<Base*>(base));
    kind->value->read(object, json);
    return owner;
  }
  void Write(const Base& object, std::string& out) const {
    detail::FindKind(_kinds, typeid(object)).value->write(dynamic_cast<const void*>(&object), out);
  }
  std::unique_ptr<Base> Copy(const Base& object) const {
    auto& kind = detail::FindKind(_kinds, typeid(object));
    void* base = nullptr;
    void* copy = kind.make(base);
    std::unique_ptr<Base> owner(static_cast<Base*>(base));
    kind.value->copy(copy, dynamic_cast<const void*>(&object));
    return owner;
  }

 private:
  Kinds(std::string_view keyMember, std::string unknown) : _keyMember(keyMember), _unknown(std::move(unknown)) {}

  std::vector<detail::Kind> _kinds;
  std::string_view _keyMember;
  std::string _unknown;
};

namespace detail {

template <class T>
concept HasKinds = requires { T::GetKinds(); };

/// Records behind pointers: null when absent, otherwise filled in place, or made anew where there are several kinds.
template <class Pointer, class T>
struct PointerCodec {
  static void Read(Pointer& value, const Json& json) {
    if constexpr (HasKinds<T>) {
      value = T::GetKinds().Read(json);
    } else if (json.is_null()) {
      value.reset();
    } else {
      if (!value) value = std::make_unique<T>();
      Codec<T>::Read(*value, json);
    }
  }
  static void Write(const Pointer& value, std::string& out) {
    if (!value)
      out += "null";
    else if constexpr (HasKinds<T>)
      T::GetKinds().Write(*value, out);
    else
      Codec<T>::Write(*value, out);
  }
  static bool IsNull(const Pointer& value) { return !value; }
  /// The copy has an object of its own.
  static void Copy(Pointer& value, const Pointer& from) {
    if (!from) {
      value.reset();
    } else if constexpr (HasKinds<T>) {
      value = T::GetKinds().Copy(*from);
    } else {
      value = std::make_unique<T>();
      kValueType<T>.copy(value.get(), from.get());
    }
  }
};

}  // namespace detail

template <class T>
struct Codec<std::unique_ptr<T>> : detail::PointerCodec<std::unique_ptr<T>, T> {};
template <class T>
struct Codec<std::shared_ptr<T>> : detail::PointerCodec<std::shared_ptr<T>, T> {};

}  // namespace engine
