#pragma once
#include "game/core/api/build_settings.hpp"

namespace engine {
class DataFolder;
class Preferences;
}  // namespace engine
namespace services {
class IDevice;
}

namespace game::core {

/// What "debug_settings.json" in the data folder says. It counts where it switches `WithDebugFeat` on, and on the
/// device of a developer; everywhere else all is off.
BuildSettings ReadBuildSettings(const DataFolder& data, const Preferences& preferences, const IDevice& device);

}  // namespace game::core
