#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/time/time_server.hpp"

namespace services {

/// Tells the time of this machine.
class LocalTimeServer final : public engine::Implements<ITimeServer> {
 public:
  explicit LocalTimeServer(LocalWorld& world) : _world(world) {}
  engine::Task<std::string> Fetch(engine::Token token) override;

 private:
  LocalWorld& _world;

 public:
  engine::Scope scope;
};

}  // namespace services
