#pragma once
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/units/full_screen_ad.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/device/device.hpp"

namespace game::analytics {
struct IAdEventsTracker;
}

namespace game::ads {

/// Shows videos above everything else, and counts those that were watched to their end.
class RewardedAdService final : public Implements<IRewardedAdService, IAdUnitOwner> {
 public:
  RewardedAdService(services::IAds& ads, const services::IDevice& device, Lazy<ui::IWindowsService> windows,
                    Lazy<ui::IWaitingScreenService> waiting, Lazy<level::IGameFactory> levels,
                    player_data::IUserDataProvider<AdsUserModel>& progress, player_data::ISaveTriggerProvider& saving,
                    analytics::IAdEventsTracker& tracker)
      : _ad(ads, services::AdFormat::Rewarded, {"rewarded"}),
        _device(device),
        _windows(windows),
        _waiting(waiting),
        _levels(levels),
        _progress(progress),
        _saving(saving),
        _tracker(tracker) {}

  bool IsReady() const override { return _ad.IsReady(); }
  Task<bool> Show(RewardedAdReason reason) override;
  const Signal<>& RewardedAdWatchedCompletely() const override { return _watched; }

  std::vector<services::AdUnit> GetUnits() override { return _ad.GetUnits(); }
  void OnAdsStarted() override { _ad.KeepReady(); }

 private:
  /// False if there is none, and the player has been told or has given up.
  Task<bool> WaitForVideo();

  FullScreenAd _ad;
  const services::IDevice& _device;
  Lazy<ui::IWindowsService> _windows;
  Lazy<ui::IWaitingScreenService> _waiting;
  Lazy<level::IGameFactory> _levels;
  player_data::IUserDataProvider<AdsUserModel>& _progress;
  player_data::ISaveTriggerProvider& _saving;
  analytics::IAdEventsTracker& _tracker;
  Signal<> _watched;
  bool _isShowing = false;

 public:
  Scope scope;
};

}  // namespace game::ads
