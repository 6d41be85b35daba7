#pragma once
#include "engine/scene/component.hpp"
#include "game/level/api/episode_settings.hpp"

namespace game::level {

/// Stands at the root of a level's template and says which level it is.
class Episode final : public Component {
 public:
  level::EpisodeSettings EpisodeSettings;
};

/// The level that is to be built, or was built last.
struct IEpisodeSettingsProvider {
  virtual ~IEpisodeSettingsProvider() = default;
  virtual const level::EpisodeSettings& GetEpisodeSettings() const = 0;
};
/// Sets it, before anything is built.
struct IEpisodeSettingsSetter {
  virtual ~IEpisodeSettingsSetter() = default;
  virtual void SetEpisodeSettings(level::EpisodeSettings episode) = 0;
};

}  // namespace game::level
