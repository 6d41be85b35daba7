#pragma once
#include "engine/scene/component.hpp"
#include "game/core/api/episode_settings.hpp"

namespace game::level {

/// The episode after this one, also beyond the season's end.
EpisodeSettings EpisodeSettingsWithNextEpisode(const EpisodeSettings& episode);
/// The name of the level's music.
std::string MelodyNameString(const EpisodeSettings& episode);

/// Stands at the root of a level's template and says which level it is.
class Episode final : public Component {
 public:
  level::EpisodeSettings EpisodeSettings;

  /// Where it is played, such as "farm".
  const std::string& GetPlace() const { return _place; }
  /// Who lives here and is glad when everything is found, as pieces of the wardrobe; empty where nobody does.
  const std::vector<std::string>& GetHost() const { return _host; }

 private:
  std::string _place;
  std::vector<std::string> _host;
  BOOST_DESCRIBE_CLASS(Episode, (), (), (), (_place, _host))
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
