#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "game/game.hpp"

namespace game::shop {

/// The free present that comes again some time after it was claimed.
struct FreePresentRelativelyUserModel {
  Property<DateTime> ClaimDate;
  Property<float> CooldownSeconds;
  std::vector<std::string> ClaimLog;
  bool IsRewardReceived = false;

  BOOST_DESCRIBE_CLASS(FreePresentRelativelyUserModel, (), (ClaimDate, CooldownSeconds, ClaimLog, IsRewardReceived), (),
                       ())
};

}  // namespace game::shop
