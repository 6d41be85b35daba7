#pragma once
#include <map>

#include "engine/container/message_broker.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::currencies {

class ValuableFlights final : public Implements<IValuableFlights> {
 public:
  ValuableFlights(World& world, Screen& screen, MessageBroker& broker, IUserDataValuableStorageAdapter& valuables,
                  const IValuablesAssetsProvider& pictures)
      : _world(world), _screen(screen), _broker(broker), _valuables(valuables), _pictures(pictures) {}

  std::shared_ptr<void> HoldBack(const Valuable& type, int amount) override;
  const Property<int>& GetHeldBack(const Valuable& type) override { return _heldBack->amounts[type]; }
  void Fly(const Valuable& type, int amount, const Object& from) override;

  /// What isn't held back any more, and how much of it; below 0 for what is from now on.
  const Signal<Valuable, int>& Arrived() const { return _heldBack->arrived; }
  /// What the player has, without what is held back.
  int CountArrived(const Valuable& type);

 private:
  struct HeldBack {
    std::map<Valuable, Property<int>> amounts;
    Signal<Valuable, int> arrived;
  };

  Task<> Fly(Ref<Object> flight, Ref<Object> goal, std::shared_ptr<void> heldBack);

  World& _world;
  Screen& _screen;
  MessageBroker& _broker;
  IUserDataValuableStorageAdapter& _valuables;
  const IValuablesAssetsProvider& _pictures;
  /// Outlives this for those who still keep some.
  std::shared_ptr<HeldBack> _heldBack = std::make_shared<HeldBack>();

 public:
  Scope scope;
};

}  // namespace game::currencies
