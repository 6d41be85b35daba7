#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/container/container.hpp"
#include "engine/records/fields.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/reference_fields.hpp"  // else templates couldn't set the references of components added here

namespace engine {

/// What templates, copies and the container need to know of a component class.
struct ComponentType {
  std::string name;
  TypeKey key;
  std::unique_ptr<Component> (*make)(const ComponentType&);
  Injector inject;
  /// Null for a class without described fields.
  const Fields* fields;
  /// The address that `fields` and `inject` work on.
  void* (*self)(Component&);
  /// Added along with it where the object lacks them.
  std::vector<const ComponentType*> needs;

  /// Null for an unknown name.
  static const ComponentType* Find(std::string_view name);
  static bool Register(std::string_view name, const ComponentType& type);

  template <class T>
  static std::unique_ptr<Component> Make(const ComponentType& type) {
    auto made = std::make_unique<T>();
    made->_type = &type;
    return made;
  }
};

template <class T>
const ComponentType& TypeOf() {
  static const ComponentType type = [] {
    ComponentType t{std::string(TypeName<T>()),
                    KeyOf<T>(),
                    ComponentType::Make<T>,
                    InjectorOf<T>(),
                    nullptr,
                    [](Component& c) -> void* { return static_cast<T*>(&c); },
                    {}};
    if constexpr (boost::describe::has_describe_members<T>::value) t.fields = &FieldsOf<T>();
    if constexpr (requires { typename T::Needs; })
      [&]<class... N>(Types<N...>) { (t.needs.push_back(&TypeOf<N>()), ...); }(typename T::Needs{});
    return t;
  }();
  return type;
}

}  // namespace engine

/// Stands in a component's .cpp: from now on templates can name the class. A second argument is the name to use where
/// the class's own is taken.
#define COMPONENT(Class, ...)                              \
  [[maybe_unused]] static const bool isRegistered##Class = \
      ::engine::ComponentType::Register(*#__VA_ARGS__ ? "" __VA_ARGS__ : #Class, ::engine::TypeOf<Class>())
