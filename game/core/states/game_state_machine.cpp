#include "game/core/states/game_state_machine.hpp"

#include "game/core/states/desynchronized_state.hpp"
#include "game/core/states/load_progress_state.hpp"
#include "game/core/states/preloader_state.hpp"

namespace game::core {

void GameStateMachine::Enter(TypeKey state, const std::function<void(IExitableState&)>& enter) {
  auto found = _states.find(state);
  if (found == _states.end()) throw std::logic_error(fmt::format("State {} not found", state->name));
  _future = state;
  if (_current) _states.at(_current)->Exit();
  _current = state;
  enter(*found->second);
}

void GameBootstrapper::Initialize() {
  auto add = [this]<class... State>(Types<State...>) { (_states.AddState(_container.Get<State>()), ...); };
  add(Types<IBootstrapState, LoadProgressState, PreloaderState, ILoadLobbySceneState, ILoadGameSceneState,
            ILoadJourneySceneState, DesynchronizedState>());
  static_cast<IGameStateMachine&>(_states).Enter<IBootstrapState>();
}

}  // namespace game::core
