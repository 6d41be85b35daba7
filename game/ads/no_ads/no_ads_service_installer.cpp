#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/installers.hpp"
#include "game/ads/no_ads/ads_access_model_provider.hpp"
#include "game/ads/no_ads/no_ads_rewards.hpp"
#include "game/ads/no_ads/no_ads_service.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::ads {

void NoAdsServiceInstaller::Install(Container& container) {
  player_data::BindUserData<AdsUserModel>(container, "AdsUserData");
  data::BindRemoteModel<AdsAccessRemoteModel>(container);
  container.Bind<AdsAccessModelProvider>().Interfaces();
  container.Bind<NoAdsService>().Interfaces();
  container.Bind<NoAdsReward>().Interfaces();
  container.Bind<TemporaryNoAdsReward>().Interfaces();
}

}  // namespace game::ads
