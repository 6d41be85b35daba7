#include "game/boosters/videos/booster_rewarded_limitation.hpp"

namespace game::boosters {

int BoosterRewardedLimitationProvider::GetLimitation(BoosterType booster) const {
  if (auto& limits = _remote.GetModel().Data; !limits.empty()) {
    const auto limit = std::ranges::find(limits, booster, &data::RewardBooster::BoosterType);
    return limit == limits.end() ? 0 : limit->Value;
  }
  return booster == BoosterType::Search || booster == BoosterType::Magic || booster == BoosterType::Pepper ? 1 : 0;
}

BoosterButtonsRewardedAdLimitation RewardedAdLimitationHandler::Read(BoosterType booster, int initialLimit) {
  auto saved = _preferences.GetRecord<BoosterButtonsRewardedAdLimitation>(kKey);
  const DateTime tomorrow = _clock.GetLocalTime().Date().AddDays(1);
  if (!saved.Limitations.contains(booster)) {
    saved.Limitations[booster] = {tomorrow, initialLimit, 0};
    _preferences.SetRecord(kKey, saved);
  }
  return saved;
}

bool RewardedAdLimitationHandler::HasReachedLimitation(BoosterType booster, int initialLimit) {
  const auto limitation = Read(booster, initialLimit).Limitations.at(booster);
  return limitation.CurrentAmount >= limitation.MaxAmount;
}

void RewardedAdLimitationHandler::IncreaseShowCount(BoosterType booster, int initialLimit, int delta) {
  auto saved = Read(booster, initialLimit);
  saved.Limitations.at(booster).CurrentAmount += delta;
  _preferences.SetRecord(kKey, saved);
}

}  // namespace game::boosters
