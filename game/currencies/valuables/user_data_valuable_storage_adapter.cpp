#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"

namespace game::currencies {

template <class F>
decltype(auto) UserDataValuableStorageAdapter::Visit(const Valuable& valuable, F f) {
  return std::visit(
      [&]<class T>(T type) -> decltype(auto) { return f(std::get<Storage<T>&>(_storages).GetData(), type); },
      Resolve(valuable).value_or(valuable));
}

std::optional<Valuable> UserDataValuableStorageAdapter::Resolve(const Valuable& type) const {
  constexpr auto kAny = events::TicketsType::CurrentActive;
  return type == Valuable(kAny) ? _events->Resolve(kAny) : std::optional(type);
}

const Property<int>& UserDataValuableStorageAdapter::GetReactiveProperty(const Valuable& type) {
  return Visit(type, [](auto& storage, auto valuable) -> auto& { return storage.GetReactiveProperty(valuable); });
}

bool UserDataValuableStorageAdapter::TryChangeAmount(const Valuable& type, int amount) {
  return Visit(type, [&](auto& storage, auto valuable) { return storage.TryChangeAmount(valuable, amount); });
}

SpawnedValuablesContainer& UserDataValuableStorageAdapter::GetSpawnedValuablesContainer(const Valuable& type) {
  return Visit(type, [](auto& storage, auto) -> auto& { return storage.GetSpawnedValuablesOnAllSeasons(); });
}

bool UserDataValuableStorageAdapter::CanReceive(const data::IReward& reward) const {
  const auto type = TryGetRewardValuableType(reward);
  return type && Resolve(*type);
}

void UserDataValuableStorageAdapter::Receive(const data::IReward& reward) {
  TryChangeAmount(GetRewardValuableType(reward), dynamic_cast<const data::AReward&>(reward).Value);
}

}  // namespace game::currencies
