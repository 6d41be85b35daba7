#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace engine {
class DataFolder;
class Preferences;
}  // namespace engine
namespace services {
class IDevice;
}

namespace game::devtools {

class Developers;

/// Comes before everything else of the game, so that its decorators are there for all.
class DeveloperInstaller final : public Installer {
 public:
  DeveloperInstaller(Developers& developers, const DataFolder& data, const Preferences& preferences,
                     const IDevice& device)
      : _developers(developers), _data(data), _preferences(preferences), _device(device) {}

  void Install(Container& container) override;

 private:
  void InstallTools(Container& container) const;

  Developers& _developers;
  const DataFolder& _data;
  const Preferences& _preferences;
  const IDevice& _device;
};

}  // namespace game::devtools
