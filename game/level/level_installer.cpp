#include "game/level/level_installer.hpp"

#include "game/data/api/bind_sheet.hpp"
#include "game/level/end_bonus/level_end_bonus_reward_provider.hpp"
#include "game/level/factory/game_factory.hpp"
#include "game/level/factory/warmup_cache.hpp"
#include "game/level/hud/gameplay_interrupts.hpp"
#include "game/level/mediator/level_finish.hpp"
#include "game/level/modes/game_events.hpp"
#include "game/level/modes/game_modes.hpp"

namespace game::level {

void GamePersistantComponentsInstaller::Install(Container& container) {
  container.Bind<GameEvents>().Self().Interfaces();
}

void GameplayInstaller::Install(Container& container) {
  container.Bind<GameplayAssetsProvider>().Interfaces();
  container.Bind<WarmupCache>().As<IWarmupCache>().Fresh();
  container.Bind<GameModesFactory>().Interfaces();
  container.Bind<GameFactory>().Interfaces();
  container.Bind<LevelFinishBehaviorFactory>().Interfaces();
  container.Bind<GameplayInterruptEvents>().Interfaces();
  data::BindSheet<LevelEndBonusData>(container);
  container.Bind<LevelEndBonusRewardProvider>().Interfaces();
}

}  // namespace game::level
