#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::ui {

class UIBridge final : public Implements<IUIBridgeListener> {
 public:
  explicit UIBridge(Lazy<core::ICurrentGameStateProvider> states) : _states(states) {}

  const Signal<>& OnEpisodeExitEvent() const override { return _onExit; }
  const Signal<TypeKey>& OnEpisodeExitWithStateEvent() const override { return _onExitWithState; }
  void NotifyEpisodeExitEvent() {
    _onExit.Emit();
    _onExitWithState.Emit(_states->GetCurrentGameState());
  }

 private:
  Lazy<core::ICurrentGameStateProvider> _states;
  Signal<> _onExit;
  Signal<TypeKey> _onExitWithState;
};

}  // namespace game::ui
