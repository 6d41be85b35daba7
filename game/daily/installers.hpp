#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::daily {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The calendar of gifts.
struct CalendarInstaller final : Installer {
  void Install(Container& container) override;
};

/// What daily levels add to a level.
struct DailyGameplayInstaller final : Installer {
  void Install(Container& container) override;
};

/// Daily levels, and their list in the lobby.
struct DailyBundlesInstaller final : Installer {
  void Install(Container& container) override;
};

struct RewardsTimerServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// The tasks of the day and of the week.
struct TasksServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// The wheel of fortune.
struct WheelInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::daily
