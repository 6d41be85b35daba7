#pragma once
#include "engine/records/fields.hpp"

namespace services {

/// Counts what players do.
class IAnalytics {
 public:
  virtual ~IAnalytics() = default;
  /// Parameters keep their order.
  virtual void Track(std::string_view event, const boost::json::object& parameters = {}) = 0;
  /// Throws when the service refuses the property.
  virtual void SetUserProperty(std::string_view name, std::string_view value) = 0;
};

}  // namespace services
