#pragma once
#include "engine/async/task.hpp"
#include "game/core/api/version_control.hpp"

namespace game::core {

/// Sends the player to the store for a newer version.
struct UIWindowVersionControl {
  static constexpr std::string_view kName = "UIWindowVersionControl";
  struct Payload {
    /// Then the window stays.
    bool IsForceUpdate = false;
    /// The player's answer.
    std::shared_ptr<Completion<VersionFetchStatus>> Status;
  };
};

}  // namespace game::core
