#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/platform/api/achievement_type.hpp"

// Small parts of the progress, each of one feature.
namespace game::player_data {

struct MetaUserModel {
  /// Local time in whole seconds since 1970.
  std::int64_t FirstEnterGameTime = 0;
  /// True once the first launch is over.
  bool IsFirstGameLaunch = false;

  TimeSpan GetTimeInGame(DateTime now) const;
  int GetDaysInGame(DateTime now) const { return GetTimeInGame(now).Days(); }

  BOOST_DESCRIBE_CLASS(MetaUserModel, (), (FirstEnterGameTime, IsFirstGameLaunch), (), ())
};

struct ReviewPromptUserModel {
  double LastPromptSecondsPassedInGame = 0;
  int TimesFakePopupShown = 0, TimesUserLaunchedNativePrompt = 0;
  BOOST_DESCRIBE_CLASS(ReviewPromptUserModel, (),
                       (LastPromptSecondsPassedInGame, TimesFakePopupShown, TimesUserLaunchedNativePrompt), (), ())
};

struct AchievementsUserModel {
  OrderedMap<platform::AchievementType, int> AchievementsProgress;
  BOOST_DESCRIBE_CLASS(AchievementsUserModel, (), (AchievementsProgress), (), ())
};

/// Dates by name, saved with the progress.
struct IUserDateTimeProvider {
  virtual ~IUserDateTimeProvider() = default;
  virtual std::optional<DateTime> TryGet(std::string_view name) const = 0;
  virtual void Set(std::string_view name, DateTime date) = 0;
  virtual void Remove(std::string_view name) = 0;
};

}  // namespace game::player_data
