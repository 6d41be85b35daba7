#include "game/boosters/booster_installer.hpp"

#include "game/boosters/coins/coins_stacks_on_episode_spawner.hpp"
#include "game/boosters/hint/circle_hint_factory.hpp"
#include "game/boosters/stock/player_resources_storage.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/boosters/videos/booster_rewarded_limitation.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"

namespace game::boosters {

void CoinsInstaller::Install(Container& container) {
  data::BindSheet<CoinsSheetData>(container);
  container.Bind<CoinsStacksOnEpisodeSpawner>().Interfaces().Eager();
}

void BoosterInstaller::Install(Container& container) {
  container.Bind<CircleHintFactory>().Interfaces();
  container.Bind<PlayerResourcesStorage>().Interfaces();
  data::BindRemoteModel<BoosterUnlockRemoteConfig>(container);
  container.Bind<BoosterAccessProvider>().Self();
  container.Bind<BoosterPurchaseListener>().Self().Interfaces();
}

void BoosterRewardedLimitationInstaller::Install(Container& container) {
  container.Bind<BoosterRewardedLimitationProvider>().Interfaces();
  container.Bind<RewardedAdLimitationHandler>().Interfaces().Eager();
}

}  // namespace game::boosters
