#pragma once
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"

namespace services {

struct AnalyticsIdentity {
  std::string userId;
  int launches = 0;
  double totalSeconds = 0;  ///< in the app, over all runs
  BOOST_DESCRIBE_CLASS(AnalyticsIdentity, (), (userId, launches, totalSeconds), (), ())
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

/// Counts what players do.
class IAnalytics {
 public:
  virtual ~IAnalytics() = default;

  virtual bool IsStarted() const = 0;
  /// Parameters keep their order; values are texts, numbers, maps and records.
  virtual void Track(std::string_view event, const boost::json::object& parameters = {}) = 0;
  /// Throws when the service refuses the property.
  virtual void SetUserProperty(std::string_view name, std::string_view value) = 0;
  virtual AnalyticsIdentity GetIdentity() const = 0;
  virtual PlayerHistory GetHistory() const = 0;

  /// Marks of the loading time. Paused time doesn't count; `TrackLoading` names the step that has just ended.
  virtual void StartLoading() = 0;
  virtual void TrackLoading(std::string_view step) = 0;
  virtual void PauseLoading() = 0;
  virtual void StopLoading() = 0;
};

}  // namespace services
