#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/network_status.hpp"

namespace engine {
class Web;
}
namespace services {
class ITimeServer;
}

namespace game::core {

/// A page that anybody can ask for, and what it answers to whoever reaches the internet. Nothing is encrypted, or a
/// hotspot couldn't answer in its place.
struct NetCheckerRule {
  std::string Target;
  int ExpectedHttpCode = 200;
  std::string ExpectedContent;

  static const NetCheckerRule kHotspot, kNoContent, kConnectTest;
};

/// Asks the time server every few seconds, only to see whether it is the one that answers. The first feature that needs
/// to know binds it: until then, nobody is asked.
class NetCheckerAsync final : public Implements<INetworkStatusProvider, INetworkStatusFacade, engine::IInitializable> {
 public:
  explicit NetCheckerAsync(ITimeServer& server) : _server(server) {}

  /// From now on it asks for a page in place of the time.
  void SetRule(Web& web, NetCheckerRule rule) { _web = &web, _rule = std::move(rule); }

  void Initialize() override;
  const Property<bool>& IsConnected() const override { return _isConnected; }
  const Property<NetworkStatus>& GetLastStatus() const override { return _lastStatus; }
  const Signal<NetworkStatus>& OnCheckFinished() const override { return _checkFinished; }
  Task<NetworkStatus> CheckConnectionAsync(Token token) override;

 private:
  Task<> CheckAgainAndAgain();
  Task<NetworkStatus> Ask(Token end);
  Task<NetworkStatus> AskForPage(Token end);

  ITimeServer& _server;
  Web* _web = nullptr;
  NetCheckerRule _rule;
  Logger _log{"NetCheckerAsync"};
  Property<NetworkStatus> _lastStatus;
  Property<bool> _isConnected;
  Signal<NetworkStatus> _checkFinished;

 public:
  Scope scope;
};

}  // namespace game::core
