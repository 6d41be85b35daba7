#include "game/core/start/support_initializer.hpp"

#include "engine/log/logger.hpp"
#include "game/data/api/remote_models.hpp"
#include "services/support/support.hpp"

namespace game::core {

// As the game is registered with the help desk.
constexpr auto kAppId = "lost-and-clover", kDomain = "help.lost-and-clover.example";

void SupportInitializer::Initialize() {
  if (_setting.GetModel().IsEnabled)
    _support.SetUp(kAppId, kDomain);
  else
    Logger("PreloaderState").Debug("Helpshift is disabled. Skipping helpshift initialization");
}

}  // namespace game::core
