#include "game/core/states/game_state_machine.hpp"

#include "game/core/api/build_settings.hpp"
#include "game/core/states/debug_settings_state.hpp"
#include "game/core/states/desynchronized_state.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"

namespace game::core {

void GameStateMachine::Enter(TypeKey state, const std::function<void(IExitableState&)>& enter) {
  auto found = _states.find(state);
  if (found == _states.end()) throw std::logic_error(fmt::format("State {} not found", state->name));
  _future = state;
  if (_current) CallGuarded([&] { _states.at(_current)->Exit(); });
  _current = state;
  enter(*found->second);
}

void GameBootstrapper::Initialize() {
  IGameStateMachine& states = _states;
  if (_settings.WithDebugFeat) {
    _states.AddState(_container.Get<DebugSettingsState>());
    states.Enter<DebugSettingsState>();
  } else {
    SetupMainStates();
    states.Enter<IBootstrapState>();
  }
}

void GameBootstrapper::SetupMainStates() {
  // One that can't be made must not keep the player from the others.
  auto add = [this]<class... State>(Types<State...>) {
    (CallGuarded([&] { _states.AddState(_container.Get<State>()); }), ...);
  };
  add(Types<IBootstrapState, LoadProgressState, PreloaderState, ILoadLobbySceneState, ILoadGameSceneState,
            ILoadJourneySceneState, DesynchronizedState>());
}

}  // namespace game::core
