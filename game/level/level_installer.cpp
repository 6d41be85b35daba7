#include "engine/texts/localization_provider.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/level/end_bonus/level_end_bonus_reward_provider.hpp"
#include "game/level/factory/game_factory.hpp"
#include "game/level/factory/warmup_cache.hpp"
#include "game/level/installers.hpp"
#include "game/level/mediator/level_finish.hpp"
#include "game/level/modes/game_events.hpp"
#include "game/level/modes/game_modes.hpp"
#include "game/level/windows/level_complete_windows.hpp"
#include "game/level/windows/level_goal_window.hpp"
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/api/mode_progress.hpp"

namespace game::level {

void GameplayInstaller::Install(Container& container) {
  player_data::BindUserData<player_data::ClassicModeProgress>(container, "ClassicModeUserData");
  player_data::BindUserData<player_data::PremiumModeProgress>(container, "PremiumModeUserData");
  container.Bind<GameplayAssetsProvider>().Interfaces();
  container.Bind<WarmupCache>().As<IWarmupCache>().Fresh();
  container.Bind<GameModesFactory>().Interfaces();
  container.Bind<GameEvents>().Self().Interfaces();
  container.Bind<GameFactory>().Interfaces();
  BindSeasonLevels(container);
  data::BindSheet<LevelEndBonusData>(container);
  container.Bind<LevelEndBonusRewardProvider>().Self();

  const EpisodeSettings episode(GameModeType::Classic, "countryside", 3);
  const auto complete = [episode, &container] {
    container.Get<ILocalizationProvider>().SetGlobalVariable("season", {{"season_countryside"}});
    return LevelCompletePayload{episode};
  };
  devtools::BindWindowSample<ClassicLevelCompleteWindow>(container, complete);
  devtools::BindWindowSample<IncentivizedLevelCompleteWindow>(container, complete);
  devtools::BindWindowSample<PremiumLevelCompleteWindow>(container, complete);
  devtools::BindWindowSample<UIWindowLevelGoal>(container, [episode] {
    return UIWindowLevelGoal::Payload{episode, {{GoalType::HiddenItems, 17}, {GoalType::Puzzles, 2}}, nullptr};
  });
}

}  // namespace game::level
