#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"

#include "game/currencies/rewards/reward_extensions.hpp"

namespace game::currencies {

constexpr auto kOfAnyEvent = events::TicketsType::CurrentActive;

template <class F>
decltype(auto) UserDataValuableStorageAdapter::Visit(const Valuable& valuable, F f) {
  if (std::holds_alternative<events::TicketsType>(valuable)) HandOverTickets();
  return std::visit(
      [&]<class T>(T type) -> decltype(auto) { return f(std::get<Storage<T>&>(_storages).GetData(), type); },
      Resolve(valuable).value_or(valuable));
}

std::optional<Valuable> UserDataValuableStorageAdapter::Resolve(const Valuable& type) const {
  return type == Valuable(kOfAnyEvent) ? _events->Resolve(kOfAnyEvent) : std::optional(type);
}

void UserDataValuableStorageAdapter::HandOverTickets() {
  auto& tickets = std::get<Storage<events::TicketsType>&>(_storages).GetData();
  const int waiting = tickets.HasValuable(kOfAnyEvent) ? tickets.GetAmount(kOfAnyEvent) : 0;
  const auto type = waiting ? _events->Resolve(kOfAnyEvent) : std::nullopt;
  if (!type) return;
  tickets.TryChangeAmount(kOfAnyEvent, -waiting);
  tickets.TryChangeAmount(*type, waiting);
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

const Signal<Valuable, int, int>& UserDataValuableStorageAdapter::OnValuableChanged() {
  const auto follow = [this](auto& storage) {
    return player_data::Follow(storage, [this](auto& stock) {
      return stock.OnValuableChanged().Subscribe(
          [this](auto type, int amount, int change) { _changed.Emit(type, amount, change); });
    });
  };
  if (_following.empty())
    std::apply([&](auto&... storages) { (_following.push_back(follow(storages)), ...); }, _storages);
  return _changed;
}

bool UserDataValuableStorageAdapter::CanReceive(const data::IReward& reward) const {
  return TryGetRewardValuableType(reward).has_value();
}

void UserDataValuableStorageAdapter::Receive(const data::IReward& reward) {
  TryChangeAmount(GetRewardValuableType(reward), dynamic_cast<const data::AReward&>(reward).Value);
}

}  // namespace game::currencies
