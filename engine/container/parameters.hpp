#pragma once
#include "engine/container/implements.hpp"

namespace engine {

class Container;

namespace detail {

struct Extra {
  TypeKey type;
  void* value;
};

/// One object that is being made or injected; errors print the path of them.
class Step {
 public:
  /// Throws when `what` is being made already.
  Step(const void* what, TypeKey type);
  ~Step();
};

/// Where the parameters of a constructor come from: the extras first, then the container.
struct Source {
  Container& container;
  std::span<const Extra> extras = {};

  void* GetExtra(TypeKey type) const;
  void* TryGet(TypeKey type) const;
  void* Get(TypeKey type) const;
  void* GetNamed(TypeKey type, std::string_view id) const;
  std::vector<void*> GetAll(TypeKey type) const;
};

}  // namespace detail

/// A collaborator that is looked up when it is first used: it may need the one who holds it.
template <class T>
class Lazy {
 public:
  explicit Lazy(T& object) : _object(&object) {}
  explicit Lazy(const detail::Source& source) : _container(&source.container) {}

  T& operator*() const;
  T* operator->() const { return &**this; }

 private:
  Container* _container = nullptr;
  mutable T* _object = nullptr;
};

/// A collaborator that may be missing, as one that can't be made is too.
template <class T>
class Optional {
 public:
  Optional(T* object = nullptr) : _object(object) {}
  explicit Optional(const detail::Source& source) : _object(static_cast<T*>(source.TryGet(KeyOf<T>()))) {}

  explicit operator bool() const { return _object; }
  T& operator*() const { return *_object; }
  T* operator->() const { return _object; }

 private:
  T* _object;
};

/// Every implementation in binding order, the parent container's first; may be empty. One that can't be made is
/// reported and left out.
template <class T>
class All {
 public:
  explicit All(std::vector<T*> items = {}) : _items(std::move(items)) {}
  explicit All(const detail::Source& source);

  auto begin() const { return _items.begin(); }
  auto end() const { return _items.end(); }
  std::size_t size() const { return _items.size(); }
  bool empty() const { return _items.empty(); }
  T& operator[](std::size_t index) const { return *_items.at(index); }

 private:
  std::vector<T*> _items;
};

/// What a decorator wraps.
template <class T>
class Inner {
 public:
  explicit Inner(T& object) : _object(&object) {}
  explicit Inner(const detail::Source& source) : _object(static_cast<T*>(source.Get(KeyOf<T>()))) {}

  T& operator*() const { return *_object; }
  T* operator->() const { return _object; }

 private:
  T* _object;
};

template <std::size_t N>
struct TextId {
  char text[N];
  constexpr TextId(const char (&source)[N]) { std::copy_n(source, N, text); }
};

/// A collaborator bound under a text id: `Named<ITimer, "lobby">`.
template <class T, TextId Id>
class Named {
 public:
  explicit Named(T& object) : _object(&object) {}
  explicit Named(const detail::Source& source);

  T& operator*() const { return *_object; }
  T* operator->() const { return _object; }

 private:
  T* _object;
};

/// Makes objects of an unbound class from arguments, its other parameters come from the container. The caller owns,
/// initialises and disposes them.
template <class T, class... Arguments>
class Factory {
 public:
  explicit Factory(const detail::Source& source) : _container(&source.container) {}

  std::unique_ptr<T> operator()(Arguments... arguments) const;

 private:
  Container* _container;
};

namespace detail {

template <class T>
constexpr bool kIsWrapper = false;
template <class T>
constexpr bool kIsWrapper<Lazy<T>> = true;
template <class T>
constexpr bool kIsWrapper<Optional<T>> = true;
template <class T>
constexpr bool kIsWrapper<All<T>> = true;
template <class T>
constexpr bool kIsWrapper<Inner<T>> = true;
template <class T, TextId Id>
constexpr bool kIsWrapper<Named<T, Id>> = true;
template <class T, class... A>
constexpr bool kIsWrapper<Factory<T, A...>> = true;

template <class T>
constexpr bool kIsOwner = false;
template <class T>
constexpr bool kIsOwner<std::unique_ptr<T>> = true;

/// Stands for any parameter of Owner's constructor.
template <class Owner>
struct Argument {
  const Source& source;

