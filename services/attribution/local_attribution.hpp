#pragma once
#include "engine/container/implements.hpp"
#include "services/ads/consent.hpp"
#include "services/attribution/attribution.hpp"
#include "services/local/world.hpp"

namespace services {

/// Writes down what it hears.
class LocalAttribution final : public engine::Implements<IAttribution> {
 public:
  LocalAttribution(LocalWorld& world, const IConsent& consent) : _world(world), _consent(consent) {}

  void Track(const AttributionEvent& event) override;
  void TrackAdRevenue(const AdRevenue& revenue) override;
  engine::Task<std::string> GetAdvertisingId() override;

 private:
  LocalWorld& _world;
  const IConsent& _consent;

 public:
  engine::Scope scope;
};

}  // namespace services
