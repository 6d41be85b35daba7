#include "game/currencies/rewards/reward_extensions.hpp"

#include "game/currencies/api/valuables.hpp"

namespace game::currencies {
namespace {

/// Calls `f(reward, valuable)` with the reward as the class that it is; false for kinds without a valuable.
template <class F>
bool VisitValuable(const data::IReward& reward, F f) {
  auto visit = [&]<class R, class V>(V R::* valuable) {
    auto* known = dynamic_cast<const R*>(&reward);
    if (known) f(*known, known->*valuable);
    return known != nullptr;
  };
  return visit(&data::RewardCurrency::CurrencyType) || visit(&data::RewardBooster::BoosterType) ||
         visit(&data::RewardMetaBooster::MetaBoosterType) || visit(&data::RewardTickets::TicketType) ||
         visit(&data::RewardAbility::AbilityType);
}

std::shared_ptr<const data::IReward> CreateRewardWithAddingValue(const data::IReward& reward, int value) {
  std::shared_ptr<const data::IReward> sum;
  VisitValuable(reward, [&](auto copy, auto) {
    copy.Value += value;
    sum = std::make_shared<decltype(copy)>(copy);
  });
  return sum;
}

}  // namespace

std::optional<Valuable> TryGetRewardValuableType(const data::IReward& reward) {
  std::optional<Valuable> found;
  VisitValuable(reward, [&](auto&, auto valuable) { found = valuable; });
  return found;
}

std::shared_ptr<const data::AReward> CreateReward(const Valuable& type, int value) {
  using Rewards = std::tuple<data::RewardCurrency, data::RewardMetaBooster, data::RewardTickets, data::RewardBooster,
                             data::RewardAbility>;
  std::shared_ptr<const data::AReward> reward;
  boost::mp11::mp_with_index<std::variant_size_v<Valuable>>(type.index(), [&](auto i) {
    reward = std::make_shared<std::tuple_element_t<i, Rewards>>(std::get<i>(type), value);
  });
  return reward;
}

Valuable GetRewardValuableType(const data::IReward& reward) {
  if (auto valuable = TryGetRewardValuableType(reward)) return *valuable;
  throw std::out_of_range("reward");
}

data::Rewards SumDuplicatesRewards(const data::Rewards& rewards) {
  data::Rewards sums;
  for (auto& reward : rewards) {
    auto valuable = TryGetRewardValuableType(*reward);
    auto same =
        std::ranges::find_if(sums, [&](auto& sum) { return valuable && TryGetRewardValuableType(*sum) == valuable; });
    if (same == sums.end())
      sums.push_back(reward);
    else
      *same = CreateRewardWithAddingValue(**same, std::max(dynamic_cast<const data::AReward&>(*reward).Value, 0));
  }
  return sums;
}

}  // namespace game::currencies
