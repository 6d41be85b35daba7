#pragma once
#include "engine/container/parameters.hpp"
#include "engine/scene/world.hpp"
#include "game/ads/api/ads.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/level_payload.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/ui/api/notifications.hpp"

namespace engine {
class TouchLock;
}

namespace game::core {

/// Builds a level and starts it. A level that can't be built leads to the lobby.
class LoadGameSceneState final : public Implements<ILoadGameSceneState> {
 public:
  LoadGameSceneState(World& world, TouchLock& touches, IGameStateMachine& states, ICurrentGameStateProvider& current,
                     level::IGameFactory& levels, level::IEpisodeSettingsSetter& settings,
                     level::IEpisodeAssetsWarmUpService& warmUp, assets::IGameAssetsLoader& assets,
                     Optional<ads::IIntersInGameLoopAllowService> interstitials,
                     ui::INotificationPanelService& notifications, ILoadTimerProvider& timer)
      : _world(world),
        _touches(touches),
        _states(states),
        _current(current),
        _levels(levels),
        _settings(settings),
        _warmUp(warmUp),
        _assets(assets),
        _interstitials(interstitials),
        _notifications(notifications),
        _timer(timer) {}

  void Enter(std::shared_ptr<const LoadGameSceneStatePayload> payload) override;
  void Exit() override;

 private:
  Task<> EnterLevel(std::shared_ptr<const LoadGameSceneStatePayload> payload);
  Task<> StartLevel(const LoadGameSceneStatePayload& payload, bool isNewScene);
  Task<Ref<level::Episode>> CreateEpisode(const LoadGameSceneStatePayload& payload);
  void AllowInterstitials(bool areAllowed);

  World& _world;
  TouchLock& _touches;
  IGameStateMachine& _states;
  ICurrentGameStateProvider& _current;
  level::IGameFactory& _levels;
  level::IEpisodeSettingsSetter& _settings;
  level::IEpisodeAssetsWarmUpService& _warmUp;
  assets::IGameAssetsLoader& _assets;
  Optional<ads::IIntersInGameLoopAllowService> _interstitials;
  ui::INotificationPanelService& _notifications;
  ILoadTimerProvider& _timer;

 public:
  Scope scope;
};

}  // namespace game::core
