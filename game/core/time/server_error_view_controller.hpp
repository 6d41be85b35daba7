#pragma once
#include "engine/container/implements.hpp"
#include "game/core/time/time_sync.hpp"

namespace engine {
class World;
}

namespace game::core {

/// Shows the template "ServerErrorView", which needs nothing that comes from afar.
class ServerErrorViewController final : public Implements<IServerErrorViewController> {
 public:
  explicit ServerErrorViewController(World& world) : _world(world) {}
  Task<> OpenServersConnectionErrorWindow() override;

 private:
  World& _world;

 public:
  Scope scope;
};

}  // namespace game::core
