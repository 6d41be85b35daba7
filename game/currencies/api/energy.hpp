#pragma once
#include "engine/async/property.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/season_episode.hpp"

namespace game::currencies {

/// Whether levels cost energy.
struct EnergyFeatureStatusRemoteModel : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "energy_feature_status";
  BOOST_DESCRIBE_CLASS(EnergyFeatureStatusRemoteModel, (StatusCachedRemoteModel), (), (), ())
};

/// Tells when the next energy comes.
struct IFreeChargeTimer {
  virtual ~IFreeChargeTimer() = default;
  /// Changes each second; without a key while nothing refills.
  virtual const Property<data::LocalizationKey>& GetFreeChargeTimerText() const = 0;
};

/// What levels cost; nothing while energy is switched off.
struct IEnergyPriceProvider {
  virtual ~IEnergyPriceProvider() = default;
  virtual std::optional<data::RewardCurrency> TryGetClassicEnterPrice(const data::SeasonEpisode& episode) const = 0;
  /// Of the episode after that one.
  virtual std::optional<data::RewardCurrency> TryGetNextClassicEnterPrice(const data::SeasonEpisode& episode) const = 0;
  virtual std::optional<data::RewardCurrency> TryGetDailyEnterPrice() const = 0;
};

}  // namespace game::currencies
