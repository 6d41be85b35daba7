#include "game/ads/rewarded/rewarded_ad_service.hpp"

#include "engine/async/raised.hpp"
#include "engine/async/waits.hpp"
#include "engine/records/enums.hpp"
#include "game/analytics/api/ad_events.hpp"
#include "game/currencies/api/catalogue.hpp"

namespace game::ads {
namespace {

/// Whoever wants to watch a video waits no longer for it, and can give up sooner.
constexpr double kMostSeconds = 5;
constexpr float kGiveUpSeconds = 2, kNever = std::numeric_limits<float>::infinity();
/// So that it doesn't jump at them.
constexpr double kLeastSeconds = 0.5;

}  // namespace

RewardedAdReason RewardedAdReason::Create(RewardedAdContext context,
                                          const std::shared_ptr<const data::IReward>& reward) {
  if (auto* booster = dynamic_cast<const data::RewardBooster*>(reward.get()))
    return {context, {reward}, std::string(currencies::FindInCatalogue(booster->BoosterType)->nameInReports)};
  if (dynamic_cast<const data::RewardCurrency*>(reward.get())) return Create(context);
  throw std::out_of_range("reward");
}

std::string RewardedAdReason::GetId() const {
  // Of what is bought with a video, only a booster that was found in a level is named.
  if (!Payment && Context == RewardedAdContext::field && Rewards.size() == 1 &&
      dynamic_cast<const data::RewardBooster*>(Rewards[0].get()))
    return Create(Context, Rewards[0]).GetId();
  return fmt::format("{}_{}", EnumName(Context), Payment.value_or("complex_reward"));
}

Task<bool> RewardedAdService::Show(RewardedAdReason reason) {
  if (_isShowing) co_return false;  // one video pays for one thing
  const Raised showing(_isShowing);
  const double asked = Now().real;
  if (!co_await WaitForVideo()) co_return false;

  // Whatever lies below stays as it is until the video has ended.
  const ui::WaitingScreenGuard cover(*_waiting, {.AutoCloseDelay = kNever});
  co_await DelayReal(asked + kLeastSeconds - Now().real);
  const level::EpisodeSettings episode = _levels->GetOpenedEpisodeSettings();
  const auto onDisplayed = _ad.Displayed().Subscribe([&] { _tracker.ReportRVShow(episode, reason); });
  const AdOutcome outcome = co_await _ad.Show(reason.GetId());
  if (outcome == AdOutcome::NotShown) _windows->OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::error_no_video);
  if (outcome != AdOutcome::Watched) co_return false;
  ++_progress.GetData().RewardedVideosProgress.TotalWatched;
  _saving.RequestSave();
  _tracker.ReportRVWatched(episode, reason);
  _watched.Emit();
  co_return true;
}

Task<bool> RewardedAdService::WaitForVideo() {
  ui::WarningType trouble = ui::WarningType::error_no_internet;
  if (_device.IsOnline()) {
    if (_ad.IsReady()) co_return true;
    bool isMissing = false, hasGivenUp = false;
    const auto onMissing = _ad.Missing().Subscribe([&] { isMissing = true; });
    const ui::WaitingScreenGuard waiting(*_waiting, {.AutoCloseDelay = kNever,
                                                     .CloseButtonShowingDelay = kGiveUpSeconds,
                                                     .OnUserClosed = [&] { hasGivenUp = true; }});
    _ad.KeepReady();
    co_await FirstOf(Until([&] { return isMissing || hasGivenUp || _ad.IsReady(); }), DelayReal(kMostSeconds));
    if (hasGivenUp || _ad.IsReady()) co_return !hasGivenUp;
    trouble = ui::WarningType::error_no_video;
  }
  _windows->OpenInHigherLayer<ui::UIWindowWarning>(trouble);
  co_return false;
}

}  // namespace game::ads
