#pragma once
#include "game/core/api/episode_settings.hpp"
#include "game/level/hud/level_goals.hpp"

namespace game::daily {
struct TaskUserModel;
}

namespace game::level {

/// Shows what a level asks for, and the task that led the player there, if one did. It goes by itself.
struct UIWindowLevelGoal {
  static constexpr std::string_view kName = "UIWindowLevelGoal";
  struct Payload {
    level::EpisodeSettings EpisodeSettings;
    level::Goals Goals;
    std::shared_ptr<daily::TaskUserModel> TaskUserModel;
  };
};

}  // namespace game::level
