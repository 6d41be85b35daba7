#include "game/currencies/api/valuables.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/decorators/rewards.hpp"
#include "game/devtools/pages/pages.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"

namespace game::devtools {
namespace {

/// These stand for none, or for another one.
template <class T>
bool IsKind(T) {
  return true;
}
bool IsKind(journey::AbilityType type) { return type != journey::AbilityType::None; }
bool IsKind(events::TicketsType type) { return type != events::TicketsType::CurrentActive; }

template <class T>
void AddRows(std::vector<Row>& rows, Container& container, std::string title) {
  rows.push_back({std::move(title)});
  for (auto& entry : EnumEntries<T>()) {
    const T type = T(entry.value);
    if (!IsKind(type)) continue;
    // Asked for each time: another progress may have taken the place of this one.
    const auto getStorage = [&container]() -> auto& {
      return container.Get<player_data::IUserDataProvider<player_data::ValuableStorage<T>>>().GetData();
    };
    const auto getAmount = [=] { return getStorage().HasValuable(type) ? getStorage().GetAmount(type) : 0; };
    rows.push_back(MakeRow(std::string(entry.name), getAmount, [=, &container](int amount) {
      const int change = amount - getAmount();
      if (amount < 0 || !getStorage().TryChangeAmount(type, change)) return false;
      container.Get<player_data::ISaveTriggerProvider>().RequestSave();
      if (change >= 0) container.Get<ForcedRewards>().received.Emit(currencies::CreateReward(type, change));
      return true;
    }));
  }
}

/// None, or enough to buy something.
Row MakeGemsSwitch(Container& container) {
  return {.name = "Switch Vararoz", .press = [&container] {
            using currencies::CurrencyType;
            auto& storage =
                container.Get<player_data::IUserDataProvider<player_data::ValuableStorage<CurrencyType>>>().GetData();
            const int amount = storage.GetAmount(CurrencyType::Vararoz);
            storage.TryChangeAmount(CurrencyType::Vararoz, amount > 0 ? -amount : 100);
            container.Get<player_data::ISaveTriggerProvider>().RequestSave();
            return std::string();
          }};
}

}  // namespace

void BindValuablesPage(Container& container) {
  BindPage(container, "Valuables", [&container] {
    std::vector<Row> rows;
    AddRows<currencies::CurrencyType>(rows, container, "Currencies");
    AddRows<boosters::BoosterType>(rows, container, "Boosters");
    AddRows<events::TicketsType>(rows, container, "Tickets");
    AddRows<currencies::MetaBoosterType>(rows, container, "Meta boosters");
    AddRows<journey::AbilityType>(rows, container, "Abilities");
    rows.push_back(MakeGemsSwitch(container));
    return rows;
  });
}

}  // namespace game::devtools
