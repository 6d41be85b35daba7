#pragma once
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::level {

template <class LevelInPlay>
class LevelMode final : public Implements<ILevelMode> {
 public:
  LevelMode(Container& container, GameModeType mode) : _container(container), _mode(mode) {}
  std::unique_ptr<ILevelInPlay> TryCreate(ILevelMediator& level) override {
    return level.GetGameModeType() == _mode ? _container.Create<LevelInPlay>(level) : nullptr;
  }

 private:
  Container& _container;
  GameModeType _mode;
};

/// Each level of this mode gets a `LevelInPlay`. The feature that owns the mode calls this.
template <class LevelInPlay>
void BindLevelMode(Container& container, GameModeType mode) {
  container.BindInstance(std::make_unique<LevelMode<LevelInPlay>>(container, mode)).Interfaces();
}

/// Confetti over the level. Nothing can be touched until it has fallen.
Task<> ThrowConfetti(World& world, TouchLock& touches, MessageBroker& broker, std::string_view placement,
                     double seconds);

}  // namespace game::level
