#include "game/core/start/first_launch.hpp"

#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "game/data/api/seasons.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::core {

void FirstLaunch::LoadProgressOrInitNew() {
  auto& meta = _meta.GetData();
  if (!meta.IsFirstGameLaunch || _settings.IsDeveloper) {
    if (_settings.ShouldUnlockAllSeasons) UnlockAllSeasons();
    meta.IsFirstGameLaunch = true;
    _saves.RequestSave();
  }
  if (meta.FirstEnterGameTime == 0) {
    meta.FirstEnterGameTime = _clock.GetLocalTime().ToUnixSeconds();
    _saves.RequestSave();
  }
}

void FirstLaunch::UnlockAllSeasons() {
  auto unlock = [&](level::GameModeType mode, player_data::ModeProgress& progress) {
    for (auto* season : _seasons.GetSeasonConfigs(mode))
      if (season->IsContentInGame()) progress.AddSeasonIfNotExists(mode, season->GetID());
  };
  unlock(level::GameModeType::Classic, _classic.GetData());
  unlock(level::GameModeType::Premium, _premium.GetData());
}

}  // namespace game::core
