#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"

namespace services {

struct PlayerIdentity {
  std::string userId;
  int launches = 0;
  double totalSeconds = 0;  ///< in the app, over all runs
  BOOST_DESCRIBE_CLASS(PlayerIdentity, (), (userId, launches, totalSeconds), (), ())
};

/// What the maker's help desk likes to know of a player.
struct PlayerHistory {
  engine::DateTime installed;                                       ///< UTC
  double adRevenue = 0, purchaseRevenue = 0, lastMonthRevenue = 0;  ///< US dollars
  std::string lastPurchase;                                         ///< the product; empty without any
  std::vector<std::string> rewardedAds, interstitials, banners;     ///< where the last ones were shown
  /// Of the libraries that report to the maker.
  engine::OrderedMap<std::string, std::string> versions;
};

/// Tells the publisher how the game is played.
class IPublisher {
 public:
  virtual ~IPublisher() = default;

  virtual bool IsStarted() const = 0;
  /// Arguments keep their order; values are texts, numbers, maps and records.
  virtual void Track(std::string_view event, const boost::json::object& arguments = {}) = 0;
  /// Goes along with every event from then on.
  virtual void SetGlobalData(std::string_view name, std::string_view value) = 0;
  /// The player's group in an experiment.
  virtual void SetCohort(std::string_view experiment, std::string_view cohort) = 0;
  virtual void SetSoftCurrencyBalance(int amount) = 0;
  virtual PlayerIdentity GetIdentity() const = 0;
  virtual PlayerHistory GetHistory() const = 0;
};

}  // namespace services
