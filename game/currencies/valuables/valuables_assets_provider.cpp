#include "game/currencies/valuables/valuables_assets_provider.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/enums.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/ui/api/text_sprite.hpp"

namespace game::currencies {

std::string_view ValuablesAssetsProvider::FindName(const Valuable& type, std::string_view what,
                                                   TicketImage image) const {
  if (const auto* tickets = std::get_if<events::TicketsType>(&type)) {
    const auto* row = _tickets.TryGetTicketByType(*tickets);
    return row ? std::string_view(row->*image) : "";
  }
  if (const auto* entry = FindInCatalogue(type)) return entry->picture;
  std::string name = std::visit([](auto value) { return std::string(EnumName(value)); }, type);
  LogException(InformationException(fmt::format("Cant return {} for {}", what, name)));
  return {};
}

Sprite ValuablesAssetsProvider::FindPicture(const Valuable& type, std::string_view what, TicketImage image) const {
  const std::string_view name = FindName(type, what, image);
  return name.empty() ? Sprite() : FindSprite(name);
}

Sprite ValuablesAssetsProvider::GetAmountSprite(const Valuable& type) const {
  return FindPicture(type, "amount sprite");
}

Sprite ValuablesAssetsProvider::GetFieldViewSprite(const Valuable& type) const {
  return FindPicture(type, "view sprite", &events::EventTicketsSheetData::TypeImageName);
}

Sprite ValuablesAssetsProvider::GetFlyEffectSprite(const Valuable& type) const {
  return FindPicture(type, "fly effect sprite");
}

// All of them are drawn equally large.
float ValuablesAssetsProvider::GetFlyEffectSpriteScaleFactor(const Valuable& type) const {
  FindName(type, "fly effect sprite scale factor");
  return 1;
}

std::string ValuablesAssetsProvider::GetTextSprite(const data::IReward& reward) const {
  const std::string_view name = FindName(GetRewardValuableType(reward), "text sprite");
  return name.empty() ? "" : ui::TextSprite(name);
}

std::string ValuablesAssetsProvider::GetAdTextSprite() const { return ui::TextSprite("ui/ad-icon"); }

}  // namespace game::currencies
