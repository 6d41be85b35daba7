#include "game/lobby/windows/lobby_windows_opener_service.hpp"

#include "engine/log/logger.hpp"

namespace game::lobby {

Task<bool> LobbyWindowsOpenerService::TryOpenWindowsInLobby(std::shared_ptr<const core::LobbySceneStatePayload>,
                                                            Token) {
  if (co_await _versions.Fetch() == core::VersionFetchStatus::Accepted) co_return false;
  if (_authentication.GetModel().IsResolved.Get()) co_return true;
  try {
    co_await _resolver.RunResolutionAsync(true);
  } catch (const std::exception&) {
    LogException(std::current_exception(), "Error while resolving remote progress");
  }
  co_return true;
}

}  // namespace game::lobby
