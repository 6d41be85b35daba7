#pragma once
#include "game/core/api/episode_settings.hpp"

namespace game::level {

/// What the windows after a completed level are opened with.
struct LevelCompletePayload {
  level::EpisodeSettings EpisodeSettings;
  /// If not, this level may have unlocked it.
  bool IsNextSeasonWasUnlockedBeforeCompletion = false;
};

// Their names, for who opens them.

struct ClassicLevelCompleteWindow {
  static constexpr std::string_view kName = "UIWindowLevelComplete";
  using Payload = LevelCompletePayload;
};
struct IncentivizedLevelCompleteWindow {
  static constexpr std::string_view kName = "UIWindowLevelCompleteIncentivized";
  using Payload = LevelCompletePayload;
};
struct PremiumLevelCompleteWindow {
  static constexpr std::string_view kName = "UIWindowPremiumLevelComplete";
  using Payload = LevelCompletePayload;
};

}  // namespace game::level
