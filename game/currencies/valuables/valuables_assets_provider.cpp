#include "game/currencies/valuables/valuables_assets_provider.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/enums.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/ui/api/text_sprite.hpp"

namespace game::currencies {
namespace {

/// Empty where there is none.
std::string_view FindName(const Valuable& type, std::string_view what) {
  if (const auto* entry = FindInCatalogue(type)) return entry->picture;
  std::string name = std::visit([](auto value) { return std::string(EnumName(value)); }, type);
  LogException(InformationException(fmt::format("Cant return {} for {}", what, name)));
  return {};
}

Sprite FindPicture(const Valuable& type, std::string_view what) {
  const std::string_view name = FindName(type, what);
  return name.empty() ? Sprite() : FindSprite(name);
}

}  // namespace

Sprite ValuablesAssetsProvider::GetAmountSprite(const Valuable& type) const {
  return FindPicture(type, "amount sprite");
}

Sprite ValuablesAssetsProvider::GetFieldViewSprite(const Valuable& type) const {
  return FindPicture(type, "view sprite");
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
  return ui::TextSprite(FindName(GetRewardValuableType(reward), "text sprite"));
}

std::string ValuablesAssetsProvider::GetAdTextSprite() const { return ui::TextSprite("ui/ad-icon"); }

}  // namespace game::currencies
