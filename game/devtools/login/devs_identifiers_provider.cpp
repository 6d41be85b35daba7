#include "game/devtools/login/devs_identifiers_provider.hpp"

#include "engine/async/background.hpp"
#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"
#include "engine/net/crypto.hpp"
#include "game/analytics/api/account_events.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/start/read_build_settings.hpp"
#include "services/device/device.hpp"

namespace game::devtools {
namespace {

/// All are tried, so that the time doesn't tell whose it might be.
bool IsValid(const std::vector<Password>& passwords, std::string_view typed) {
  bool isValid = false;
  for (auto& password : passwords) {
    const std::string hash = HashPassword(typed, FromBase64(password.salt).value());
    if (AreSameBytes(hash, FromBase64(password.hash).value())) isValid = true;
  }
  return isValid;
}

}  // namespace

void DevsIdentifiersProvider::Initialization() {
  _hasAccess = !_remote.GetModel().ForceDisable;
  if (!_hasAccess) TrySetDevModeEnable(false);
}

bool DevsIdentifiersProvider::IsDeveloper() const { return IsDevelopersDevice(_developers, _preferences, _device); }

bool DevsIdentifiersProvider::TrySetDevModeEnable(bool isEnabled) {
  if (IsDeveloper() == isEnabled) return false;
  _preferences.SetText(kDeveloperKey, isEnabled ? GetDeveloperMark(_developers, _device) : "");
  const std::string note = fmt::format("Developer mode {}. Restart the game", isEnabled ? "enabled" : "disabled");
  _device.ShowMessage(note);
  Log(LogLevel::Information, "[DEV] " + note);
  return true;
}

Task<bool> DevsIdentifiersProvider::PasswordIsValid(std::string password) {
  bool isValid = false;
  co_await InBackground([&] { isValid = IsValid(_developers.passwords, password); });
  if (isValid && TrySetDevModeEnable(!IsDeveloper()))
    IsDeveloper() ? _tracker.ReportDevLogin() : _tracker.ReportDevLogout();
  co_return isValid;
}

}  // namespace game::devtools
