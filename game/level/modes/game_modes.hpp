#pragma once
#include "engine/container/container.hpp"
#include "game/level/api/game_mode.hpp"

namespace game::level {

/// Makes the rules of the four modes.
class GameModesFactory final : public Implements<IGameModesFactory> {
 public:
  explicit GameModesFactory(Container& container) : _container(container) {}
  std::unique_ptr<GameMode> CreateGameModeFor(GameModeType mode) override;

 private:
  Container& _container;
};

}  // namespace game::level
