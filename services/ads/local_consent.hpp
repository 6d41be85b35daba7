#pragma once
#include "engine/container/implements.hpp"
#include "services/ads/consent.hpp"
#include "services/local/world.hpp"

namespace services {

/// Asks for consent and remembers the answer.
class LocalConsent final : public engine::Implements<IConsent> {
 public:
  explicit LocalConsent(LocalWorld& world) : _world(world), _answer(world.Load<std::optional<bool>>("consent")) {}

  ConsentKind GetKind() const override { return IsAvailable() ? ConsentKind::Detailed : ConsentKind::Unknown; }
  bool IsAvailable() const override { return _world.GetSettings().ads.consent.exists; }
  bool IsOpen() const override { return _isOpen; }
  engine::Task<bool> Show() override;
  const engine::Property<std::optional<bool>>& GetAnswer() const override { return _answer; }

 private:
  LocalWorld& _world;
  engine::Property<std::optional<bool>> _answer;
  bool _isOpen = false;

 public:
  engine::Scope scope;
};

}  // namespace services
