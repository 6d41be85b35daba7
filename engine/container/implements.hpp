#pragma once

namespace engine {

template <class... T>
struct Types {};

/// Lists the interfaces of a class that has no base class: `class Clock final : public Implements<IClock, ITickable>`.
/// Interfaces list theirs in the same way.
template <class... I>
struct Implements : virtual I... {
  using Interfaces = Types<I...>;
};

namespace detail {

template <class T>
struct ListedInterfaces {
  using type = Types<>;
};

template <class T>
  requires requires { typename T::Interfaces; }
struct ListedInterfaces<T> {
  using type = typename T::Interfaces;
};

template <class List>
struct InterfaceClosure;

}  // namespace detail

/// The same for a class with a base class: `class Coins final : public Extends<DataContainer<CoinsModel>,
/// IMigratable>`.
template <class Base, class... I>
struct Extends : Base, virtual I... {
  using Base::Base;
  using Interfaces = boost::mp11::mp_append<typename detail::ListedInterfaces<Base>::type, Types<I...>>;
};

/// Every interface of T, those of its interfaces included, each once and the outer ones first.
template <class T>
using AllInterfaces = typename detail::InterfaceClosure<typename detail::ListedInterfaces<T>::type>::type;

template <class... I>
struct detail::InterfaceClosure<Types<I...>> {
  using type = boost::mp11::mp_unique<boost::mp11::mp_append<Types<I...>, AllInterfaces<I>...>>;
};

/// The compiler's name of a type, for messages only: it must never be stored.
template <class T>
constexpr std::string_view TypeName() {
  std::string_view text = __PRETTY_FUNCTION__;
  auto start = text.find("T = ") + 4;
  return text.substr(start, text.rfind(']') - start);
}

struct TypeTag {
  std::string_view name;
};

template <class T>
inline constexpr TypeTag kTypeTag{TypeName<T>()};

/// The identity of a type, which may be incomplete.
using TypeKey = const TypeTag*;

template <class T>
constexpr TypeKey KeyOf() {
  return &kTypeTag<std::remove_cv_t<T>>;
}

/// How to reach one of its interfaces from an object.
struct InterfaceCast {
  TypeKey type;
  void* (*cast)(void* object);
};

template <class T, class I>
void* CastTo(void* object) {
  return static_cast<I*>(static_cast<T*>(object));
}

namespace detail {

template <class T, class List>
struct CastTable;

template <class T, class... I>
struct CastTable<T, Types<I...>> {
  static constexpr std::array<InterfaceCast, sizeof...(I)> kCasts{{{KeyOf<I>(), CastTo<T, I>}...}};
};

}  // namespace detail

/// All interfaces of T at run time.
template <class T>
constexpr std::span<const InterfaceCast> InterfacesOf() {
  return detail::CastTable<T, AllInterfaces<T>>::kCasts;
}

}  // namespace engine
