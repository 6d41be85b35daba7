#include "game/ads/rewarded/rewarded_ad_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/records/enums.hpp"

namespace game::ads {

constexpr auto kUnit = "rewarded";
/// Whoever wants to watch a video waits no longer for it.
constexpr double kMostSeconds = 8;

void RewardedAdService::Initialize() {
  scope.Start([this] { return LoadFirst(); });
}

Task<> RewardedAdService::LoadFirst() {
  co_await _ads.Start({{kUnit, services::AdFormat::Rewarded}});
  _ads.Load(kUnit);
}

bool RewardedAdService::IsReady() const { return _ads.IsReady(kUnit); }

Task<bool> RewardedAdService::Show(RewardedAdReason reason) {
  if (!IsReady()) co_await WaitUntilReady();
  const bool hasVideo = IsReady();
  const bool isWatched = hasVideo && co_await Play(std::string(EnumName(reason.Context)));
  _ads.Load(kUnit);
  if (!hasVideo) _windows->OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::error_no_video);
  if (!isWatched) co_return false;
  ++_progress.GetData().RewardedVideosProgress.TotalWatched;
  _saving.RequestSave();
  _watched.Emit();
  co_return true;
}

Task<> RewardedAdService::WaitUntilReady() {
  ui::WaitingScreenGuard waiting(*_waiting);
  bool hasFailed = false;
  auto listening = _ads.Happened().Subscribe([&](const services::AdEvent& event) {
    if (event.unit == kUnit && event.kind == services::AdEventKind::LoadFailed) hasFailed = true;
  });
  _ads.Load(kUnit);
  co_await FirstOf(Until([&] { return hasFailed || IsReady(); }), DelayReal(kMostSeconds));
}

/// True if it was watched to its end.
Task<bool> RewardedAdService::Play(std::string placement) {
  using enum services::AdEventKind;
  bool isWatched = false;
  Completion<> ended;
  auto listening = _ads.Happened().Subscribe([&](const services::AdEvent& event) {
    if (event.unit != kUnit) return;
    if (event.kind == Rewarded) isWatched = true;
    if (event.kind == Hidden || event.kind == DisplayFailed) ended.Set();
  });
  _ads.Show(kUnit, placement);
  co_await ended.GetTask();
  co_return isWatched;
}

}  // namespace game::ads
