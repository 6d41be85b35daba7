#pragma once
#include "game/core/api/episode_settings.hpp"

namespace game::daily {
struct TaskUserModel;
}
namespace game::events {
struct IEventLevelConfigSheetData;
}

namespace game::core {

/// How a level is entered.
struct LoadGameSceneStatePayload {
  virtual ~LoadGameSceneStatePayload() = default;

  level::EpisodeSettings EpisodeSettings;
  bool WithCurtain = false;
  std::function<void()> OnLevelStarted;
  /// Only for levels of live events.
  const events::IEventLevelConfigSheetData* EventLevelConfigSheetData = nullptr;
  /// The task that led to the level.
  std::shared_ptr<daily::TaskUserModel> FromTask;
};

/// How a daily level is entered.
struct LoadGameSceneStatePayloadDailyLevel final : LoadGameSceneStatePayload {
  int ItemsCount = 0;
};

}  // namespace game::core
