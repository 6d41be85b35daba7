#pragma once
#include "game/ads/api/interstitial_config.hpp"
#include "game/data/api/rewards.hpp"

namespace game::ads {

/// What the player can have in place of an ad, for a video.
enum class BehaviourType { Default, Rewarded, TemporaryNoAds };
BOOST_DESCRIBE_ENUM(BehaviourType, Default, Rewarded, TemporaryNoAds)

struct ConfigurationRemoteModel {
  static constexpr std::string_view kKey = "interstitial_interrupt_configuration";
  ads::BehaviourType BehaviourType = ads::BehaviourType::Default;
  BOOST_DESCRIBE_CLASS(ConfigurationRemoteModel, (), (BehaviourType), (), ())
};

/// The first booster, or else the first currency.
struct InterruptRewardDto {
  std::vector<data::RewardBooster> boosters;
  std::vector<data::RewardCurrency> currencies;
  std::shared_ptr<const data::IReward> GetReward() const;
  BOOST_DESCRIBE_CLASS(InterruptRewardDto, (), (boosters, currencies), (), ())
};

/// What is offered one after the other.
struct RewardRemoteModel {
  static constexpr std::string_view kKey = "interstitial_interrupt_reward";
  std::vector<InterruptRewardDto> RewardsDtos = GetDefault();
  static std::vector<InterruptRewardDto> GetDefault();
  /// Begins anew after the last one.
  std::shared_ptr<const data::IReward> GetReward(int index) const;
  BOOST_DESCRIBE_CLASS(RewardRemoteModel, (), (RewardsDtos), (), ())
};

struct ConfigurationTemporaryNoAdsRemoteModel {
  static constexpr std::string_view kKey = "interstitial_interrupt_temporary_no_ads";
  std::string Version = "0.0.1";
  int DurationSeconds = 300;
  BOOST_DESCRIBE_CLASS(ConfigurationTemporaryNoAdsRemoteModel, (), (Version, DurationSeconds), (), ())
};

/// The short break where there is no ad.
struct OfflineInterstitialConfigurationRemoteModel {
  static constexpr std::string_view kKey = "offline_interstitial_configuration";
  std::string Version = "0.0.1";
  bool IsEnabled = true;
  float DelaySeconds = 5;
  BOOST_DESCRIBE_CLASS(OfflineInterstitialConfigurationRemoteModel, (), (Version, IsEnabled, DelaySeconds), (), ())
};

/// Three units in place of one, for some players.
struct InterstitialBiddingRemoteModel {
  static constexpr std::string_view kKey = "ios_bidding_config";
  std::string Version = "0.0.1";
  bool IsEnabled = false, IsControlGroup = false;
  std::string AdUnitControl, AdUnitMain, AdUnitHigh, AdUnitMedium;
  /// In the order in which they are tried; `usual` if it says nothing complete.
  std::vector<std::string> GetUnits(std::string usual) const;
  BOOST_DESCRIBE_CLASS(InterstitialBiddingRemoteModel, (),
                       (Version, IsEnabled, IsControlGroup, AdUnitControl, AdUnitMain, AdUnitHigh, AdUnitMedium), (),
                       ())
};

}  // namespace game::ads
