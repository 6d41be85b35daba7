#include "game/ads/interstitials/interstitial_models.hpp"

#include "engine/log/logger.hpp"

namespace game::ads {

using currencies::CurrencyType;

std::shared_ptr<const data::IReward> InterruptRewardDto::GetReward() const {
  if (!boosters.empty()) return std::make_shared<data::RewardBooster>(boosters.front());
  if (!currencies.empty()) return std::make_shared<data::RewardCurrency>(currencies.front());
  Log(LogLevel::Warning, "RewardRemoteModel RewardDto parse error. Creating default reward!");
  return std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 40);
}

std::vector<InterruptRewardDto> RewardRemoteModel::GetDefault() {
  std::vector<InterruptRewardDto> rewards;
  for (int coins : {50, 45, 55, 40, 60, 50, 50, 40, 55, 45, 50, 50, 60, 40, 45, 40, 55, 50})
    rewards.push_back({.boosters = {}, .currencies = {data::RewardCurrency(CurrencyType::Coin, coins)}});
  rewards.push_back({.boosters = {data::RewardBooster(boosters::BoosterType::Search, 1)}, .currencies = {}});
  return rewards;
}

std::shared_ptr<const data::IReward> RewardRemoteModel::GetReward(int index) const {
  if (RewardsDtos.empty()) return nullptr;
  return RewardsDtos[std::size_t(std::max(index, 0)) % RewardsDtos.size()].GetReward();
}

std::vector<std::string> InterstitialBiddingRemoteModel::GetUnits(std::string usual) const {
  if (!IsEnabled) return {usual};
  if (IsControlGroup) return {AdUnitControl.empty() ? usual : AdUnitControl};
  if (AdUnitHigh.empty() || AdUnitMedium.empty() || AdUnitMain.empty()) return {usual};
  return {AdUnitHigh, AdUnitMedium, AdUnitMain};
}

}  // namespace game::ads
