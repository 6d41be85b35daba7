#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/data_containers_provider.hpp"
#include "game/player_data/installers.hpp"
#include "game/player_data/save_trigger_provider.hpp"
#include "game/player_data/user_data_facade.hpp"
#include "game/player_data/user_data_serialization_service.hpp"
#include "game/player_data/user_date_time_provider.hpp"

namespace game::player_data {
namespace {

// Those that old saved games are migrated to, and of features yet to be built. All others are bound by their features.
void BindRecords(Container& container) {
  BindUserData<AchievementsUserModel>(container, "AchievementsUserData");
  BindUserData<CurrenciesUserModel>(container, "CurrenciesUserData");
  BindUserData<DateTimeUserModel>(container, "DateTimeUserData");
  BindUserData<ShopUserModel>(container, "ShopUserData");
  BindUserData<SubscriptionUserModel>(container, "SubscriptionUserData");
  BindUserData<MetaUserModel>(container, "MetaUserData");
  BindUserData<PurchasesProgress>(container, "PurchaseUserData");
  BindUserData<ReviewPromptUserModel>(container, "ReviewPromptUserData");
}

}  // namespace

void UserDataInstaller::Install(Container& container) {
  container.Bind<UserDataMigrationService>().Self();
  container.Bind<UserDataSerializationService>().Interfaces();
  container.Bind<DataContainersProvider>().Interfaces();
  container.Bind<SaveTriggerProvider>().Interfaces();
  BindRecords(container);
  container.Bind<UserDataFacade>().Interfaces();
}

}  // namespace game::player_data
