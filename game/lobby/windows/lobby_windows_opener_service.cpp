#include "game/lobby/windows/lobby_windows_opener_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/lobby/news/news.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::lobby {

Task<bool> LobbyWindowsOpenerService::TryOpenWindowsInLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload,
                                                            Token) {
  // Who has just won a daily level sees what it brings.
  const auto* daily = dynamic_cast<const core::DailyScreenPayload*>(payload.get());
  if (daily && daily->IsCompletedLevel) co_return false;
  if (co_await _versions.Fetch() == core::VersionFetchStatus::Accepted) co_return false;
  const auto undisturbed = _quiet.KeepAway();
  _notices.SetIsEnabled(true);
  co_await WaitForWindows();
  if (!co_await TryAnnounceEvent()) co_await _news.TryOpenNewsWindow();
  co_await WaitForWindows();
  co_await _subscriptions.TryReceiveSubscriptionRewardsAndOpenWindow();
  co_await ResolveProgress();
  co_return true;
}

Task<bool> LobbyWindowsOpenerService::TryAnnounceEvent() {
  const auto lesson = _tutorials ? _tutorials->CheckAvailabilityAndClearOnDisabled() : std::nullopt;
  if (lesson && *lesson != tutorials::FeatureType::Events) co_return false;
  co_return co_await _events.TryOpenEventLaunchWindow();
}

Task<> LobbyWindowsOpenerService::ResolveProgress() {
  if (_authentication.GetModel().IsResolved.Get()) co_return;
  // The account may take its time, and what comes next in the lobby doesn't wait for it.
  constexpr double kPatienceSeconds = 5;
  TokenSource patience;
  patience.CancelAfter(kPatienceSeconds);
  try {
    _resolving = _resolver.RunResolutionAsync(true);
    co_await _resolving.Quiet(patience.GetToken());
  } catch (const std::exception&) {
    LogException(std::current_exception(), "Error while resolving remote progress");
  }
}

Task<> LobbyWindowsOpenerService::WaitForWindows() {
  if (!_windows.AllClosedAndNotOpening()) co_await Until([this] { return _windows.AllClosedAndNotOpening(); });
}

}  // namespace game::lobby
