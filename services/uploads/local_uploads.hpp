#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/uploads/uploads.hpp"

namespace services {

/// Keeps them in a folder of the profile.
class LocalUploads final : public engine::Implements<IUploads> {
 public:
  explicit LocalUploads(LocalWorld& world) : _world(world) {}

  engine::Task<void> Upload(std::string key, std::string text) override;
  std::string GetLink(const std::string& key) const override { return "services/uploads/" + key; }

 private:
  LocalWorld& _world;

 public:
  engine::Scope scope;
};

}  // namespace services
