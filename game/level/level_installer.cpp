#include "game/level/level_installer.hpp"

#include "game/level/factory/game_factory.hpp"
#include "game/level/factory/warmup_cache.hpp"
#include "game/level/mediator/level_finish.hpp"
#include "game/level/modes/game_events.hpp"
#include "game/level/modes/game_modes.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::level {

void GamePersistantComponentsInstaller::Install(Container& container) {
  container.Bind<GameEvents>().Self().Interfaces();
}

void GameplayInstaller::Install(Container& container) {
  player_data::BindUserData<player_data::ClassicModeProgress>(container, "ClassicModeUserData");
  player_data::BindUserData<player_data::PremiumModeProgress>(container, "PremiumModeUserData");
  container.Bind<GameplayAssetsProvider>().Interfaces();
  container.Bind<WarmupCache>().As<IWarmupCache>().Fresh();
  container.Bind<GameModesFactory>().Interfaces();
  container.Bind<GameFactory>().Interfaces();
  container.Bind<LevelFinishBehaviorFactory>().Interfaces();
}

}  // namespace game::level
