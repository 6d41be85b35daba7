/*
 * Asks the identity service for a token once at the start and keeps it for later readers, who get
 * it without waiting.
 */
#pragma once
#include "engine/container/implements.hpp"
#include "engine/log/logger.hpp"
#include "game/platform/api/social.hpp"
#include "services/identity/installation_identity.hpp"

namespace game::platform {

/// Fetches this installation's token. Without one the start goes on.
class InstallationsProvider final : public Implements<IInstallationsProvider> {
 public:
  explicit InstallationsProvider(IInstallationIdentity& identity) : _identity(identity) {}

  Task<> Initialize() override {
    try {
      const Task<std::string> token = _identity.GetToken();
      // A missing value ends as an empty token, just as an exception does.
      _token = (co_await token.Quiet()).value_or("");
    } catch (const std::exception& error) {
      Logger("Installations").Debug("There is no token: {0}", error.what());
    }
  }
  // Empty until Initialize has received a token, so early readers must expect that.
  const std::string& GetToken() const { return _token; }

 private:
  IInstallationIdentity& _identity;
  std::string _token;

 public:
  Scope scope;
};

}  // namespace game::platform
