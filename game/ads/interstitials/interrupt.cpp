#include "game/ads/interstitials/interrupt.hpp"

#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::ads {

/// How many of the rewards were passed over for an ad.
constexpr std::string_view kRewardIndex = "games.zelmor.interstitialinterrupt.showedrewardindex";

using Payload = UIWindowInterstitialInterrupt::Payload;

Task<bool> Interrupt::Ask() {
  const bool isOnMap = _states.IsJourneyState();
  const Payload payload = isOnMap ? GetWordsOfMap() : GetWordsOfLevel();
  co_await _windows.Show<UIWindowInterstitialInterrupt>(payload);
  if (*payload.Continues && !isOnMap) _preferences.SetInt(kRewardIndex, _preferences.GetInt(kRewardIndex) + 1);
  co_return *payload.Continues;
}

Payload Interrupt::GetWordsOfLevel() const {
  auto* level = _levels->FindMediator();
  const int left = level && level->HasLevel() ? int(level->GetAllHiddenObjects().GetNotFoundObjects().size()) : 0;
  return {.Title = "great_job_title", .Content = {"interstitial_interrupt_content", {left}}, .Reward = GetReward()};
}

Payload Interrupt::GetWordsOfMap() const {
  const int target = _keys.GetCurrentRegionTarget();
  if (target <= 0) return {.Title = "keys_request_title", .Content = {"keys_request_content_last_location"}};
  if (_keys.IsTargetCompleted())
    return {.Title = "keys_request_title", .Content = {"keys_request_content_enough_keys"}};
  return {.Title = "keys_request_title", .Content = {"keys_request_content", {target - _keys.GetCurrentValue().Get()}}};
}

std::shared_ptr<const data::IReward> Interrupt::GetReward() const {
  if (_access.GetModel(RewardedAdContext::interstitial_interrupt).GetAccessMode() == AdsAccessModel::Mode::DisabledAll)
    return nullptr;
  switch (_configuration.GetModel().BehaviourType) {
    case BehaviourType::Rewarded:
      return _rewards.GetModel().GetReward(_preferences.GetInt(kRewardIndex));
    case BehaviourType::TemporaryNoAds:
      return std::make_shared<data::RewardTemporaryNoAds>(_freeTime.GetModel().DurationSeconds);
    default:
      return nullptr;
  }
}

}  // namespace game::ads
