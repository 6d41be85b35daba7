#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/devtools/api/debug_settings.hpp"

namespace engine {
class Preferences;
class World;
}  // namespace engine

namespace game::devtools {

class Developers;
struct Row;

/// Once after the program was started: what is chosen then counts until it ends.
class DebugSettingsViewLauncher final : public Implements<IDebugSettingsViewLauncher> {
 public:
  DebugSettingsViewLauncher(Developers& developers, core::BuildSettings& settings, Preferences& preferences,
                            World& world)
      : _developers(developers), _settings(settings), _preferences(preferences), _world(world) {}

  Task<> StartDebugSettings() override;

 private:
  std::vector<Row> GetRows();
  /// The offer stands once for each profile, where its progress begins; on a developer's own device always.
  bool CanShowUnlockAllSeasons() const;

  Developers& _developers;
  core::BuildSettings& _settings;
  Preferences& _preferences;
  World& _world;

 public:
  Scope scope;
};

}  // namespace game::devtools
