#include "game/boosters/videos/booster_rewarded_limitation.hpp"

namespace game::boosters {

int BoosterRewardedLimitationProvider::GetLimitation(BoosterType booster) const {
  if (auto& limits = _remote.GetModel().Data; !limits.empty()) {
    const auto limit = std::ranges::find(limits, booster, &data::RewardBooster::BoosterType);
    return limit == limits.end() ? 0 : limit->Value;
  }
  return booster == BoosterType::Search || booster == BoosterType::Magic || booster == BoosterType::Pepper ? 1 : 0;
}

RewardedAdLimitation& RewardedAdLimitationHandler::Get(BoosterType booster, int initialLimit) {
  const DateTime tomorrow = _clock.GetLocalTime().Date().AddDays(1);
  return _counts.Limitations.try_emplace(booster, RewardedAdLimitation{tomorrow, initialLimit, 0}).first->second;
}

bool RewardedAdLimitationHandler::HasReachedLimitation(BoosterType booster, int initialLimit) {
  const auto& limitation = Get(booster, initialLimit);
  return limitation.CurrentAmount >= limitation.MaxAmount;
}

void RewardedAdLimitationHandler::IncreaseShowCount(BoosterType booster, int initialLimit, int delta) {
  Get(booster, initialLimit).CurrentAmount += delta;
  _saving.RequestSaveLocal();
}

void RewardedAdLimitationHandler::OnRewardsTimerReset() {
  _counts.Limitations.clear();
  _saving.RequestSaveLocal();
}

}  // namespace game::boosters
