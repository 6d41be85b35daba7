#include "game/shop/present/free_present.hpp"

namespace game::shop {

std::optional<TimeSpan> FreePresent::GetCycle() const {
  std::optional<TimeSpan> shortest;
  for (auto& id : _subscriptions.GetActiveSubscriptions())
    if (const auto present = _benefits.GetSubscriptionBenefitSingle<data::RewardFreePresent>(id);
        present && present->CycleCooldownSeconds > 0) {
      const auto cycle = TimeSpan::FromSeconds(present->CycleCooldownSeconds);
      shortest = std::min(shortest.value_or(cycle), cycle);
    }
  return shortest;
}

bool FreePresent::IsThere() const {
  if (!_clock.IsSynced().Get() || !Get()) return false;
  if (!GetCycle()) return !GetRecord().IsRewardReceived;
  const DateTime now = _clock.GetUtcTime();
  return GetNext() <= now || core::IsFromWrongClock(GetRecord().ClaimDate.Get(), now);
}

DateTime FreePresent::GetNext() const {
  if (const auto cycle = GetCycle()) return GetRecord().ClaimDate.Get() + *cycle;
  return _clock.GetUtcTime() + _days.GetTimerData().Get().TimeLeft;
}

const FreePresentBundleData* FreePresent::Get() const {
  const auto& presents = _presents.GetSheetData();
  if (presents.empty()) return nullptr;
  // One after the other, so that none comes twice in a row.
  return &std::next(presents.begin(), std::ptrdiff_t(GetRecord().ClaimLog.size() % presents.size()))->second;
}

bool FreePresent::Claim(const std::string& id) {
  if (!IsThere()) return false;
  auto& record = GetRecord();
  record.IsRewardReceived = true;
  record.ClaimDate.Set(_clock.GetUtcTime());
  record.CooldownSeconds.Set(float(GetCycle().value_or(TimeSpan::FromDays(1)).TotalSeconds()));
  record.ClaimLog.push_back(fmt::format("{} claimed at {}", id, _clock.GetServerTime().ToString()));
  _saving.RequestSave();
  _broker.Publish(MessageFreePresentProductClaimed(id));
  return true;
}

}  // namespace game::shop
