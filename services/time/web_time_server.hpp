#pragma once
#include "engine/container/container.hpp"
#include "engine/net/web.hpp"
#include "services/local/world.hpp"
#include "services/time/time_server.hpp"

namespace services {

/// Asks the server whose address the settings name. Without one, the inner server answers.
class WebTimeServer final : public engine::Implements<ITimeServer> {
 public:
  WebTimeServer(engine::Inner<ITimeServer> inner, LocalWorld& world, engine::MainQueue& mainQueue)
      : _inner(inner), _world(world), _web(mainQueue) {}
  engine::Task<std::string> Fetch(engine::Token token) override;

 private:
  engine::Inner<ITimeServer> _inner;
  LocalWorld& _world;
  engine::Web _web;

 public:
  engine::Scope scope;
};

}  // namespace services
