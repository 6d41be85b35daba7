#include "game/currencies/valuables/valuables_assets_provider.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/enums.hpp"

namespace game::currencies {
namespace {

using boosters::BoosterType;

constexpr std::pair<Valuable, std::string_view> kCatalogue[]{
    {CurrencyType::Coin, "ui/coin-icon"},
    {CurrencyType::Vararoz, "ui/gem-icon"},
    {CurrencyType::Star, "ui/star"},
    {CurrencyType::WofToken, "ui/ticket-icon"},
    {CurrencyType::Energy, "ui/energy-icon"},
    {MetaBoosterType::Charger, "ui/fire-icon"},
    {MetaBoosterType::Stopwatch, "ui/clock-icon"},
    {BoosterType::Search, "ui/booster-01"},
    {BoosterType::Compass, "ui/booster-02"},
    {BoosterType::Magnet, "ui/booster-03"},
    {BoosterType::Magic, "ui/magic-wand"},
    {BoosterType::Lantern, "ui/lantern-icon"},
    {BoosterType::SuperCompass, "ui/booster-02"},
    {BoosterType::Ufo, "ui/ufo-icon"},
    {BoosterType::ExtraMagic, "ui/magic-wand"},
    {BoosterType::Pepper, "ui/pepper-icon"},
};

Sprite FindPicture(const Valuable& type, std::string_view what) {
  for (auto& [valuable, sprite] : kCatalogue)
    if (valuable == type) return FindSprite(sprite);
  std::string name = std::visit([](auto value) { return std::string(EnumName(value)); }, type);
  LogException(InformationException(fmt::format("Cant return {} for {}", what, name)));
  return {};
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
float ValuablesAssetsProvider::GetFlyEffectSpriteScaleFactor(const Valuable&) const { return 1; }

}  // namespace game::currencies
