#include "game/core/api/all_services.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/installers.hpp"
#include "game/core/logging/engine_log_handler.hpp"
#include "game/core/scenes/loading_curtain_service.hpp"
#include "game/core/settings/session_counter_service.hpp"
#include "game/core/start/application_status_service.hpp"
#include "game/core/start/first_launch.hpp"
#include "game/core/start/last_start.hpp"
#include "game/core/start/load_timer_provider.hpp"
#include "game/core/states/bootstrap_state.hpp"
#include "game/core/states/debug_settings_state.hpp"
#include "game/core/states/desynchronized_state.hpp"
#include "game/core/states/game_launch_behaviour.hpp"
#include "game/core/states/game_state_machine.hpp"
#include "game/core/states/load_game_scene_state.hpp"
#include "game/core/states/load_journey_scene_state.hpp"
#include "game/core/states/load_lobby_scene_state.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"

namespace game::core {

void BootstrapServicesInstaller::Install(Container& container) {
  // A program for developers has bound its own.
  if (!container.TryGet<BuildSettings>()) container.BindInstance(std::make_unique<BuildSettings>()).Self();
  container.Bind<EngineLogHandler>().Self().Eager();  // before all others, which may log
  container.Bind<AllServices>().Self().Eager();
  container.Bind<LoadTimerProvider>().Interfaces().Eager();
  container.Bind<LastStart>().Interfaces().Eager();
  container.Bind<SessionCounterService>().Interfaces().Eager();
  container.Bind<ApplicationStatusService>().Self().Eager();
  container.Bind<LoadingCurtainService>().Interfaces();
  container.Bind<GameStateMachine>().Interfaces().Self();
  container.Bind<GameBootstrapper>().Interfaces().Order(1);  // after all others

  container.Bind<FirstLaunch>().Self();

  container.Bind<DebugSettingsState>().Self();
  container.Bind<BootstrapState>().Interfaces();
  container.Bind<PreloaderState>().Self();
  container.Bind<LoadProgressState>().Self();
  container.Bind<LoadLobbySceneState>().Interfaces();
  container.Bind<LoadGameSceneState>().Interfaces();
  container.Bind<LoadJourneySceneState>().Interfaces();
  container.Bind<DesynchronizedState>().Self();
  container.Bind<GameLaunchBehaviour>().Interfaces();
}

}  // namespace game::core
