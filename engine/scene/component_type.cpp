#include "engine/scene/component_type.hpp"

namespace engine {
namespace {

/// Filled before main() by the COMPONENT lines of all classes.
auto& GetTypes() {
  static auto& types = *new std::map<std::string, const ComponentType*, std::less<>>;
  return types;
}

}  // namespace

const ComponentType* ComponentType::Find(std::string_view name) {
  auto found = GetTypes().find(name);
  return found == GetTypes().end() ? nullptr : found->second;
}

bool ComponentType::Register(std::string_view name, const ComponentType& type) {
  if (!GetTypes().emplace(name, &type).second)
    throw std::logic_error(fmt::format("two component classes are called {}", name));
  return true;
}

}  // namespace engine
