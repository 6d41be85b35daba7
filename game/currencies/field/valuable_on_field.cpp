#include "game/currencies/field/valuable_on_field.hpp"

#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/object.hpp"

namespace game::currencies {

COMPONENT(ValuableOnField);

std::optional<Valuable> ValuableOnField::GetValuable() const {
  if (auto type = ParseEnum<CurrencyType>(_kind)) return *type;
  if (auto type = ParseEnum<MetaBoosterType>(_kind)) return *type;
  if (auto type = ParseEnum<events::TicketsType>(_kind)) return _tickets->Resolve(*type).value_or(*type);
  return {};
}

std::optional<level::MetaItemDescription> ValuableOnField::Describe() const {
  using level::MetaItemKind;
  const auto type = GetValuable();
  const auto describe = [this](MetaItemKind kind, data::LocalizationKey title, std::string description) {
    auto* picture = GetObject().Get<SpriteRenderer>();
    return level::MetaItemDescription{kind, 1, picture ? picture->GetSprite() : Sprite(), std::move(title),
                                      std::move(description)};
  };
  if (type == Valuable(CurrencyType::Star))
    return describe(MetaItemKind::Collectible, {"colection_gameplay_charger_title"}, "colection_gameplay_charger_hint");
  const auto* ticket = type ? std::get_if<events::TicketsType>(&*type) : nullptr;
  if (const auto* row = ticket ? _tickets->TryGetTicketByType(*ticket) : nullptr)
    return describe(MetaItemKind::Ticket, {"colection_gameplay_item_title", {row->LocalizationKey}},
                    "event_ticket_tooltip");
  return {};
}

}  // namespace game::currencies
