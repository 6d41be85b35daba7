#include "game/player_data/player_data_installer.hpp"

#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/player_data/data_containers_provider.hpp"
#include "game/player_data/save_trigger_provider.hpp"
#include "game/player_data/user_data_facade.hpp"
#include "game/player_data/user_data_serialization_service.hpp"
#include "game/player_data/user_date_time_provider.hpp"

namespace game::player_data {
namespace {

// Features with records of their own bind them in their installers.
void BindRecords(Container& container) {
  BindUserData<AchievementsUserModel>(container, "AchievementsUserData");
  BindUserData<AvatarData>(container, "AvatarUserData");
  BindUserData<CurrenciesUserModel>(container, "CurrenciesUserData");
  BindUserData<DateTimeUserModel>(container, "DateTimeUserData");
  BindUserData<LocationsRewardModel>(container, "LocationRewardUserData");
  BindUserData<OneTimeEventsUserModel>(container, "OneTimeEventsUserData");
  BindUserData<ShopUserModel>(container, "ShopUserData");
  BindUserData<SubscriptionUserModel>(container, "SubscriptionUserData");
  BindUserData<ValuableStorage<journey::AbilityType>>(container, "AbilityStorageUserData");
  BindUserData<ValuableStorage<boosters::BoosterType>>(container, "BoostersStorageUserData");
  BindUserData<ValuableStorage<currencies::CurrencyType>>(container, "CurrenciesStorageUserData");
  BindUserData<ValuableStorage<events::TicketsType>>(container, "EventTicketsStorageUserData");
  BindUserData<ValuableStorage<currencies::MetaBoosterType>>(container, "MetaBoostersStorageUserData");
  BindUserData<AdsUserModel>(container, "AdsUserData");
  BindUserData<ClassicModeProgress>(container, "ClassicModeUserData");
  BindUserData<MetaUserModel>(container, "MetaUserData");
  BindUserData<PremiumModeProgress>(container, "PremiumModeUserData");
  BindUserData<PurchasesProgress>(container, "PurchaseUserData");
  BindUserData<ReviewPromptUserModel>(container, "ReviewPromptUserData");
  BindUserData<TimeUserModel>(container, "TimeUserData");
  BindUserData<TutorialsStepsProgress>(container, "TutorialUserData");
  BindUserData<WheelOfFortuneUserModel>(container, "WheelOfFortuneUserData");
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
