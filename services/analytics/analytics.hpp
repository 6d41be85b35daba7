#pragma once

namespace services {

struct AnalyticsIdentity {
  std::string userId;
  int launches = 0;
  double totalSeconds = 0;  ///< in the app, over all runs
  BOOST_DESCRIBE_CLASS(AnalyticsIdentity, (), (userId, launches, totalSeconds), (), ())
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

  /// Marks of the loading time. Paused time doesn't count; `TrackLoading` names the step that has just ended.
  virtual void StartLoading() = 0;
  virtual void TrackLoading(std::string_view step) = 0;
  virtual void PauseLoading() = 0;
  virtual void StopLoading() = 0;
};

}  // namespace services
