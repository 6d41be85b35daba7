#pragma once
#include "engine/container/parameters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::currencies {

/// Finds the saved record that a valuable belongs to, and grants the rewards that are an amount of one.
class UserDataValuableStorageAdapter final
    : public Implements<IUserDataValuableStorageAdapter, IRewardReceiveStrategy> {
 public:
  template <class T>
  using Storage = player_data::IUserDataProvider<player_data::ValuableStorage<T>>;

  UserDataValuableStorageAdapter(Storage<CurrencyType>& currencies, Storage<MetaBoosterType>& metaBoosters,
                                 Storage<events::TicketsType>& tickets, Storage<boosters::BoosterType>& boosters,
                                 Storage<journey::AbilityType>& abilities, Lazy<events::IEventTicketsProvider> events)
      : _storages(currencies, metaBoosters, tickets, boosters, abilities), _events(events) {}

  const Property<int>& GetReactiveProperty(const Valuable& type) override;
  bool TryChangeAmount(const Valuable& type, int amount) override;
  SpawnedValuablesContainer& GetSpawnedValuablesContainer(const Valuable& type) override;
  const Signal<Valuable, int, int>& OnValuableChanged() override;

  bool CanReceive(const data::IReward& reward) const override;
  void Receive(const data::IReward& reward) override;

 private:
  /// Calls `f(storage, type)` with the storage that holds the valuable.
  template <class F>
  decltype(auto) Visit(const Valuable& valuable, F f);
  /// The tickets of whichever event runs are those of that event. None if none does.
  std::optional<Valuable> Resolve(const Valuable& type) const;
  /// Those that came while none ran have waited for the next one.
  void HandOverTickets();
  std::tuple<Storage<CurrencyType>&, Storage<MetaBoosterType>&, Storage<events::TicketsType>&,
             Storage<boosters::BoosterType>&, Storage<journey::AbilityType>&>
      _storages;
  Lazy<events::IEventTicketsProvider> _events;
  Signal<Valuable, int, int> _changed;
  /// The storages, once somebody listens: the progress can't be read from the beginning.
  std::vector<Subscription> _following;
};

}  // namespace game::currencies
