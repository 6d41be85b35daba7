#pragma once
#include "engine/container/container.hpp"
#include "game/game.hpp"

namespace game::core {

/// The services of the running game, for code that no container builds, such as static functions. Everybody else gets
/// them by the constructor or `Inject`.
class AllServices final {
 public:
  explicit AllServices(Container& project) : _project(project) { _instance = this; }
  ~AllServices() { _instance = nullptr; }

  /// Null if there is none, or no game.
  template <class S>
  static S* Single() {
    return _instance ? _instance->_project.TryGet<S>() : nullptr;
  }

 private:
  inline static AllServices* _instance = nullptr;
  Container& _project;
};

}  // namespace game::core
