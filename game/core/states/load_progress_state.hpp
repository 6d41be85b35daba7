#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"

namespace game::level {
struct IGameModesFactory;
}
namespace game::player_data {
struct ISaveTriggerProvider;
struct MetaUserModel;
template <class Model>
struct IUserDataProvider;
}  // namespace game::player_data
namespace game::shop {
struct INoAdsOffersService;
struct IPurchaseService;
}  // namespace game::shop

namespace game::core {

struct IGameLaunchBehaviour;
struct ILoadTimerProvider;

/// Gets the player's progress ready and opens the first scene.
class LoadProgressState final : public Implements<IState> {
 public:
  LoadProgressState(Container& container, player_data::IUserDataProvider<player_data::MetaUserModel>& meta,
                    player_data::ISaveTriggerProvider& saves, level::IGameModesFactory& modes,
                    Optional<shop::INoAdsOffersService> noAdsOffers, Optional<shop::IPurchaseService> purchases,
                    IGameLaunchBehaviour& launch, ILoadTimerProvider& timer)
      : _container(container),
        _meta(meta),
        _saves(saves),
        _modes(modes),
        _noAdsOffers(noAdsOffers),
        _purchases(purchases),
        _launch(launch),
        _timer(timer) {}

  void Enter() override;
  void Exit() override;

 private:
  void Run(std::string_view label, const std::function<void()>& step);
  void LoadProgressOrInitNew();

  Container& _container;
  player_data::IUserDataProvider<player_data::MetaUserModel>& _meta;
  player_data::ISaveTriggerProvider& _saves;
  level::IGameModesFactory& _modes;
  Optional<shop::INoAdsOffersService> _noAdsOffers;
  Optional<shop::IPurchaseService> _purchases;
  IGameLaunchBehaviour& _launch;
  ILoadTimerProvider& _timer;
};

}  // namespace game::core
