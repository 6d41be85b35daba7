#pragma once
#include "engine/async/task.hpp"
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::ads {
struct IAdAtStart;
}
namespace game::level {
struct IGameModesFactory;
}
namespace game::shop {
struct IPurchaseService;
}

namespace game::core {

class FirstLaunch;
struct IGameLaunchBehaviour;
struct ILoadTimerProvider;

/// Gets the player's progress ready and opens the first scene.
class LoadProgressState final : public Implements<IState> {
 public:
  LoadProgressState(Container& container, FirstLaunch& firstLaunch, level::IGameModesFactory& modes,
                    shop::IPurchaseService& purchases, ads::IAdAtStart& ad, IGameLaunchBehaviour& launch,
                    ILoadTimerProvider& timer)
      : _container(container),
        _firstLaunch(firstLaunch),
        _modes(modes),
        _purchases(purchases),
        _ad(ad),
        _launch(launch),
        _timer(timer) {}

  void Enter() override;
  void Exit() override;

 private:
  void Run(std::string_view label, const std::function<void()>& step);
  Task<> OpenGame();

  Container& _container;
  FirstLaunch& _firstLaunch;
  level::IGameModesFactory& _modes;
  shop::IPurchaseService& _purchases;
  ads::IAdAtStart& _ad;
  IGameLaunchBehaviour& _launch;
  ILoadTimerProvider& _timer;

 public:
  Scope scope;
};

}  // namespace game::core
