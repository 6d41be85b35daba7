#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/container/parameters.hpp"

namespace engine {

namespace detail {

/// What the container knows of a class.
struct Class {
  TypeKey type;
  std::span<const InterfaceCast> interfaces;
  void (*destroy)(void* object);
  void (*closeScope)(void* object);  ///< null when it has none
};

template <class T>
constexpr auto ScopeCloser() -> void (*)(void*) {
  if constexpr (requires(T& object) { object.scope.Close(); })
    return [](void* object) { static_cast<T*>(object)->scope.Close(); };
  else
    return nullptr;
}

template <class T>
inline constexpr Class kClass{KeyOf<T>(), InterfacesOf<T>(), [](void* object) { delete static_cast<T*>(object); },
                              ScopeCloser<T>()};

using Maker = std::function<void*(const Source&)>;

struct Binding {
  const Class* type;
  Maker make;
  void* object = nullptr;
  bool owned = true;
  bool fresh = false;
  bool eager = false;
  bool inChildren = false;
  int order = 0;
  std::string id;
  std::vector<InterfaceCast> offers;
};

}  // namespace detail

/// Says what a binding is for; returned by `Container::Bind…`.
template <class T>
class Binder {
 public:
  Binder(Container& container, detail::Binding& binding) : _container(container), _binding(binding) {}

  /// For all interfaces that its class lists.
  Binder& Interfaces();
  /// For its own class.
  Binder& Self() { return As<T>(); }
  /// For one interface.
  template <class I>
  Binder& As();

  /// A new instance for each use. It lives as long as the container; nobody initialises or ticks it.
  Binder& Fresh() {
    _binding.fresh = true;
    return *this;
  }
  /// Created when the container starts, even if nobody asks for it.
  Binder& Eager() {
    _binding.eager = true;
    return *this;
  }
  /// Lower ones are initialised first; 0 for all others.
  Binder& Order(int order) {
    _binding.order = order;
    return *this;
  }
  /// Only found under this id.
  Binder& Id(std::string id) {
    _binding.id = std::move(id);
    return *this;
  }
  /// Every child container gets the same binding, with an instance of its own.
  Binder& InChildren() {
    _binding.inChildren = true;
    return *this;
  }

 private:
  Container& _container;
  detail::Binding& _binding;
};

/// Makes services, finds their collaborators by the parameters of their constructors, and runs their life.
class Container {
 public:
  explicit Container(Container* parent = nullptr);
  ~Container();
  Container(const Container&) = delete;
  Container& operator=(const Container&) = delete;

  /// A class that the container makes when it is first needed. Where an interface is bound more than once, the last
  /// binding is the one that `Get` finds.
  template <class T>
  [[nodiscard]] Binder<T> Bind() {
    return {*this, AddBinding(detail::kClass<T>, detail::New<T>)};
  }
  /// An existing object of somebody else. Its life in the container is the same, but its scope and end are its owner's.
  template <class T>
  [[nodiscard]] Binder<T> BindInstance(T& object) {
    return {*this, AddInstance(detail::kClass<T>, &object, false)};
  }
  /// An existing object that goes with the container.
  template <class T>
  [[nodiscard]] Binder<T> BindInstance(std::unique_ptr<T> object) {
    return {*this, AddInstance(detail::kClass<T>, object.release(), true)};
  }
  /// What a function makes, whose parameters are found like a constructor's. It returns a `std::unique_ptr<T>`, or a
  /// `T&` that belongs to somebody else.
  template <class F>
  [[nodiscard]] auto BindFunction(F function);

  /// Whoever asks for I gets a D around it. May come before I is bound, not after it was first used. The last one is
  /// the outermost.
  template <class I, class D>
  void Decorate() {
    AddDecorator(KeyOf<I>(), {&detail::kClass<D>, detail::New<D>, CastTo<D, I>});
  }

  /// Runs an installer, made from the arguments and from what is already bound.
  template <class I, class... Arguments>
  void Install(Arguments&&... arguments) {
    Create<I>(std::forward<Arguments>(arguments)...)->Install(*this);
  }

  template <class T>
  T& Get(std::string_view id = {}) {
    return *static_cast<T*>(Get(KeyOf<T>(), id));
  }
  /// The same, or null when nothing is bound, or when it can't be made, which is reported.
  template <class T>
  T* TryGet(std::string_view id = {}) {
    return static_cast<T*>(TryGet(KeyOf<T>(), id));
  }
  /// All of them. One that can't be made is reported and left out.
  template <class T>
  All<T> GetAll() {
    return Cast<T>(GetAll(KeyOf<T>(), true));
  }
  /// Without those of the parent.
  template <class T>
  All<T> GetOwn() {
    return Cast<T>(GetAll(KeyOf<T>(), false));
  }

  /// Makes an object of an unbound class. Arguments are matched by their class or an interface of it, everything else
  /// comes from the container. The caller owns, initialises and disposes it.
  template <class T, class... Arguments>
  std::unique_ptr<T> Create(Arguments&&... arguments);

