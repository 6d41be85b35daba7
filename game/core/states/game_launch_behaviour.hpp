#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/game_launch.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::assets {
struct IGameAssetsLoader;
struct ILobbyAssetsLoader;
}  // namespace game::assets
namespace game::player_data {
struct IProgressResolver;
}
namespace game::tutorials {
struct ITutorialController;
}

namespace game::core {

class GameLaunchBehaviour final : public Implements<IGameLaunchBehaviour> {
 public:
  GameLaunchBehaviour(IGameStateMachine& states, tutorials::ITutorialController& tutorials,
                      assets::IGameAssetsLoader& levelAssets, assets::ILobbyAssetsLoader& lobbyAssets,
                      player_data::IProgressResolver& progressResolver)
      : _states(states),
        _tutorials(tutorials),
        _levelAssets(levelAssets),
        _lobbyAssets(lobbyAssets),
        _progressResolver(progressResolver) {}

  void ExecuteStateEnter() override;
  Task<> PreloadAssets() override;

 private:
  IGameStateMachine& _states;
  tutorials::ITutorialController& _tutorials;
  assets::IGameAssetsLoader& _levelAssets;
  assets::ILobbyAssetsLoader& _lobbyAssets;
  player_data::IProgressResolver& _progressResolver;

 public:
  Scope scope;
};

}  // namespace game::core
