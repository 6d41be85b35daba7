#include "game/currencies/valuables/valuables_assets_provider.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/enums.hpp"
#include "game/ui/api/text_sprite.hpp"

namespace game::currencies {
namespace {

using boosters::BoosterType;
using events::TicketsType;
using journey::AbilityType;

constexpr std::pair<Valuable, std::string_view> kCatalogue[]{
    {CurrencyType::Coin, "ui/coin-icon"},
    {CurrencyType::Vararoz, "ui/gem-icon"},
    {CurrencyType::Star, "ui/star"},
    {CurrencyType::WofToken, "ui/wheel-token-icon"},
    {CurrencyType::Energy, "ui/energy-icon"},
    {MetaBoosterType::Charger, "ui/fire-icon"},
    {MetaBoosterType::Stopwatch, "ui/clock-icon"},
    {BoosterType::Search, "ui/booster-01"},
    {BoosterType::Compass, "ui/booster-02"},
    {BoosterType::Magnet, "ui/booster-03"},
    {BoosterType::Magic, "ui/magic-wand"},
    {BoosterType::Lantern, "ui/lantern-icon"},
    {BoosterType::SuperCompass, "ui/super-compass-icon"},
    {BoosterType::Ufo, "ui/ufo-icon"},
    {BoosterType::ExtraMagic, "ui/super-wand-icon"},
    {BoosterType::Pepper, "ui/pepper-icon"},
    {AbilityType::Staff, "ui/staff-icon"},
    {AbilityType::Fairy, "ui/fairy-icon"},
    {AbilityType::Butterfly, "ui/butterfly-icon"},
    {AbilityType::Crystal, "ui/crystal-icon"},
    {AbilityType::Windhorn, "ui/windhorn-icon"},
    {AbilityType::Magnet, "ui/magnet-icon"},
    {TicketsType::Snowball, "ui/ticket-snowball-icon"},
    {TicketsType::Valentine, "ui/ticket-heart-icon"},
    {TicketsType::Horseshoe, "ui/ticket-horseshoe-icon"},
    {TicketsType::EasterEgg, "ui/ticket-easteregg-icon"},
    {TicketsType::ChefsHat, "ui/ticket-chefshat-icon"},
    {TicketsType::FirstPrize, "ui/ticket-firstprize-icon"},
    {TicketsType::ConstructionHat, "ui/ticket-constructionhat-icon"},
    {TicketsType::Candy, "ui/ticket-candy-icon"},
    {TicketsType::Bat, "ui/ticket-bat-icon"},
    {TicketsType::Ticket9, "ui/ticket-icon"},
    {TicketsType::Ticket10, "ui/ticket-icon"},
    {TicketsType::CurrentActive, "ui/ticket-icon"},
};

/// Empty where there is none.
std::string_view FindName(const Valuable& type, std::string_view what) {
  const auto* found = std::ranges::find(kCatalogue, type, &std::pair<Valuable, std::string_view>::first);
  if (found != std::end(kCatalogue)) return found->second;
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
float ValuablesAssetsProvider::GetFlyEffectSpriteScaleFactor(const Valuable&) const { return 1; }

std::string ValuablesAssetsProvider::GetTextSprite(const data::IReward& reward) const {
  return ui::TextSprite(FindName(GetRewardValuableType(reward), "text sprite"));
}

std::string ValuablesAssetsProvider::GetAdTextSprite() const { return ui::TextSprite("ui/ad-icon"); }

}  // namespace game::currencies
