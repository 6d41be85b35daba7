#pragma once
#include "game/game.hpp"

// The windows of what begins anew each day.
namespace game::daily {

/// The calendar of gifts.
struct UIWindowDailyReward {
  static constexpr std::string_view kName = "UIWindowDailyReward";
};

/// The tasks of the day and of the week.
struct UIWindowDailyWeeklyTasks {
  static constexpr std::string_view kName = "UIWindowDailyWeeklyTasks";
};

/// The wheel of fortune.
struct WindowPickerWheel {
  static constexpr std::string_view kName = "WindowPickerWheel";
};

}  // namespace game::daily
