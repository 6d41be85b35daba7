#pragma once
#include "game/core/api/build_settings.hpp"

namespace engine {
class DataFolder;
class Preferences;
}  // namespace engine
namespace services {
class IDevice;
}

namespace game::devtools {

class Developers;

/// Where a developer's device has its mark. The id alone would be none, as everybody can read that in the settings.
constexpr std::string_view kDeveloperKey = "games.zelmor.dev_id";
std::string GetDeveloperMark(const Developers& developers, const IDevice& device);
bool IsDevelopersDevice(const Developers& developers, const Preferences& preferences, const IDevice& device);

/// All that "debug_settings.json" in the data folder switches on, if there are developer features at all.
core::BuildSettings ReadBuildSettings(const Developers& developers, const DataFolder& data,
                                      const Preferences& preferences, const IDevice& device);

}  // namespace game::devtools
