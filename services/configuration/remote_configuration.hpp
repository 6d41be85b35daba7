#pragma once
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"

namespace services {

enum class FetchStatus { Success, Failure, Throttled, Pending };
BOOST_DESCRIBE_ENUM(FetchStatus, Success, Failure, Throttled, Pending)

/// Values by key that the maker can change after the release. Activated values last between runs.
class IRemoteConfiguration {
 public:
  virtual ~IRemoteConfiguration() = default;

  /// Values for keys that the service doesn't have.
  virtual void SetDefaults(const boost::json::object& values) = 0;
  /// Asks the service when the last answer is older than the minimum age; ends in any case. See `GetLastStatus`.
  virtual engine::Task<void> Fetch(double minimumAgeSeconds) = 0;
  virtual FetchStatus GetLastStatus() const = 0;
  virtual engine::DateTime GetLastFetchTime() const = 0;
  /// The day on which the player began, where they were. It belongs to their account, so that a new device goes on
  /// where the last one was.
  virtual engine::DateTime GetFirstStart() const = 0;
  /// Puts the fetched values in force; false when they were in force already.
  virtual engine::Task<bool> Activate() = 0;

  /// Empty when the key is missing.
  virtual std::string GetText(std::string_view key) const = 0;
  virtual std::optional<double> GetNumber(std::string_view key) const = 0;
};

}  // namespace services
