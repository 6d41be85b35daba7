#pragma once
#include "engine/async/task.hpp"

namespace services {

struct AttributionEvent {
  std::string token;
  boost::json::object callbackParameters;
  boost::json::object partnerParameters;
};

struct AdRevenue {
  std::string source;
  double revenue = 0;
  std::string currency = "USD";
  std::string network, unit, placement;
};

/// Tells advertisers which of their campaigns brought the player.
class IAttribution {
 public:
  virtual ~IAttribution() = default;
  virtual void Track(const AttributionEvent& event) = 0;
  virtual void TrackAdRevenue(const AdRevenue& revenue) = 0;
  /// Empty when the player keeps it secret.
  virtual engine::Task<std::string> GetAdvertisingId() = 0;
};

}  // namespace services
