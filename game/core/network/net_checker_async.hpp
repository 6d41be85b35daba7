#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/network_status.hpp"

namespace services {
class ITimeServer;
}

namespace game::core {

/// Asks the time server every few seconds, only to see whether it is the one that answers. The first feature that needs
/// to know binds it: until then, nobody is asked.
class NetCheckerAsync final : public Implements<INetworkStatusProvider, INetworkStatusFacade, engine::IInitializable> {
 public:
  explicit NetCheckerAsync(ITimeServer& server) : _server(server) {}

  void Initialize() override;
  const Property<bool>& IsConnected() const override { return _isConnected; }
  const Property<NetworkStatus>& GetLastStatus() const override { return _lastStatus; }
  Task<NetworkStatus> CheckConnectionAsync(Token token) override;

 private:
  Task<> CheckAgainAndAgain();
  Task<NetworkStatus> Ask(Token end);

  ITimeServer& _server;
  Logger _log{"NetCheckerAsync"};
  Property<NetworkStatus> _lastStatus;
  Property<bool> _isConnected;

 public:
  Scope scope;
};

}  // namespace game::core
