#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/energy/energy_tables.hpp"

namespace game::currencies {

class EnergyPriceProvider final : public Implements<IEnergyPriceProvider> {
 public:
  EnergyPriceProvider(const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& status,
                      const data::ISheetDataProvider<EnergyConfigData>& config,
                      const data::ISheetDataProvider<EnergyClassicData>& levels)
      : _status(status), _config(config), _levels(levels) {}

  std::optional<data::RewardCurrency> TryGetClassicEnterPrice(const data::SeasonEpisode& episode) const override;
  std::optional<data::RewardCurrency> TryGetNextClassicEnterPrice(const data::SeasonEpisode& episode) const override {
    return TryGetClassicEnterPrice({episode.SeasonID, episode.Episode + 1});
  }
  std::optional<data::RewardCurrency> TryGetDailyEnterPrice() const override;

 private:
  /// Null while energy is switched off.
  const EnergyConfigData* TryGetConfig() const;

  const data::IRemoteModelProvider<EnergyFeatureStatusRemoteModel>& _status;
  const data::ISheetDataProvider<EnergyConfigData>& _config;
  const data::ISheetDataProvider<EnergyClassicData>& _levels;
};

}  // namespace game::currencies
