#pragma once
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace engine {
class Preferences;
}
namespace services {
class ITimeServer;
}

namespace game::core {

struct BuildSettings;
struct ILocalTimeProvider;

/// Asks the time server what time it is.
class NetworkTimeFetcher final {
 public:
  NetworkTimeFetcher(ITimeServer& server, ILocalTimeProvider& localTime, Preferences& preferences,
                     BuildSettings& settings)
      : _server(server), _localTime(localTime), _preferences(preferences), _settings(settings) {}

  /// In UTC. Throws when there is no answer, or one without a time.
  Task<DateTime> GetTime(Token token);

 private:
  ITimeServer& _server;
  ILocalTimeProvider& _localTime;
  Preferences& _preferences;
  BuildSettings& _settings;

 public:
  Scope scope;
};

}  // namespace game::core
