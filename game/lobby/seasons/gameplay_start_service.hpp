#pragma once
#include "engine/container/container.hpp"
#include "game/lobby/api/seasons.hpp"

namespace engine {
class TouchLock;
}
namespace game::core {
struct IGameStateMachine;
}
namespace game::data {
struct ISeasonConfigsProvider;
}
namespace game::level {
enum class GameModeType;
struct IGameModesFactory;
}  // namespace game::level
namespace game::ui {
struct IWindowsService;
}

namespace game::lobby {

class GameplayStartService final : public Implements<IGameplayStartService> {
 public:
  GameplayStartService(core::IGameStateMachine& states, level::IGameModesFactory& modes, TouchLock& touches,
                       ISeasonPurchaseService& purchases, data::ISeasonConfigsProvider& seasons,
                       ui::IWindowsService& windows)
      : _states(states),
        _modes(modes),
        _touches(touches),
        _purchases(purchases),
        _seasons(seasons),
        _windows(windows) {}

  void StartClassicEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) override;
  void StartPremiumEpisode(std::string seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) override;

 private:
  /// False if the season isn't open.
  bool Start(level::GameModeType mode, const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask);

  core::IGameStateMachine& _states;
  level::IGameModesFactory& _modes;
  TouchLock& _touches;
  ISeasonPurchaseService& _purchases;
  data::ISeasonConfigsProvider& _seasons;
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::lobby
