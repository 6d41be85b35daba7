#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/state.hpp"

namespace game::core {

struct LobbySceneStatePayload;
struct LoadGameSceneStatePayload;

// The states that other subsystems enter or ask for.

/// Starts the whole game anew, after the progress was replaced.
struct IBootstrapState : IState {};
/// The lobby.
struct ILoadLobbySceneState : IPayloadedState<std::shared_ptr<const LobbySceneStatePayload>> {};
/// A level.
struct ILoadGameSceneState : IPayloadedState<std::shared_ptr<const LoadGameSceneStatePayload>> {};
/// The map of the journey.
struct ILoadJourneySceneState : IState {};

/// Leads the game from state to state. The old one's `Exit` runs first; the same state can be entered again.
struct IGameStateMachine {
  virtual ~IGameStateMachine() = default;

  template <class State>
  void Enter() {
    Enter(KeyOf<State>(), [](IExitableState& state) { dynamic_cast<State&>(state).Enter(); });
  }
  template <class State>
  void Enter(typename State::Payload payload) {
    Enter(KeyOf<State>(), [&](IExitableState& state) { dynamic_cast<State&>(state).Enter(std::move(payload)); });
  }

 protected:
  virtual void Enter(TypeKey state, const std::function<void(IExitableState&)>& enter) = 0;
};

/// Tells which state the game is in.
struct ICurrentGameStateProvider {
  virtual ~ICurrentGameStateProvider() = default;

  /// Null before the first one.
  virtual TypeKey GetCurrentGameState() const = 0;
  /// Where the game is going, or last went.
  virtual TypeKey GetFutureGameState() const = 0;

  template <class State>
  bool Is() const {
    return GetCurrentGameState() == KeyOf<State>();
  }
  bool IsJourneyState() const { return Is<ILoadJourneySceneState>(); }
  bool IsLobbyState() const { return Is<ILoadLobbySceneState>(); }
  bool IsGameplayState() const { return !IsJourneyState() && !IsLobbyState(); }
};

/// Keeps one instance of each state. Whatever goes from state to state can have one of its own.
class GameStateMachine final : public Implements<IGameStateMachine, ICurrentGameStateProvider> {
 public:
  /// The first one of its kind stays.
  template <class State>
  void AddState(State& state) {
    _states.emplace(KeyOf<State>(), &state);
  }

  TypeKey GetCurrentGameState() const override { return _current; }
  TypeKey GetFutureGameState() const override { return _future; }

 protected:
  void Enter(TypeKey state, const std::function<void(IExitableState&)>& enter) override;

 private:
  std::map<TypeKey, IExitableState*> _states;
  TypeKey _current = nullptr, _future = nullptr;
};

}  // namespace game::core
