#include "game/shop/subscriptions/subscription_benefit_provider.hpp"

#include "engine/records/random.hpp"

namespace game::shop {
namespace {

void Append(data::Rewards& rewards, const data::Rewards& more) {
  rewards.insert(rewards.end(), more.begin(), more.end());
}

}  // namespace

data::Rewards SubscriptionBenefitProvider::GetSubscriptionBonusRewards(std::string_view subscriptionId) const {
  const auto& products = _products.GetSheetData();
  const auto product = products.find(subscriptionId);
  if (product == products.end()) return {};
  OrderedMap<std::string, std::vector<const SubscriptionIAPBonusData*>> bundles;
  for (auto& [_, row] : _bonuses.GetSheetData())
    if (row.GroupID == product->second.BonusGroupID) bundles[row.BundleID].push_back(&row);
  Random random(std::uint32_t(_meta.GetData().GetDaysInGame(_localTime.GetLocalTime())));
  data::Rewards rewards;
  for (auto& [_, rows] : bundles) Append(rewards, random.Pick(rows)->rewards);
  return rewards;
}

data::Rewards SubscriptionBenefitProvider::GetSubscriptionBenefits(std::string_view subscriptionId) const {
  data::Rewards rewards = GetSubscriptionBonusRewards(subscriptionId);
  const auto& products = _products.GetSheetData();
  if (auto product = products.find(subscriptionId); product != products.end()) Append(rewards, product->second.rewards);
  return rewards;
}

}  // namespace game::shop
