#pragma once
#include "game/game.hpp"

// Windows in which players look up how something works.
namespace game::tutorials {

struct UIWindowClassicInfo {
  static constexpr std::string_view kName = "UIWindowClassicInfo";
};
struct UIWindowJourneyInfo {
  static constexpr std::string_view kName = "UIWindowJourneyInfo";
};
struct UIWindowDailyLevelInfo {
  static constexpr std::string_view kName = "UIWindowDailyLevelInfo";
};
struct UIWindowDailyWeeklyTaskInfo {
  static constexpr std::string_view kName = "UIWindowDailyWeeklyTaskInfo";
};

/// In preferences: which of them have explained themselves on this device.
constexpr std::string_view kInformationTooltipKey = "games.zelmor.information_tooltip";

enum class InformationTooltipType { Classic, Journey, DailyLevels, Tasks };
BOOST_DESCRIBE_ENUM(InformationTooltipType, Classic, Journey, DailyLevels, Tasks)

}  // namespace game::tutorials
