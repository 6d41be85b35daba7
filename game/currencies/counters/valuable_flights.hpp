#pragma once
#include <map>

#include "engine/container/message_broker.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::currencies {

class ValuableCounter;

class ValuableFlights final : public Implements<IValuableFlights> {
 public:
  ValuableFlights(World& world, Screen& screen, MessageBroker& broker, const IValuablesAssetsProvider& pictures)
      : _world(world), _screen(screen), _broker(broker), _pictures(pictures) {}

  std::shared_ptr<void> HoldBack(const Valuable& type, int amount) override;
  void Fly(const Valuable& type, int amount, const Object& from) override;

  const Property<int>& GetHeldBack(const Valuable& type) { return (*_heldBack)[type]; }

 private:
  ValuableCounter* FindCounter(const Valuable& type) const;
  Task<> Fly(Ref<Object> flight, Ref<ValuableCounter> counter, std::shared_ptr<void> heldBack);

  World& _world;
  Screen& _screen;
  MessageBroker& _broker;
  const IValuablesAssetsProvider& _pictures;
  /// Outlives this for those who still keep some.
  std::shared_ptr<std::map<Valuable, Property<int>>> _heldBack = std::make_shared<std::map<Valuable, Property<int>>>();

 public:
  Scope scope;
};

}  // namespace game::currencies
