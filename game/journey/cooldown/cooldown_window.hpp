#pragma once
#include "game/game.hpp"

namespace game::journey {

/// Shortens the wait for a quest: by a video for a while, by stopwatches to its end. It goes by itself when the wait is
/// over.
struct UIWindowCooldown {
  static constexpr std::string_view kName = "UIWindowCooldown";
  struct Payload {
    std::string questId, questGiverId;
  };
};

}  // namespace game::journey
