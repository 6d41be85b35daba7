#include "engine/container/container.hpp"

#include "engine/async/errors.hpp"

namespace engine {
namespace {

struct Stop {
  const void* what;
  TypeKey type;
};
std::vector<Stop> path;

[[noreturn]] void Fail(std::string message, TypeKey last) {
  std::string way;
  for (auto& stop : path) way += fmt::format("{} -> ", stop.type->name);
  throw std::logic_error(fmt::format("{}: {}{}", message, way, last->name));
}

template <class I>
I* InterfaceOf(const detail::Class& type, void* object) {
  if (type.type == KeyOf<I>()) return static_cast<I*>(object);
  for (auto& offer : type.interfaces)
    if (offer.type == KeyOf<I>()) return static_cast<I*>(offer.cast(object));
  return nullptr;
}

bool TakesPart(const detail::Class& type) {
  return std::ranges::any_of(type.interfaces, [](auto& offer) {
    return offer.type == KeyOf<IInitializable>() || offer.type == KeyOf<ITickable>() ||
           offer.type == KeyOf<ILateTickable>() || offer.type == KeyOf<IDisposable>();
  });
}

/// A service that fails must not keep the others from their turn.
template <class F>
void Guarded(TypeKey type, F call) {
  try {
    call();
  } catch (...) {
    ReportError(std::current_exception(), type->name);
  }
}

}  // namespace

namespace detail {

Step::Step(const void* what, TypeKey type) {
  if (std::ranges::any_of(path, [&](auto& stop) { return stop.what == what; })) Fail("Cycle", type);
  path.push_back({what, type});
}

Step::~Step() { path.pop_back(); }

void* Source::GetExtra(TypeKey type) const {
  auto extra = std::ranges::find(extras, type, &Extra::type);
  return extra == extras.end() ? nullptr : extra->value;
}

void* Source::TryGet(TypeKey type) const {
  void* extra = GetExtra(type);
  return extra ? extra : container.TryGet(type);
}

void* Source::Get(TypeKey type) const {
  void* extra = GetExtra(type);
  return extra ? extra : container.Get(type);
}

void* Source::GetNamed(TypeKey type, std::string_view id) const { return container.Get(type, id); }

std::vector<void*> Source::GetAll(TypeKey type) const { return container.GetAll(type, true); }

}  // namespace detail

Container::Container(Container* parent) : _parent(parent) {
  if (!parent) return;
  for (auto& original : parent->_bindings) {
    if (!original->inChildren) continue;
    auto& binding = *_bindings.emplace_back(std::make_unique<detail::Binding>(*original));
    if (binding.make) binding.object = nullptr;
    for (auto& offer : binding.offers) _entries[offer.type].offers.push_back({&binding, offer.cast});
  }
}

Container::~Container() { End(); }

detail::Binding& Container::AddBinding(const detail::Class& type, detail::Maker make) {
  return *_bindings.emplace_back(std::make_unique<detail::Binding>(detail::Binding{&type, std::move(make)}));
}

detail::Binding& Container::AddBinding(const detail::Class& type, void* (*make)(const detail::Source&)) {
  return AddBinding(type, detail::Maker(make));
}

detail::Binding& Container::AddInstance(const detail::Class& type, void* object, bool owned) {
  auto& binding = AddBinding(type, detail::Maker());
  binding.object = object;
  _made.push_back({object, &type, owned, false});
  return binding;
}

void Container::AddOffer(detail::Binding& binding, InterfaceCast offer) {
  binding.offers.push_back(offer);
  _entries[offer.type].offers.push_back({&binding, offer.cast});
}

void Container::AddInterfaces(detail::Binding& binding) {
  for (auto& offer : binding.type->interfaces) AddOffer(binding, offer);
}

void Container::AddDecorator(TypeKey type, Decorator decorator) {
  Entry& entry = _entries[type];
  if (entry.used) Fail(fmt::format("{} comes too late, this is in use already", decorator.type->type->name), type);
  entry.decorators.push_back(std::move(decorator));
}

void* Container::Make(TypeKey type, const detail::Maker& make, std::span<const detail::Extra> extras) {
  detail::Step step(&extras, type);
  return make({*this, extras});
}

void* Container::ObjectOf(detail::Binding& binding) {
  if (binding.object) return binding.object;
  detail::Step step(&binding, binding.type->type);
  void* object = binding.make({*this});
  _made.push_back({object, binding.type, binding.owned, false});
  if (!binding.fresh) binding.object = object;
  return object;
}

void* Container::Decorated(TypeKey type, Entry& entry, void* inner) {
  entry.used = true;
  if (entry.decorators.empty()) return inner;
  for (auto& [object, outermost] : entry.decorated)
    if (object == inner) return outermost;
  void* outermost = inner;
  for (auto& decorator : entry.decorators) {
    detail::Step step(&decorator, decorator.type->type);
    detail::Extra wrapped{type, outermost};
    void* object = decorator.make({*this, {&wrapped, 1}});
    _made.push_back({object, decorator.type, true, true});
    outermost = decorator.cast(object);
  }
  entry.decorated.emplace_back(inner, outermost);
  return outermost;
}

void* Container::Find(TypeKey type, std::string_view id) {
  if (type == KeyOf<Container>()) return this;
  Entry& entry = _entries[type];
  for (std::size_t i = entry.offers.size(); i-- > 0;) {
    Offer offer = entry.offers[i];
    if (offer.binding->id == id) return Decorated(type, entry, offer.cast(ObjectOf(*offer.binding)));
  }
  void* inherited = _parent ? _parent->Find(type, id) : nullptr;
  return inherited ? Decorated(type, entry, inherited) : nullptr;
}

void* Container::TryGet(TypeKey type, std::string_view id) {
  void* object = nullptr;
  Guarded(type, [&] { object = Find(type, id); });
  return object;
}

void* Container::Get(TypeKey type, std::string_view id) {
  if (void* object = Find(type, id)) return object;
  Fail(id.empty() ? "Nothing is bound" : fmt::format("Nothing is bound under \"{}\"", id), type);
}

std::vector<void*> Container::GetAll(TypeKey type, bool withParent) {
  std::vector<void*> objects;
  Entry& entry = _entries[type];
  if (_parent && withParent)
    for (void* object : _parent->GetAll(type, true)) objects.push_back(Decorated(type, entry, object));
  for (std::size_t i = 0; i < entry.offers.size(); ++i) {
    Offer offer = entry.offers[i];
    Guarded(offer.binding->type->type,
            [&] { objects.push_back(Decorated(type, entry, offer.cast(ObjectOf(*offer.binding)))); });
  }
  return objects;
}

void Container::Start() {
  std::vector<std::pair<detail::Binding*, IInitializable*>> initializables;
  for (std::size_t i = 0; i < _bindings.size(); ++i) {
    detail::Binding& binding = *_bindings[i];
    if (binding.fresh || !(binding.eager || TakesPart(*binding.type))) continue;
    Guarded(binding.type->type, [&] {
      void* object = ObjectOf(binding);
      if (auto* hook = InterfaceOf<IInitializable>(*binding.type, object)) initializables.emplace_back(&binding, hook);
      if (auto* hook = InterfaceOf<ITickable>(*binding.type, object)) _ticks.push_back(hook);
      if (auto* hook = InterfaceOf<ILateTickable>(*binding.type, object)) _lateTicks.push_back(hook);
    });
  }
  std::ranges::stable_sort(initializables, {}, [](auto& entry) { return entry.first->order; });
  for (auto& [binding, object] : initializables) Guarded(binding->type->type, [&] { object->Initialize(); });
}

void Container::Tick() {
  for (std::size_t i = 0; i < _ticks.size(); ++i) CallGuarded([&] { _ticks[i]->Tick(); });
}

void Container::LateTick() {
  for (std::size_t i = 0; i < _lateTicks.size(); ++i) CallGuarded([&] { _lateTicks[i]->LateTick(); });
}

void Container::CloseScopes() {
  for (std::size_t i = _made.size(); i-- > 0;)
    if (Made made = _made[i]; made.owned && made.type->closeScope) made.type->closeScope(made.object);
}

void Container::End() {
  _ticks.clear();
  _lateTicks.clear();
  CloseScopes();
  for (std::size_t i = _made.size(); i-- > 0;) {
    Made made = _made[i];
    if (made.isDecorator) continue;
    if (auto* hook = InterfaceOf<IDisposable>(*made.type, made.object))
      Guarded(made.type->type, [&] { hook->Dispose(); });
  }
  while (!_made.empty()) {
    Made made = _made.back();
    _made.pop_back();
    if (made.owned) made.type->destroy(made.object);
  }
  _entries.clear();
  _bindings.clear();
}

}  // namespace engine
