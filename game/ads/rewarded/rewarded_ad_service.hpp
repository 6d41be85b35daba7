#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/container/parameters.hpp"
#include "game/ads/api/ads.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/ads/ads.hpp"

namespace game::ads {

/// Keeps a video ready, shows it, and counts those that were watched to their end.
class RewardedAdService final : public Implements<IRewardedAdService, IInitializable> {
 public:
  RewardedAdService(services::IAds& ads, Lazy<ui::IWindowsService> windows, Lazy<ui::IWaitingScreenService> waiting,
                    player_data::IUserDataProvider<AdsUserModel>& progress, player_data::ISaveTriggerProvider& saving)
      : _ads(ads), _windows(windows), _waiting(waiting), _progress(progress), _saving(saving) {}

  void Initialize() override;
  bool IsReady() const override;
  Task<bool> Show(RewardedAdReason reason) override;
  const Signal<>& RewardedAdWatchedCompletely() const override { return _watched; }

 private:
  Task<> LoadFirst();
  Task<> WaitUntilReady();
  Task<bool> Play(std::string placement);

  services::IAds& _ads;
  Lazy<ui::IWindowsService> _windows;
  Lazy<ui::IWaitingScreenService> _waiting;
  player_data::IUserDataProvider<AdsUserModel>& _progress;
  player_data::ISaveTriggerProvider& _saving;
  Signal<> _watched;

 public:
  Scope scope;
};

}  // namespace game::ads
