#pragma once
#include "game/game.hpp"
#include "game/shop/api/paid_user_type.hpp"
#include "services/publisher/publisher.hpp"

namespace game::platform {

/// As the help desk counts them.
struct EssentialValuablesShortInfo {
  int Hint = 0, Pointer = 0, Magnet = 0, Coins = 0;
  BOOST_DESCRIBE_CLASS(EssentialValuablesShortInfo, (), (Hint, Pointer, Magnet, Coins), (), ())
};

/// What is known of a player who asks for help.
struct PlayerFacts {
  std::string deviceId, advertisingId, version;
  PlayerHistory history;
  double totalSeconds = 0;  ///< in the app
  DateTime utcNow;
  std::string experiment, cohort;
  std::string progressLink, configurationLink;
  bool hasNoAds = false;
  EssentialValuablesShortInfo valuables;
  shop::PaidUserType paidUserType = shop::PaidUserType::non_paid;
};

/// In the form that the help page takes.
boost::json::object GetFeedbackConfig(const PlayerFacts& facts);

}  // namespace game::platform
