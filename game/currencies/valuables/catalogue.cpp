#include "game/currencies/api/catalogue.hpp"

namespace game::currencies {

using boosters::BoosterType;
using journey::AbilityType;

constexpr CatalogueEntry kCatalogue[]{
    {CurrencyType::Coin, "ui/coin-icon", "coinmarket_tooltip_header_coin", "coinmarket_tooltip_desc_coin", "soft"},
    {CurrencyType::Vararoz, "ui/gem-icon", "coinmarket_tooltip_vararoz", "coinmarket_tooltip_desc_vararoz", "gems"},
    {CurrencyType::Star, "ui/star", "coinmarket_tooltip_header_star", "coinmarket_tooltip_desc_star", "star"},
    {CurrencyType::WofToken, "ui/wheel-token-icon", "coinmarket_tooltip_header_wof_token",
     "coinmarket_tooltip_desc_wof_token", "woftoken"},
    {CurrencyType::Energy, "ui/energy-icon", "coinmarket_tooltip_energy", "coinmarket_tooltip_desc_energy", "energy"},
    {MetaBoosterType::Charger, "ui/fire-icon", "event_rewards_meta_charger", "", "charger"},
    {MetaBoosterType::Stopwatch, "ui/stopwatch-icon", "coinmarket_tooltip_header_timekeeper",
     "coinmarket_tooltip_desc_timekeeper", "stopwatch"},
    {BoosterType::Search, "ui/booster-01", "coinmarket_tooltip_header_hint", "coinmarket_tooltip_desc_hint", "hint"},
    {BoosterType::Compass, "ui/booster-02", "coinmarket_tooltip_header_pointer", "coinmarket_tooltip_desc_pointer",
     "pointer"},
    {BoosterType::Magnet, "ui/booster-03", "coinmarket_tooltip_header_magnet", "coinmarket_tooltip_desc_magnet",
     "magnet"},
    {BoosterType::Magic, "ui/magic-wand", "coinmarket_tooltip_header_wand", "coinmarket_tooltip_desc_wand", "wand"},
    {BoosterType::Lantern, "ui/lantern-icon", "coinmarket_tooltip_header_flashlight",
     "coinmarket_tooltip_desc_flashlight", "lantern"},
    {BoosterType::SuperCompass, "ui/super-compass-icon", "coinmarket_tooltip_header_compass",
     "coinmarket_tooltip_desc_compass", "supercompass"},
    {BoosterType::Ufo, "ui/ufo-icon", "coinmarket_tooltip_header_ufo", "coinmarket_tooltip_desc_ufo", "ufo"},
    {BoosterType::ExtraMagic, "ui/super-wand-icon", "coinmarket_tooltip_header_super_wand",
     "coinmarket_tooltip_desc_super_wand", "wand"},
    {BoosterType::Pepper, "ui/pepper-icon", "coinmarket_tooltip_header_pepper", "coinmarket_tooltip_desc_pepper",
     "pepper"},
    {AbilityType::Staff, "ui/staff-icon", "coinmarket_tooltip_header_staff", "coinmarket_tooltip_desc_staff", "staff"},
    {AbilityType::Fairy, "ui/fairy-icon", "coinmarket_tooltip_header_fairy", "coinmarket_tooltip_desc_fairy", "fairy"},
    {AbilityType::Butterfly, "ui/butterfly-icon", "coinmarket_tooltip_header_butterfly",
     "coinmarket_tooltip_desc_butterfly", "butterfly"},
    {AbilityType::Crystal, "ui/crystal-icon", "coinmarket_tooltip_header_crystal", "coinmarket_tooltip_desc_crystal",
     "crystal"},
    {AbilityType::Windhorn, "ui/windhorn-icon", "coinmarket_tooltip_header_windhorn",
     "coinmarket_tooltip_desc_windhorn", "windhorn"},
    {AbilityType::Magnet, "ui/magnet-icon", "coinmarket_tooltip_header_magnet2", "coinmarket_tooltip_desc_megnet2",
     "magnet"},
};

const CatalogueEntry* FindInCatalogue(const Valuable& type) {
  const auto* found = std::ranges::find(kCatalogue, type, &CatalogueEntry::type);
  return found == std::end(kCatalogue) ? nullptr : found;
}

}  // namespace game::currencies
