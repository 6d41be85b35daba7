#include "game/boosters/coins/coins_stack_window.hpp"
#include "game/boosters/coins/coins_stacks_on_episode_spawner.hpp"
#include "game/boosters/coins/win_wheel_rewards.hpp"
#include "game/boosters/hint/circle_hint_factory.hpp"
#include "game/boosters/installers.hpp"
#include "game/boosters/stock/player_resources_storage.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/boosters/unlocking/booster_unlock_window.hpp"
#include "game/boosters/videos/booster_rewarded_limitation.hpp"
#include "game/boosters/videos/booster_secret_window.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::boosters {

void CoinsInstaller::Install(Container& container) {
  data::BindSheet<CoinsSheetData>(container);
  container.Bind<CoinsStacksOnEpisodeSpawner>().Interfaces().Eager();
  container.Bind<WinWheelRewardsProvider>().Self();
  devtools::BindWindowSample<UIWindowCoinsStack>(container);
}

void BoosterInstaller::Install(Container& container) {
  container.Bind<CircleHintFactory>().Interfaces();
  container.Bind<PlayerResourcesStorage>().Interfaces();
  data::BindRemoteModel<BoosterUnlockRemoteConfig>(container);
  container.Bind<BoosterAccessProvider>().Interfaces().Self();
  container.Bind<BoosterPurchaseListener>().Self().Interfaces();
  devtools::BindWindowSample<UIWindowBoosterUnlock>(
      container, [] { return UIWindowBoosterUnlock::Payload{BoosterType::SuperCompass}; });
  devtools::BindWindowSample<UIWindowBoosterSecret>(
      container, [] { return UIWindowBoosterSecret::Payload{BoosterType::SuperCompass}; });
}

void BoosterRewardedLimitationInstaller::Install(Container& container) {
  container.Bind<BoosterRewardedLimitationProvider>().Interfaces();
  container.Bind<RewardedAdLimitationHandler>().Interfaces().Eager();
}

}  // namespace game::boosters
