#pragma once
#include "engine/records/json.hpp"
#include "game/game.hpp"

namespace game::data {

/// Something that the player can get. Its class says what it is; in data the first known member does.
struct IReward {
  virtual ~IReward() = default;
  /// For the log.
  virtual std::string ToString() const = 0;

  static const Kinds<IReward>& GetKinds();
};

/// Shared with the tables that they come from.
using Rewards = std::vector<std::shared_ptr<const IReward>>;

}  // namespace game::data
