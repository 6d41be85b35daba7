#pragma once
#include "engine/container/parameters.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/lobby/api/seasons.hpp"

namespace engine {
class TouchLock;
class World;
}  // namespace engine

namespace game::lobby {

class SeasonList;

/// Shows on the list of seasons what a level has changed. Touches wait for it; seasons that the list doesn't have are
/// passed over.
class ClassicSeasonPreviewLobbyAnimationService final : public Implements<IClassicSeasonPreviewLobbyAnimationService> {
 public:
  ClassicSeasonPreviewLobbyAnimationService(World& world, TouchLock& touches, ISeasonPreviewState& states,
                                            const data::IRemoteModelProvider<CompletedSeasonAccessRemoteModel>& rule)
      : _world(world), _touches(touches), _states(states), _rule(rule) {}

  Task<> ScrollToView(std::string seasonId, bool instant, Token token) override;
  Task<> PlayLockAnimation(std::string seasonId, Token token) override;
  Task<> PlayLockThenUnlockAnimation(std::string lockedSeasonId, std::string unlockedSeasonId, Token token) override;

 private:
  World& _world;
  TouchLock& _touches;
  ISeasonPreviewState& _states;
  const data::IRemoteModelProvider<CompletedSeasonAccessRemoteModel>& _rule;

 public:
  Scope scope;
};

}  // namespace game::lobby
