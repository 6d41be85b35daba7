#pragma once
#include <deque>

#include "engine/scene/world.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/counters/valuable_flights.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/loader.hpp"

namespace game::currencies {

/// Tells the player's gains one after the other, on whichever counter tells them just then. What another one counts, it
/// leaves to that one.
class ValuableDisplayController final
    : public Implements<IValuableDisplayController, core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  ValuableDisplayController(World& world, IUserDataValuableStorageAdapter& valuables, ValuableFlights& flights,
                            player_data::IUserDataContainerBinder& progress, const ui::ILoaderService& loader,
                            const core::ICurrentGameStateProvider& states)
      : _world(world),
        _valuables(valuables),
        _flights(flights),
        _progress(progress),
        _loader(loader),
        _states(states) {}

  void Initialization() override;
  std::shared_ptr<void> ForceGrantAccess() override { return _grant; }
  std::shared_ptr<void> ForceRemoveAccess() override { return _removal; }

 private:
  struct Gain {
    Valuable type;
    /// Without what was spent or held back meanwhile.
    int change;
  };

  bool IsRemoved() const { return _removal.use_count() > 1; }
  bool IsAvailable() const;
  void Add(Gain gain);
  Task<> Tell();

  World& _world;
  IUserDataValuableStorageAdapter& _valuables;
  ValuableFlights& _flights;
  player_data::IUserDataContainerBinder& _progress;
  const ui::ILoaderService& _loader;
  const core::ICurrentGameStateProvider& _states;

  /// Others have copies.
  std::shared_ptr<void> _grant = std::make_shared<char>(), _removal = std::make_shared<char>();
  /// Of each valuable one: who takes ten stars in a hurry needn't watch ten times.
  std::deque<Gain> _gains;
  Bag _subscriptions;

 public:
  /// Its only flow tells the gains.
  Scope scope;
};

}  // namespace game::currencies
