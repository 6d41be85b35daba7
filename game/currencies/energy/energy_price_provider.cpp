#include "game/currencies/energy/energy_price_provider.hpp"

namespace game::currencies {

const EnergyConfigData* EnergyPriceProvider::TryGetConfig() const {
  const auto& rows = _config.GetSheetData();
  return _status.GetModel().IsEnabled && !rows.empty() ? &rows.begin()->second : nullptr;
}

std::optional<data::RewardCurrency> EnergyPriceProvider::TryGetClassicEnterPrice(
    const data::SeasonEpisode& episode) const {
  const auto* config = TryGetConfig();
  if (!config) return {};
  for (auto& [_, level] : _levels.GetSheetData())
    if (level.LevelID == episode) return level.GetPrice();
  return config->ClassicEpisodeDefaultPrice;
}

std::optional<data::RewardCurrency> EnergyPriceProvider::TryGetDailyEnterPrice() const {
  const auto* config = TryGetConfig();
  return config ? std::optional(config->DailyEnergySpend) : std::nullopt;
}

}  // namespace game::currencies
