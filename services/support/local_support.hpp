#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/support/support.hpp"

namespace services {

/// Has no help page to open, but may pretend.
class LocalSupport final : public engine::Implements<ISupport> {
 public:
  explicit LocalSupport(LocalWorld& world) : _world(world) {}

  void SetUp(const std::string& appId, const std::string& domain) override;
  bool OpenHelp(const boost::json::object& facts) override;
  bool OpenMail(const std::string& address, const std::string& subject, const std::string& body) override;

 private:
  LocalWorld& _world;
};

}  // namespace services
