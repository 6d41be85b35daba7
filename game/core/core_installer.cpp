#include "game/core/core_installer.hpp"

#include "engine/container/message_broker.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/start/load_timer_provider.hpp"
#include "game/core/states/bootstrap_state.hpp"
#include "game/core/states/desynchronized_state.hpp"
#include "game/core/states/game_launch_behaviour.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_game_scene_state.hpp"
#include "game/core/states/load_journey_scene_state.hpp"
#include "game/core/states/load_lobby_scene_state.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"
#include "game/core/time/time_sync_status_controller.hpp"
#include "game/core/time/trusted_clock.hpp"

namespace game::core {

void BootstrapServicesInstaller::Install(Container& container) {
  container.BindInstance(std::make_unique<BuildSettings>()).Self();
  container.Bind<LoadTimerProvider>().Interfaces().Eager();
  container.Bind<GameStateMachine>().Interfaces().Self();
  container.Bind<GameBootstrapper>().Interfaces().Order(1);  // after all others

  container.Bind<BootstrapState>().Interfaces();
  container.Bind<PreloaderState>().Self();
  container.Bind<LoadProgressState>().Self();
  container.Bind<LoadLobbySceneState>().Interfaces();
  container.Bind<LoadGameSceneState>().Interfaces();
  container.Bind<LoadJourneySceneState>().Interfaces();
  container.Bind<DesynchronizedState>().Self();
  container.Bind<GameLaunchBehaviour>().Interfaces();
}

void ServerTimeInstaller::Install(Container& container) {
  container.Bind<LocalTimeProvider>().Interfaces();
  container.Bind<TrustedClock>().Interfaces();
  container.Bind<TimeSyncStatusController>().Interfaces();
  container.Bind<ServerErrorViewController>().Interfaces();
}

void MessageInstaller::Install(Container& container) { container.Bind<MessageBroker>().Self(); }

}  // namespace game::core
