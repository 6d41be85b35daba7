#include "game/player_data/cloud/account_deletion.hpp"

#include "engine/async/waits.hpp"
#include "game/analytics/api/account_events.hpp"

namespace game::player_data {

void AccountDeleteModalBehaviour::Execute() {
  if (!_clock.IsSynced().Get()) {
    _windows.OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::error_no_internet);
    return;
  }
  _windows.OpenInHigherLayer<UIWindowAccountDeletion>({.ContentKey = "delete_account_warning", .OnAccept = [this] {
                                                         if (scope.IsIdle()) scope.Start([this] { return Delete(); });
                                                       }});
}

Task<> AccountDeleteModalBehaviour::Delete() {
  constexpr float kPatienceSeconds = 20;
  _analytics.ReportAccountDeleteRequested(_device.GetId());
  _windows.ForceCloseAllOpenWindowsImmediately();
  _waiting.Open({.AutoCloseDelay = 2 * kPatienceSeconds});  // the game begins anew before that
  TokenSource patience;
  patience.CancelAfter(kPatienceSeconds);
  // Or the next save, or the last one, would bring the copy back.
  _forwarding.Stop();
  if (_forwarding.IsWriting()) co_await While([this] { return _forwarding.IsWriting(); }).Quiet(patience.GetToken());
  std::vector<RecordMetadata> left;
  if ((co_await _cloud.DeleteProgress().Quiet(patience.GetToken())).value_or(false)) {
    _analytics.ReportAccountDeleted(_device.GetId());
  } else {
    LogException(InformationException("Save data CAN'T be deleted"));
    left = _cloud.GetOwn();
  }
  _social.ResetAllAchievements();
  _binder.ResetProviders();
  _progress.Close();
  _preferences.DeleteAll();
  if (!left.empty()) _cloud.DeleteLater(left);
  _broker.Publish(MessageAccountDeleted());
  _states.Enter<core::IBootstrapState>();
}

}  // namespace game::player_data
