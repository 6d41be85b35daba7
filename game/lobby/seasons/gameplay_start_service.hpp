#pragma once
#include "engine/container/container.hpp"
#include "game/lobby/api/seasons.hpp"

namespace engine {
class TouchLock;
}
namespace game::core {
struct IGameStateMachine;
}
namespace game::level {
enum class GameModeType;
struct IGameModesFactory;
}  // namespace game::level

namespace game::lobby {

class GameplayStartService final : public Implements<IGameplayStartService> {
 public:
  GameplayStartService(core::IGameStateMachine& states, level::IGameModesFactory& modes, TouchLock& touches)
      : _states(states), _modes(modes), _touches(touches) {}

  void StartClassicEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) override;
  void StartPremiumEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) override;
  Task<> StartEventLastEpisode(std::string eventId, Token token) override;

 private:
  void Start(level::GameModeType mode, const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask);

  core::IGameStateMachine& _states;
  level::IGameModesFactory& _modes;
  TouchLock& _touches;

 public:
  Scope scope;
};

}  // namespace game::lobby
