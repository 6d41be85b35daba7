#pragma once
#include "game/currencies/api/reward_track.hpp"

namespace game::journey {

/// A list of the pass.
struct UIWindowJourneyPassRewards {
  static constexpr std::string_view kName = "UIWindowJourneyPassRewards";
  using Payload = currencies::ShownTrack;
};

/// The stages that the player has claimed.
struct UIWindowJourneyPassStageReward {
  static constexpr std::string_view kName = "UIWindowJourneyPassStageReward";
  using Payload = currencies::RevealedStages;
};

}  // namespace game::journey
