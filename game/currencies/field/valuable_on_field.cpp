#include "game/currencies/field/valuable_on_field.hpp"

namespace game::currencies {

COMPONENT(ValuableOnField);

std::optional<Valuable> ValuableOnField::GetValuable() const {
  if (auto type = ParseEnum<CurrencyType>(_kind)) return *type;
  if (auto type = ParseEnum<MetaBoosterType>(_kind)) return *type;
  if (auto type = ParseEnum<events::TicketsType>(_kind)) return *type;
  return {};
}

}  // namespace game::currencies
