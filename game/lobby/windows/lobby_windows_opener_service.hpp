#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/version_control.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/player_data/api/cloud.hpp"

namespace game::lobby {

/// Opens the windows that are due. So far these are the call for an update of the game, and the choice between the
/// progress on the device and that in the cloud.
class LobbyWindowsOpenerService final : public Implements<ILobbyWindowsOpenerService> {
 public:
  LobbyWindowsOpenerService(core::IVersionControl& versions, player_data::IProgressResolver& resolver,
                            player_data::IUserAuthenticationProvider& authentication)
      : _versions(versions), _resolver(resolver), _authentication(authentication) {}

  Task<bool> TryOpenWindowsInLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload, Token token) override;

 private:
  core::IVersionControl& _versions;
  player_data::IProgressResolver& _resolver;
  player_data::IUserAuthenticationProvider& _authentication;

 public:
  Scope scope;
};

}  // namespace game::lobby
