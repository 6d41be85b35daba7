#pragma once
#include "game/game.hpp"

namespace game::analytics {

/// Reports what becomes of the player's account, and of a device that developers use.
struct IAccountEventsTracker {
  virtual ~IAccountEventsTracker() = default;
  virtual void ReportAccountDeleted(std::string_view userId) = 0;
  virtual void ReportAccountDeleteRequested(std::string_view userId) = 0;
  /// This device has become a developer's, or a player's again.
  virtual void ReportDevLogin() = 0;
  virtual void ReportDevLogout() = 0;
};

}  // namespace game::analytics
