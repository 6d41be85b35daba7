/*
 * Builds the whole list of notifications in one pass from the texts, the local time and a
 * generator, and keeps nothing between calls. Shuffling the eight greeting ids and taking the
 * first five means that no greeting comes twice in a plan. The gift is added last, and left out
 * when the time until tomorrow isn't known.
 */
#include "game/platform/notifications/notification_plan.hpp"

#include "engine/texts/localization_provider.hpp"

namespace game::platform {

constexpr double kReturnHours[]{4, 22, 72, 96, 240};
// Must stay clear of the greeting ids 1 to 8, as both kinds share one plan.
constexpr int kDailyGiftId = 10;
/// The new day's gift is announced when people are up.
constexpr double kDailyGiftHour = 11;

std::vector<Notification> PlanNotifications(const ILocalizationProvider& texts, DateTime localNow,
                                            std::optional<TimeSpan> untilTomorrow, Random random) {
  std::vector<Notification> plan;
  const auto add = [&](int id, const std::string& name, DateTime time) {
    plan.push_back({.id = id,
                    .title = texts.GetLocalizationTextByKey("push_title_" + name),
                    .body = texts.GetLocalizationTextByKey("push_desc_" + name),
                    .time = time,
                    .smallIcon = "icon_small",
                    .largeIcon = "icon_large"});
  };
  std::vector<int> greetings{1, 2, 3, 4, 5, 6, 7, 8};
  random.Shuffle(greetings);
  for (std::size_t i = 0; i < std::size(kReturnHours); ++i)
    add(greetings[i], std::to_string(greetings[i]), localNow.AddHours(kReturnHours[i]));
  // Leaving at 21:00 with three hours until tomorrow gives midnight plus 11, so 11:00 the next
  // day.
  if (untilTomorrow) add(kDailyGiftId, "daily_reward_available", (localNow + *untilTomorrow).AddHours(kDailyGiftHour));
  return plan;
}

}  // namespace game::platform
