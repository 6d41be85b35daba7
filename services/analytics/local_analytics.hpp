#pragma once
#include "engine/container/implements.hpp"
#include "services/analytics/analytics.hpp"
#include "services/local/world.hpp"

namespace services {

/// Writes down what it hears.
class LocalAnalytics final : public engine::Implements<IAnalytics> {
 public:
  explicit LocalAnalytics(LocalWorld& world) : _world(world) {}

  void Track(std::string_view event, const boost::json::object& parameters) override {
    _world.Record("analytics", event, parameters);
  }
  void SetUserProperty(std::string_view name, std::string_view value) override {
    _world.Record("analytics property", name, engine::Json(value));
  }

 private:
  LocalWorld& _world;
};

}  // namespace services
