#pragma once
#include "engine/input/touch_lock.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/daily/levels/daily_bundles.hpp"
#include "game/level/api/messages.hpp"

namespace game::daily {

struct MessageDailyEpisodeStarted final : Implements<level::IMessageEpisodeStarted> {
  explicit MessageDailyEpisodeStarted(level::EpisodeSettings episode) : EpisodeSettings(std::move(episode)) {}
  const level::EpisodeSettings& GetEpisodeSettings() const override { return EpisodeSettings; }

  level::EpisodeSettings EpisodeSettings;
};

/// Enters the level that comes next.
class DailyGameLauncher final {
 public:
  DailyGameLauncher(const DailyBundles& bundles, core::IGameStateMachine& states, TouchLock& touches,
                    MessageBroker& broker)
      : _bundles(bundles), _states(states), _touches(touches), _broker(broker) {}

  void TryPlayDailyLevel();

 private:
  const DailyBundles& _bundles;
  core::IGameStateMachine& _states;
  TouchLock& _touches;
  MessageBroker& _broker;
};

}  // namespace game::daily
