#include "game/core/states/load_lobby_scene_state.hpp"

#include "engine/async/waits.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/load_timer.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/platform/api/social.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::core {

void LoadLobbySceneState::Enter(Payload payload) {
  scope.Start([this, payload]() -> Task<> {
    try {
      co_await Open(payload);
    } catch (const std::exception&) {
      LogException(std::current_exception(), "Lobby");
      _errors.OpenGeneralErrorWindow([this, payload] { _states.Enter<ILoadLobbySceneState>(payload); });
    }
  });
}

void LoadLobbySceneState::Exit() {
  scope.Cancel();
  _notifications.SetIsEnabled(false);
  _assets.ReleaseAll();
  _messages.Publish(LobbyExitMessage());
  Log(LogLevel::Debug, "[LobbyState Exit");
}

Task<> LoadLobbySceneState::Open(Payload payload) {
  struct Guard {
    ~Guard() { levels.DestroyCurtain(); }
    level::IGameFactory& levels;
  };
  {
    Guard guard{_levels};
    if (payload->WithCurtain) _levels.CreateCurtain();
    _features.TryUnlockAllFeaturesFromLobby();
    // Who gives up doesn't keep the player out.
    co_await _assets.PreloadAssets(payload).Quiet();
    _timer.TrackLoadTime("LobbyAssetsLoader.PreloadAssets");
    _messages.Publish(MessagePlacement(placements::kLobbyEntered));
    co_await _world.Load("Lobby");
    _timer.TrackLoadTime("LobbySceneLoaded");
    if (auto* navigation = Find<lobby::INavigationService>()) navigation->NavigateTo(payload);
    _timer.TrackLoadTime("NavigationService.NavigateTo");
    if (auto* push = Find<platform::IPushNotificationPermissionRequester>()) push->Initialize();
    co_await NoteCancellation(Frames(2), "Enter lobby frame delay was canceled. Loader disabled");
  }
  _timer.StopLoadingTimer();
  co_await NoteCancellation(OpenWhatIsDue(payload), "Enter lobby async was canceled");
}

// Whatever fails here, the lobby is open and can be used.
Task<> LoadLobbySceneState::OpenWhatIsDue(Payload payload) {
  co_await Try(AnimateSeasons(dynamic_cast<const ClassicScreenPayload*>(payload.get())));
  co_await Try(_windows.TryOpenWindowsInLobby(payload));
  if (auto* tutorials = Find<tutorials::IFeatureUnlockTutorialLauncher>())
    co_await Try(tutorials->TryShowTutorialFeatureUnlock(payload));
}

Task<> LoadLobbySceneState::NoteCancellation(Task<> flow, std::string text) {
  try {
    co_await flow;
  } catch (const Cancelled&) {
    LogException(InformationException(text));
    throw;
  }
}

Task<> LoadLobbySceneState::AnimateSeasons(const ClassicScreenPayload* payload) {
  auto* seasons = Find<lobby::IClassicSeasonPreviewLobbyAnimationService>();
  if (!seasons || !payload || payload->LockedNextEpisodesSeasonID.empty()) co_return;
  const auto &locked = payload->LockedNextEpisodesSeasonID, &unlocked = payload->JustUnlockedSeasonID;
  if (!unlocked.empty()) {
    Log(LogLevel::Debug, "[Lobby entered with unlocked season: " + unlocked);
    co_await seasons->PlayLockThenUnlockAnimation(locked, unlocked);
  } else {
    Log(LogLevel::Debug, "[Lobby entered with locked next episodes in season: " + locked);
    co_await seasons->ScrollToView(locked, false);
    co_await seasons->PlayLockAnimation(locked);
  }
}

}  // namespace game::core
