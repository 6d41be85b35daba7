#pragma once
#include "engine/container/implements.hpp"
#include "services/attribution/attribution.hpp"
#include "services/local/world.hpp"

namespace services {

/// Writes down what it hears.
class LocalAttribution final : public engine::Implements<IAttribution> {
 public:
  explicit LocalAttribution(LocalWorld& world) : _world(world) {}

  void Track(const AttributionEvent& event) override;
  void TrackAdRevenue(const AdRevenue& revenue) override;
  engine::Task<std::string> GetAdvertisingId() override;

 private:
  LocalWorld& _world;

 public:
  engine::Scope scope;
};

}  // namespace services
