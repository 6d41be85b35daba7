#include "game/core/settings/read_build_settings.hpp"

#include "engine/async/errors.hpp"
#include "engine/files/preferences.hpp"
#include "services/device/device.hpp"

namespace game::core {

BuildSettings ReadBuildSettings(const DataFolder& data, const Preferences& preferences, const IDevice& device) {
  BuildSettings settings;
  CallGuarded([&] {
    if (const auto text = data.Read("debug_settings.json")) ReadJson(settings, *text);
  });
  settings.IsDeveloper = preferences.GetText("games.zelmor.dev_id") == device.GetId();
  settings.IsDebugRunningOnProduction = settings.IsDeveloper && !settings.WithDebugFeat;
  settings.WithDebugFeat |= settings.IsDeveloper;
  return settings.WithDebugFeat ? settings : BuildSettings();
}

}  // namespace game::core