  /// Calls `object.Inject(…)`, if it has one, with parameters found like a constructor's.
  template <class T>
  void Inject(T& object);

  /// Makes everything that is eager or has a part in the container's life, then initialises it.
  void Start();
  void Tick();
  void LateTick();
  /// Ends all flows of its objects for good. First of all, when what they work on is about to go.
  void CloseScopes();
  /// Closes all scopes, disposes, then deletes, the last made first. The destructor does it too.
  void End();

  void* Get(TypeKey type, std::string_view id = {});
  void* TryGet(TypeKey type, std::string_view id = {});
  std::vector<void*> GetAll(TypeKey type, bool withParent);

 private:
  template <class T>
  friend class Binder;

  struct Offer {
    detail::Binding* binding;
    void* (*cast)(void*);
  };
  struct Decorator {
    const detail::Class* type;
    detail::Maker make;
    void* (*cast)(void*);
  };
  /// Everything about one interface or class that can be asked for.
  struct Entry {
    std::vector<Offer> offers;
    std::vector<Decorator> decorators;
    std::vector<std::pair<void*, void*>> decorated;  ///< inner object, outermost decorator
    bool used = false;
  };
  struct Made {
    void* object;
    const detail::Class* type;
    bool owned;
    bool isDecorator;
  };

  detail::Binding& AddBinding(const detail::Class& type, void* (*make)(const detail::Source&));
  detail::Binding& AddBinding(const detail::Class& type, detail::Maker make);
  detail::Binding& AddInstance(const detail::Class& type, void* object, bool owned);
  void AddOffer(detail::Binding& binding, InterfaceCast offer);
  void AddInterfaces(detail::Binding& binding);
  void AddDecorator(TypeKey type, Decorator decorator);

  void* Find(TypeKey type, std::string_view id);
  void* Make(TypeKey type, const detail::Maker& make, std::span<const detail::Extra> extras);
  void* ObjectOf(detail::Binding& binding);
  void* Decorated(TypeKey type, Entry& entry, void* inner);

  template <class T>
  static All<T> Cast(const std::vector<void*>& objects) {
    std::vector<T*> items;
    for (void* object : objects) items.push_back(static_cast<T*>(object));
    return All<T>(std::move(items));
  }

  Container* _parent;
  std::vector<std::unique_ptr<detail::Binding>> _bindings;
  std::unordered_map<TypeKey, Entry> _entries;
  std::vector<Made> _made;
  std::vector<ITickable*> _ticks;
  std::vector<ILateTickable*> _lateTicks;
};

template <class T>
Binder<T>& Binder<T>::Interfaces() {
  static_assert(!boost::mp11::mp_empty<AllInterfaces<T>>::value, "list its interfaces with Implements<…>");
  _container.AddInterfaces(_binding);
  return *this;
}

template <class T>
template <class I>
Binder<T>& Binder<T>::As() {
  _container.AddOffer(_binding, {KeyOf<I>(), CastTo<T, I>});
  return *this;
}

namespace detail {

template <class T>
struct Product;
template <class T>
struct Product<std::unique_ptr<T>> {
  using type = T;
};
template <class T>
struct Product<T&> {
  using type = T;
};

template <class T, class... I>
void AddExtra(std::vector<Extra>& extras, T& value, Types<I...>) {
  extras.push_back({KeyOf<T>(), (void*)&value});
  (extras.push_back({KeyOf<I>(), (void*)static_cast<const I*>(&value)}), ...);
}

}  // namespace detail

template <class F>
auto Container::BindFunction(F function) {
  using Result = decltype(detail::CallWith<&F::operator()>(std::declval<detail::Source>(), function));
  using T = typename detail::Product<Result>::type;
  auto& binding = AddBinding(detail::kClass<T>, [function](const detail::Source& source) -> void* {
    if constexpr (std::is_reference_v<Result>)
      return &detail::CallWith<&F::operator()>(source, function);
    else
      return detail::CallWith<&F::operator()>(source, function).release();
  });
  binding.owned = !std::is_reference_v<Result>;
  return Binder<T>(*this, binding);
}

template <class T, class... Arguments>
std::unique_ptr<T> Container::Create(Arguments&&... arguments) {
  std::vector<detail::Extra> extras;
  (detail::AddExtra(extras, arguments, AllInterfaces<std::remove_cvref_t<Arguments>>{}), ...);
  return std::unique_ptr<T>(static_cast<T*>(Make(KeyOf<T>(), detail::New<T>, extras)));
}

template <class T>
void Container::Inject(T& object) {
  InjectorOf<T>()(&object, *this);
}

template <class T, class... Arguments>
std::unique_ptr<T> Factory<T, Arguments...>::operator()(Arguments... arguments) const {
  return _container->Create<T>(std::forward<Arguments>(arguments)...);
}

}  // namespace engine
