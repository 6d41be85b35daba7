#include "game/collections/content/collectibles_content.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/extended/ext_decorators.hpp"
#include "game/collections/extended/mode_switch.hpp"
#include "game/collections/field/collection_item_view.hpp"
#include "game/collections/installers.hpp"
#include "game/collections/stars/collection_stars.hpp"
#include "game/collections/ui/collections_tab.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/core/api/placements.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/platform/api/bind_sounds.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::collections {

void CollectionsInstaller::Install(Container& container) {
  data::BindSheet<CollectionConfig>(container);
  data::BindSheet<CollectionItemConfig>(container);
  data::BindSheet<CollectionMetaConfig>(container);
  data::BindSheet<CollectionRewardConfigInitialVariant>(container);
  player_data::BindUserData<CollectionsUserModel>(container, "CollectionsUserData");

  container.Bind<CollectionConfigsProvider>().Interfaces();
  container.Bind<CollectionUserModelProvider>().Interfaces();
  container.Bind<AllCollectionsModel>().Self().Interfaces();
  container.Bind<CollectionsUnlockService>().Self().Interfaces();
  container.Bind<CollectionsMetaReward>().Self().Interfaces();
  container.Bind<CollectionClaims>().Interfaces().Self();
  container.Bind<CollectionItemsController>().Self().Interfaces();
  container.Bind<CollectionStars>().Self().Interfaces();
  container.Bind<CollectionItemsSpawner>().Interfaces();
  container.Bind<CollectionAssets>().Interfaces();
  container.Bind<CollectiblesContentLoader>().Self().Interfaces();
  container.Bind<CollectionsTab>().Interfaces();
  namespace placements = core::placements;
  platform::BindSounds(container, {{placements::kCollectionRewardWindowOpened, "collection_charged"},
                                   {placements::kCollectionCompleteEffect, "collection_complete"},
                                   {placements::kCollectionItemAddEffect, "collection_item_add"},
                                   {placements::kCollectionUseStar, "collection_use_star"}});

  const auto collection = [] { return std::string("countryside"); };
  devtools::BindWindowSample<UIWindowCollection>(container, collection);
  devtools::BindWindowSample<UIWindowCollectionReward>(container, collection);
  devtools::BindWindowSample<UIWindowCollectionBuy>(
      container, [] { return UIWindowCollectionBuy::Payload{"countryside", "item01-01"}; });
  devtools::BindWindowSample<UIWindowCollectionItemFound>(container, [] { return std::string("item01-01"); });
  devtools::BindWindowSample<UIWindowCollectionsTips>(container);
  const auto group = [&container] {  // those that the player has now
    std::vector<std::string> ids;
    for (auto& [id, config] : container.Get<ICollectionConfigsProvider>().GetCollectionsByIds()) ids.push_back(id);
    return ids;
  };
  const auto first = [group] { return group().empty() ? std::string() : group().front(); };
  devtools::BindWindowSample<UIWindowCollectionIntermediate>(
      container, [group] { return UIWindowCollectionIntermediate::Payload{group(), 1, 3}; });
  devtools::BindWindowSample<UIWindowCollectionFinished>(container, [group] {
    return UIWindowCollectionFinished::Payload{
        group(), {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 200)}, 2, 4};
  });
  devtools::BindWindowSample<UIWindowCollectionAvailable>(container, first);
  devtools::BindWindowSample<UIWindowCollectionExtension>(container, first);
}

void CollectionsExtInstaller::Install(Container& container) {
  data::BindSheet<CollectionExtUnlockConfig>(container);
  data::BindSheet<CollectionExtGroupContent>(container);
  data::BindSheet<CollectionExtCharge>(container);
  data::BindSheet<CollectionExtSpawnConfig>(container);
  data::BindSheet<CollectionExtItem>(container);
  data::BindSheet<CollectionExtRewards>(container);
  data::BindSheet<CollectionExtEpicCollectorReward>(container);
  data::BindSheet<CollectionExtVariables>(container);
  data::BindRemoteModel<CollectionExtRemoteModel>(container);
  player_data::BindUserData<CollectionsExtUserModelFacade>(container, "CollectionsExtUserData");

  container.Bind<CollectionsExtendedModeProvider>().Interfaces();
  container.Bind<CollectionExtGroups>().Self();
  container.Decorate<ICollectionConfigsProvider, CollectionConfigsProviderExtDecorator>();
  container.Decorate<ICollectionUserModelProvider, CollectionUserModelProviderExtDecorator>();
  container.Bind<CollectionsModeSwitch>().Self().Interfaces();
}

}  // namespace game::collections
