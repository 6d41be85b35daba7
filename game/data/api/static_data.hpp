#pragma once
#include "game/core/api/booster_type.hpp"
#include "game/core/api/episode_settings.hpp"
#include "game/data/api/hidden_object_config.hpp"
#include "game/data/api/sheets.hpp"

namespace game::data {

// What levels hide, one table a mode.
struct ClassicHiddenObjectConfig final : HiddenObjectConfig {
  static constexpr Sheet kSheet{"ClassicHiddenObjectConfig", "Classic"};
  BOOST_DESCRIBE_CLASS(ClassicHiddenObjectConfig, (HiddenObjectConfig), (), (), ())
};
struct PremiumHiddenObjectConfig final : HiddenObjectConfig {
  static constexpr Sheet kSheet{"PremiumHiddenObjectConfig", "[Premium]HiddenObjectConfig"};
  BOOST_DESCRIBE_CLASS(PremiumHiddenObjectConfig, (HiddenObjectConfig), (), (), ())
};
/// The season is the id of the daily level.
struct DailyHiddenObjectConfig final : HiddenObjectConfig {
  static constexpr Sheet kSheet{"DailyHiddenObjectConfig", "[Daily]HiddenObjectConfig"};
  BOOST_DESCRIBE_CLASS(DailyHiddenObjectConfig, (HiddenObjectConfig), (), (), ())
};
struct EventHiddenObjectConfig final {
  static constexpr Sheet kSheet{"EventHiddenObjectConfig", "[Events]Events"};
  std::string ImageName, ObjName, Event;
  int Episode = 0;
  BOOST_DESCRIBE_CLASS(EventHiddenObjectConfig, (), (ImageName, ObjName, Event, Episode), (), ())
};

/// Knows what is hidden in the levels of all modes.
struct IStaticDataProvider {
  virtual ~IStaticDataProvider() = default;
  /// Throws for an image that no level has.
  virtual const std::string& GetObjectNameByImageKey(std::string_view imageName) const = 0;
  virtual std::vector<std::string> GetImageNames(const level::EpisodeSettings& episode) const = 0;
};

/// How many boosters of a kind levels may hide in a day.
constexpr int DailyLimitFor(boosters::BoosterType type) {
  using enum boosters::BoosterType;
  return type == Compass || type == Magnet ? 2 : 0;
}

}  // namespace game::data
