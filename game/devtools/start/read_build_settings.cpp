#include "game/devtools/start/read_build_settings.hpp"

#include "engine/async/errors.hpp"
#include "engine/files/preferences.hpp"
#include "game/devtools/developers.hpp"
#include "services/device/device.hpp"

namespace game::devtools {

bool IsDevelopersDevice(const Preferences& preferences, const IDevice& device) {
  const std::string id = device.GetId();
  return !id.empty() && preferences.GetText(kDeveloperKey) == id;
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
    settings.IsDeveloper = IsDevelopersDevice(preferences, device);
    settings.IsDebugRunningOnProduction = settings.WithDebugFeat = settings.IsDeveloper;
  }
  return settings.WithDebugFeat ? settings : core::BuildSettings();
}

}  // namespace game::devtools
