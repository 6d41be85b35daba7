#pragma once
#include "engine/container/implements.hpp"
#include "services/identity/installation_identity.hpp"
#include "services/local/world.hpp"

namespace services {

/// Makes up a token.
class LocalIdentity final : public engine::Implements<IInstallationIdentity> {
 public:
  explicit LocalIdentity(LocalWorld& world) : _world(world) {}
  engine::Task<std::string> GetToken() override;

 private:
  LocalWorld& _world;

 public:
  engine::Scope scope;
};

}  // namespace services
