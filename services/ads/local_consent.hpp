#pragma once
#include "engine/container/implements.hpp"
#include "services/ads/consent.hpp"
#include "services/local/world.hpp"

namespace services {

/// Asks for consent and keeps the answer to itself.
class LocalConsent final : public engine::Implements<IConsent> {
 public:
  explicit LocalConsent(LocalWorld& world) : _world(world) {}

  ConsentKind GetKind() const override { return IsAvailable() ? ConsentKind::Detailed : ConsentKind::Unknown; }
  bool IsAvailable() const override { return _world.GetSettings().ads.consent.exists; }
  bool IsOpen() const override { return _isOpen; }
  engine::Task<bool> Show() override;

 private:
  LocalWorld& _world;
  bool _isOpen = false;

 public:
  engine::Scope scope;
};

}  // namespace services
