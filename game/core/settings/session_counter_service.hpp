#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"

namespace engine {
class Application;
class Preferences;
}  // namespace engine

namespace game::core {

/// Counts in the preferences, once for each start of the program.
class SessionCounterService final : public Implements<ISessionCountProvider> {
 public:
  SessionCounterService(Preferences& preferences, Application& application);
  int GetSessionCount() const override;
  /// For whoever asks before there is a service, which is what counts this start.
  static int GetSessionCountStatic();

 private:
  Preferences& _preferences;
};

}  // namespace game::core
