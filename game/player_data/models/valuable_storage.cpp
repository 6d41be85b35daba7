#include "game/player_data/api/valuable_storage.hpp"

#include "engine/log/logger.hpp"

namespace game::player_data {

template <class T>
const Property<int>& ValuableStorage<T>::GetReactiveProperty(T type) {
  const auto [entry, isNew] = _amounts.try_emplace(type);
  if (isNew)
    Log(LogLevel::Warning,
        fmt::format("Valuable {} {} does not exist. AddNewValuable method has called.", TypeName<T>(), EnumName(type)));
  return entry->second;
}

template <class T>
bool ValuableStorage<T>::TryChangeAmount(T type, int amount) {
  auto& count = _amounts[type];
  const auto sum = std::int64_t(count.Get()) + amount;
  if (sum < 0) return false;
  count.Set(int(std::min<std::int64_t>(sum, std::numeric_limits<int>::max())));
  _changed.Emit(type, count.Get(), amount);
  return true;
}

template class ValuableStorage<currencies::CurrencyType>;
template class ValuableStorage<currencies::MetaBoosterType>;
template class ValuableStorage<events::TicketsType>;
template class ValuableStorage<boosters::BoosterType>;
template class ValuableStorage<journey::AbilityType>;

}  // namespace game::player_data
