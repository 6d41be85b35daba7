#include "game/devtools/login/devs_identifiers_provider.hpp"

#include "engine/async/background.hpp"
#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"
#include "engine/net/crypto.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/start/read_build_settings.hpp"
#include "services/device/device.hpp"

namespace game::devtools {
namespace {

/// Empty if it is nobody's. All are tried, so that the time doesn't tell whose it might be.
std::string FindAlias(const std::vector<Password>& passwords, std::string_view typed) {
  std::string alias;
  for (auto& password : passwords) {
    const std::string hash = HashPassword(typed, FromBase64(password.salt).value());
    if (AreSameBytes(hash, FromBase64(password.hash).value()) && alias.empty()) alias = password.alias;
  }
  return alias;
}

}  // namespace

void DevsIdentifiersProvider::Initialization() {
  _hasAccess = !_remote.GetModel().ForceDisable;
  if (!_hasAccess) TrySetDevModeEnable(false);
}

bool DevsIdentifiersProvider::IsDeveloper() const { return IsDevelopersDevice(_preferences, _device); }

bool DevsIdentifiersProvider::TrySetDevModeEnable(bool isEnabled) {
  if (IsDeveloper() == isEnabled) return false;
  _preferences.SetText(kDeveloperKey, isEnabled ? _device.GetId() : "");
  const std::string note = fmt::format("Developer mode {}. Restart the game", isEnabled ? "enabled" : "disabled");
  _device.ShowMessage(note);
  Log(LogLevel::Information, "[DEV] " + note);
  return true;
}

Task<bool> DevsIdentifiersProvider::PasswordIsValid(std::string password) {
  std::string alias;
  co_await InBackground([&] { alias = FindAlias(_developers.passwords, password); });
  if (alias.empty()) co_return false;
  if (TrySetDevModeEnable(!IsDeveloper())) _switched.Emit(IsDeveloper(), alias);
  co_return true;
}

}  // namespace game::devtools
