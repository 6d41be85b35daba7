#include "game/player_data/cloud/progress_resolver.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"

namespace game::player_data {
namespace {

const Logger kLogger("CloudSave");

/// A new player's where the copy says nothing readable.
template <class Model>
Model GetRecord(const RemoteProgress& remote, const std::string& uniqKey) {
  const auto found = remote.progress.Containers.find(uniqKey);
  if (found == remote.progress.Containers.end()) return {};
  try {
    return FromJson<Model>(found->second);
  } catch (const std::exception& error) {
    kLogger.Error("{0} in the remote progress is unreadable: {1}", uniqKey, error.what());
    return {};
  }
}

ClassicModeProgress GetClassic(const RemoteProgress& remote) {
  return GetRecord<ClassicModeProgress>(remote, "ClassicModeUserData");
}

/// Empty when both are equally far in all classic seasons.
std::string FindDifference(const ClassicModeProgress& local, const ClassicModeProgress& remote) {
  if (local.SeasonsProgress.Seasons.size() != remote.SeasonsProgress.Seasons.size()) return "Different seasons count";
  for (auto& season : local.SeasonsProgress.Seasons)
    if (remote.RecentEpisodeInSeason(season.GetSeasonID()) != season.GetRecentEpisodeNumber())
      return "Season " + season.GetSeasonID() + " is missing or has different episode number";
  return {};
}

}  // namespace

Task<> ProgressResolver::RunResolutionAsync(bool onlyDeviceCheck, std::function<void()> onProgressOverridden) {
  if (!_authentication.GetModel().IsAuthenticated.Get()) {
    // An old player's copy may come to light with the sign-in.
    if (!std::exchange(_waitsForSignIn, true))
      scope.Start([=, this] { return RunWhenSignedIn(onlyDeviceCheck, onProgressOverridden); });
    co_return;
  }
  const auto remote = co_await _cloud.GetProgressAsync();
  if (!_choice.expired()) co_return;
  if (remote && IsResolveProgressRequired(*remote, onlyDeviceCheck)) {
    // Whoever has left the lobby before the account answered is asked when they are back.
    if (onlyDeviceCheck && !_current.IsLobbyState()) co_return;
    Ask(*remote, onProgressOverridden);
  } else {
    if (remote) Accept(*remote);
    _forwarding.Run();
    _saves.RequestSave();  // the player has gone on while the account was asked
  }
}

Task<> ProgressResolver::RunWhenSignedIn(bool onlyDeviceCheck, std::function<void()> onProgressOverridden) {
  co_await Until(_authentication.GetModel().IsAuthenticated);
  _waitsForSignIn = false;
  co_await RunResolutionAsync(onlyDeviceCheck, onProgressOverridden);
}

bool ProgressResolver::IsResolveProgressRequired(const RemoteProgress& remote, bool onlyDeviceCheck) const {
  const bool isAccepted = _cloud.IsAccepted(remote.metadata);
  if (!isAccepted && remote.metadata.DeviceID != _device.GetId()) {
    kLogger.Information("Remote progress is not from the same device. Need to resolve.");
    return true;
  }
  // Otherwise the game was installed anew since this device wrote the copy.
  if (isAccepted && onlyDeviceCheck) return false;
  const std::string difference = FindDifference(_classic.GetData(), GetClassic(remote));
  kLogger.Information(difference.empty()
                          ? "Local progress is equal to remote progress. No need to resolve."
                          : "Local progress is not equal to remote progress. Need to resolve. " + difference);
  return !difference.empty();
}

void ProgressResolver::Ask(RemoteProgress remote, std::function<void()> onProgressOverridden) {
  _forwarding.Stop();
  auto choice = std::make_shared<CloudProgressChoice>();
  choice->Local = ProgressViewModel::From(_classic.GetData(), _time.GetSeconds());
  choice->Remote = ProgressViewModel::From(GetClassic(remote), remote.metadata.InGameSeconds);
  choice->Keep = [this, remote, onProgressOverridden](DataSource source) {
    source == DataSource::Local ? KeepLocal(remote) : KeepRemote(remote);
    if (onProgressOverridden) onProgressOverridden();
  };
  _choice = choice;
  scope.Start([this, choice = std::move(choice)]() mutable -> Task<> {
    co_await _windows.Show<UIWindowCloudProgress>(std::move(choice));
  });
}

void ProgressResolver::Accept(const RemoteProgress& remote) {
  _locations.GetData().KeepFrom(GetRecord<LocationsRewardModel>(remote, "LocationRewardUserData"));
  _purchases.GetData().KeepFrom(GetRecord<PurchasesProgress>(remote, "PurchaseUserData"));
  // Both reach the disk together: at the next start, the copy may be another one.
  _progress.OnDataChange();
  _cloud.Accept(remote.metadata);
}

void ProgressResolver::KeepLocal(const RemoteProgress& remote) {
  Accept(remote);
  _forwarding.Run();
  _saves.RequestSave();
}

void ProgressResolver::KeepRemote(const RemoteProgress& remote) {
  _windows.ForceCloseAllOpenWindowsImmediately();  // the game begins anew
  _binder.OverrideProviders(remote.progress);
  _cloud.Accept(remote.metadata);
  _progress.OnDataChange();
  _progress.Close();
  _states.Enter<core::IBootstrapState>();
}

Task<ProgressStatus> ProgressResolver::IsRemoteProgressExist() {
  if (!_device.IsOnline()) {
    kLogger.Information("No internet connection. Can't get remote progress");
    co_return ProgressStatus::Failed;
  }
  if (!_authentication.GetModel().IsAuthenticated.Get()) co_return ProgressStatus::Unauthorized;
  const auto remote = co_await _cloud.GetProgressAsync();
  if (!remote) co_return ProgressStatus::Unauthorized;
  co_return IsResolveProgressRequired(*remote, false) ? ProgressStatus::Outdated : ProgressStatus::UpToDate;
}

}  // namespace game::player_data
