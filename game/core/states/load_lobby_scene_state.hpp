#pragma once
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/lobby_payload.hpp"

namespace game::assets {
struct ILobbyAssetsLoader;
}
namespace game::level {
struct IGameFactory;
}
namespace game::lobby {
struct ILobbyWindowsOpenerService;
}
namespace game::tutorials {
struct IFeatureUnlockProvider;
}
namespace game::ui {
struct IErrorWindowOpenerService;
struct INotificationPanelService;
}  // namespace game::ui

namespace game::core {

struct ILoadTimerProvider;

/// Opens the lobby, and in it what the player comes for. If that fails, the player can try again.
class LoadLobbySceneState final : public Implements<ILoadLobbySceneState> {
 public:
  LoadLobbySceneState(World& world, MessageBroker& messages, IGameStateMachine& states, level::IGameFactory& levels,
                      assets::ILobbyAssetsLoader& assets, tutorials::IFeatureUnlockProvider& features,
                      lobby::ILobbyWindowsOpenerService& windows, ui::INotificationPanelService& notifications,
                      ui::IErrorWindowOpenerService& errors, ILoadTimerProvider& timer)
      : _world(world),
        _messages(messages),
        _states(states),
        _levels(levels),
        _assets(assets),
        _features(features),
        _windows(windows),
        _notifications(notifications),
        _errors(errors),
        _timer(timer) {}

  void Enter(Payload payload) override;
  void Exit() override;

 private:
  Task<> Open(Payload payload);
  Task<> OpenWhatIsDue(Payload payload);
  Task<> AnimateSeasons(const ClassicScreenPayload* payload);
  Task<> NoteCancellation(Task<> flow, std::string text);
  template <class T>
  Task<> Try(Task<T> step) {
    try {
      co_await step;
    } catch (const std::exception&) {
      LogException(std::current_exception(), "Lobby");
    }
  }
  /// Of the open scene, or yet to be built; null if there is none.
  template <class S>
  S* Find() {
    return _world.GetContainer().TryGet<S>();
  }

  World& _world;
  MessageBroker& _messages;
  IGameStateMachine& _states;
  level::IGameFactory& _levels;
  assets::ILobbyAssetsLoader& _assets;
  tutorials::IFeatureUnlockProvider& _features;
  lobby::ILobbyWindowsOpenerService& _windows;
  ui::INotificationPanelService& _notifications;
  ui::IErrorWindowOpenerService& _errors;
  ILoadTimerProvider& _timer;

 public:
  Scope scope;
};

}  // namespace game::core
