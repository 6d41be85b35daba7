#include "game/daily/levels/daily_level_launcher.hpp"

#include "game/core/api/level_payload.hpp"

namespace game::daily {

void DailyGameLauncher::TryPlayDailyLevel() {
  const auto* level = _bundles.GetPlayableLevel();
  if (!level) return;
  auto payload = std::make_shared<core::LoadGameSceneStatePayloadDailyLevel>();
  payload->EpisodeSettings = {level::GameModeType::Daily, level->ID, level->LaunchIndex + 1};
  payload->WithCurtain = true;
  payload->ItemsCount = level->ItemsCount;
  _touches.Lock("DailyGameLauncher");  // the level unlocks them when it has started, or could not
  try {
    _states.Enter<core::ILoadGameSceneState>(payload);
  } catch (const std::exception&) {
    _touches.Unlock();
    throw;
  }
  _broker.Publish(MessageDailyEpisodeStarted(payload->EpisodeSettings));
}

}  // namespace game::daily