  template <class T>
    requires(!std::is_same_v<std::remove_cv_t<T>, Owner> && !kIsWrapper<std::remove_cv_t<T>> &&
             !kIsOwner<std::remove_cv_t<T>>)
  operator T&() const {
    return *static_cast<T*>(source.Get(KeyOf<T>()));
  }

  /// Only from an extra argument, which it empties.
  template <class T>
    requires kIsOwner<T>
  operator T() const {
    return std::move(*static_cast<T*>(source.Get(KeyOf<T>())));
  }

  template <class T>
    requires kIsWrapper<T>
  operator T() const {
    return T(source);
  }
};

constexpr int kMostParameters = 30;

template <class T, class... A>
consteval int CountParameters() {
  if constexpr (std::is_constructible_v<T, A...>) {
    // Default arguments are collaborators too.
    if constexpr (sizeof...(A) < kMostParameters && std::is_constructible_v<T, A..., Argument<T>>)
      return CountParameters<T, A..., Argument<T>>();
    else
      return sizeof...(A);
  } else if constexpr (sizeof...(A) < kMostParameters) {
    return CountParameters<T, A..., Argument<T>>();
  } else {
    return -1;
  }
}

/// Calls T's constructor; where there are several, the one with the fewest parameters.
template <class T>
void* New(const Source& source) {
  if constexpr (std::is_aggregate_v<T>) {
    return new T();
  } else {
    constexpr int count = CountParameters<T>();
    static_assert(count >= 0, "no constructor whose parameters the container can supply");
    if constexpr (count >= 0)
      return [&]<std::size_t... I>(std::index_sequence<I...>) {
        return new T((void(I), Argument<T>{source})...);
      }(std::make_index_sequence<std::size_t(count)>{});
  }
}

template <class T, class R, class... A>
constexpr std::size_t CountOf(R (T::*)(A...)) {
  return sizeof...(A);
}
template <class T, class R, class... A>
constexpr std::size_t CountOf(R (T::*)(A...) const) {
  return sizeof...(A);
}

/// Calls `function` with as many arguments as the member function `Signature` takes.
template <auto Signature, class F>
decltype(auto) CallWith(const Source& source, F&& function) {
  return [&]<std::size_t... I>(std::index_sequence<I...>) -> decltype(auto) {
    return function((void(I), Argument<void>{source})...);
  }(std::make_index_sequence<CountOf(Signature)>{});
}

template <class T, class C, class R, class... A>
constexpr bool DeclaresIt(R (C::*)(A...)) {
  return std::is_same_v<T, C>;
}

/// Those of described base classes first, so that a component need not know what its base needs.
template <class T>
void Inject(T& object, const Source& source) {
  bool byBase = false;
  if constexpr (boost::describe::has_describe_bases<T>::value)
    boost::mp11::mp_for_each<boost::describe::describe_bases<T, boost::describe::mod_any_access>>([&]<class B>(B) {
      using Base = typename B::type;
      if constexpr (requires { &Base::Inject; }) {
        Inject<Base>(object, source);
        byBase = true;
      }
    });
  if constexpr (requires { &T::Inject; })
    if (!byBase || DeclaresIt<T>(&T::Inject))
      CallWith<&T::Inject>(source, [&](auto... arguments) { object.T::Inject(arguments...); });
}

}  // namespace detail

/// Injects a component whose class is only known where it was registered.
using Injector = void (*)(void* component, Container& container);

template <class T>
constexpr Injector InjectorOf() {
  return [](void* component, Container& container) {
    detail::Step step(component, KeyOf<T>());
    detail::Inject(*static_cast<T*>(component), {container});
  };
}

template <class T>
T& Lazy<T>::operator*() const {
  if (!_object) _object = static_cast<T*>(detail::Source{*_container}.Get(KeyOf<T>()));
  return *_object;
}

template <class T>
All<T>::All(const detail::Source& source) {
  for (void* object : source.GetAll(KeyOf<T>())) _items.push_back(static_cast<T*>(object));
}

template <class T, TextId Id>
Named<T, Id>::Named(const detail::Source& source) : _object(static_cast<T*>(source.GetNamed(KeyOf<T>(), Id.text))) {}

}  // namespace engine
