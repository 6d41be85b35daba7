#include "game/devtools/start/read_build_settings.hpp"

#include "engine/async/errors.hpp"
#include "engine/files/preferences.hpp"
#include "engine/net/crypto.hpp"
#include "game/devtools/developers.hpp"
#include "services/device/device.hpp"

namespace game::devtools {

std::string GetDeveloperMark(const Developers& developers, const IDevice& device) {
  std::string secret;
  for (auto& password : developers.passwords) secret += password.hash;
  return ToHex(HmacSha256(secret, device.GetId()));
}

bool IsDevelopersDevice(const Developers& developers, const Preferences& preferences, const IDevice& device) {
  return !device.GetId().empty() && preferences.GetText(kDeveloperKey) == GetDeveloperMark(developers, device);
}

core::BuildSettings ReadBuildSettings(const Developers& developers, const DataFolder& data,
                                      const Preferences& preferences, const IDevice& device) {
  core::BuildSettings settings;
  // Developers need not wait in the journey, unless they want to.
  settings.QuestsWithoutCooldown = settings.FindAllOfKind = true;
  CallGuarded([&] {
    if (const auto text = data.Read("debug_settings.json")) ReadJson(settings, *text);
  });
  if (developers.HasLogin()) {
    settings.IsDeveloper = IsDevelopersDevice(developers, preferences, device);
    settings.IsDebugRunningOnProduction = settings.WithDebugFeat = settings.IsDeveloper;
  }
  return settings.WithDebugFeat ? settings : core::BuildSettings();
}

}  // namespace game::devtools
