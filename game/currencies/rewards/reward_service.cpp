#include "game/currencies/rewards/reward_service.hpp"

#include "engine/log/logger.hpp"

namespace game::currencies {
namespace {

/// The features that offer these act on them themselves.
bool IsForItsFeature(const data::IReward& reward) {
  return dynamic_cast<const data::RewardFreePresent*>(&reward) || dynamic_cast<const data::RewardKey*>(&reward) ||
         dynamic_cast<const data::RewardRewardedAd*>(&reward);
}

bool Refuse(const std::string& why) {
  LogException(InformationException(why));
  return false;
}

}  // namespace

IRewardReceiveStrategy* RewardService::FindStrategy(const data::IReward& reward) const {
  const auto found = std::ranges::find_if(_strategies, [&](auto* strategy) { return strategy->CanReceive(reward); });
  return found == _strategies.end() ? nullptr : *found;
}

bool RewardService::CanReceive(const data::IReward* reward) const {
  if (!reward) return Refuse("There is no reward to receive");
  if (auto* bundle = dynamic_cast<const data::RewardsBundle*>(reward))
    return std::ranges::all_of(bundle->Rewards, [&](auto& part) { return CanReceive(part.get()); });
  auto* amount = dynamic_cast<const data::AReward*>(reward);
  if (amount && amount->Value < 0) return Refuse("Less than nothing can't be received: " + reward->ToString());
  if (!IsForItsFeature(*reward) && !FindStrategy(*reward))
    return Refuse("Nobody knows how to grant " + reward->ToString());
  return true;
}

void RewardService::Receive(std::shared_ptr<const data::IReward> reward) {
  if (auto* bundle = dynamic_cast<const data::RewardsBundle*>(reward.get())) {
    Receive(bundle->Rewards);
  } else {
    if (!CanReceive(reward.get())) return;
    if (auto* strategy = FindStrategy(*reward)) strategy->Receive(*reward);
  }
  SaveAndTell("Reward received: {0}", _received, reward);
}

void RewardService::Receive(const data::Rewards& rewards) {
  for (auto& reward : rewards) CallGuarded([&] { Receive(reward); });
}

std::optional<bool> RewardService::Has(const data::IReward& reward) const {
  auto* strategy = FindStrategy(reward);
  return strategy ? strategy->Has(reward) : std::nullopt;
}

void RewardService::SaveAndTell(std::string_view what, Told& told, const std::shared_ptr<const data::IReward>& reward) {
  _saving.RequestSave();
  static const Logger log("RewardReceiverLogger");
  log.Debug(what, reward->ToString());
  told.Emit(reward);
  _changed.Emit();
}

bool RewardService::CanSpend(const data::IReward& payment) const {
  if (!dynamic_cast<const data::RewardCurrency*>(&payment) && !dynamic_cast<const data::RewardTickets*>(&payment))
    return Refuse("Nobody can pay with " + payment.ToString());
  const int price = dynamic_cast<const data::AReward&>(payment).Value;
  if (price < 0) return Refuse("A price below nothing would be a gift: " + payment.ToString());
  return _valuables.GetReactiveProperty(GetRewardValuableType(payment)).Get() >= price;
}

bool RewardService::CanSpend(const data::Rewards& payments) const {
  if (payments.empty()) return true;
  if (payments.size() > 1) return Refuse("Only one amount can be paid at once");
  return payments[0] ? CanSpend(*payments[0]) : Refuse("There is no price to pay");
}

bool RewardService::Spend(const data::Rewards& payments) {
  if (!CanSpend(payments)) return false;
  for (auto& payment : payments) {
    _valuables.TryChangeAmount(GetRewardValuableType(*payment), -dynamic_cast<const data::AReward&>(*payment).Value);
    SaveAndTell("Item pay: {0}", _spent, payment);
  }
  return true;
}

bool RewardService::Exchange(const data::Rewards& payments, const data::Rewards& rewards, std::string purchaseName) {
  if (!std::ranges::all_of(rewards, [&](auto& reward) { return CanReceive(reward.get()); })) return false;
  if (!Spend(payments)) return false;
  Receive(rewards);
  _exchanged.Emit({payments, rewards, std::move(purchaseName)});
  return true;
}

}  // namespace game::currencies
