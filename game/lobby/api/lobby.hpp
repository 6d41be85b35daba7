#pragma once
#include "engine/async/task.hpp"
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/game.hpp"

namespace game::core {
struct LobbySceneStatePayload;
}

namespace game::lobby {

/// Shows the screen that the payload asks for. Lives in the lobby's scene.
struct INavigationService {
  virtual ~INavigationService() = default;
  virtual void NavigateTo(std::shared_ptr<const core::LobbySceneStatePayload> payload) = 0;
  /// The last one, which may say more to the screen that it leads to. Null before the first.
  virtual std::shared_ptr<const core::LobbySceneStatePayload> GetPayload() const { return nullptr; }
};

/// Opens the windows that are due when the player comes to the lobby.
struct ILobbyWindowsOpenerService {
  virtual ~ILobbyWindowsOpenerService() = default;
  /// False if there can't be any now.
  virtual Task<bool> TryOpenWindowsInLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload,
                                           Token token = {}) = 0;
};

/// Moves the panels of the classic seasons. Lives in the lobby's scene.
struct IClassicSeasonPreviewLobbyAnimationService {
  virtual ~IClassicSeasonPreviewLobbyAnimationService() = default;
  virtual Task<> ScrollToView(std::string seasonId, bool instant, Token token = {}) = 0;
  virtual Task<> PlayLockAnimation(std::string seasonId, Token token = {}) = 0;
  virtual Task<> PlayLockThenUnlockAnimation(std::string lockedSeasonId, std::string unlockedSeasonId,
                                             Token token = {}) = 0;
};

struct CameraSettings {
  float OrthographicSize = 13;
  BOOST_DESCRIBE_CLASS(CameraSettings, (), (OrthographicSize), (), ())
};
struct ModeSettings {
  lobby::CameraSettings CameraSettings;
  BOOST_DESCRIBE_CLASS(ModeSettings, (), (CameraSettings), (), ())
};
struct DefaultModeSettings {
  /// The number of the last level whose camera was set up.
  int LastEpisode = 0;
  /// By season.
  OrderedMap<std::string, lobby::ModeSettings> ModeSettings;
  BOOST_DESCRIBE_CLASS(DefaultModeSettings, (), (LastEpisode, ModeSettings), (), ())
};

/// How the player left the cameras. Changed in place, saved with the progress.
struct IModeSettingsProvider {
  virtual ~IModeSettingsProvider() = default;
  virtual DefaultModeSettings& GetDefaultSettings() = 0;
  virtual ModeSettings& GetJourneySettings() = 0;
};

}  // namespace game::lobby
