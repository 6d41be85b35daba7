#include "game/data/api/remote_models.hpp"
#include "game/data/installers.hpp"
#include "game/data/remote/cautious_configuration.hpp"
#include "game/data/remote/generic_key_factory.hpp"
#include "game/data/remote/remote_balance_service.hpp"
#include "game/data/remote/remote_config_fetcher.hpp"
#include "game/data/remote/remote_model_reader.hpp"

namespace game::data {
namespace {

/// Those that belong to no single feature.
using Models = Types<ItemsProgressEventsRemoteModel, AssetDownloadRemoteModel, BoosterRewardedLimitationRemoteModel,
                     ExchangeBoostersRemoteModel, ExperimentCohortRemoteModel, ExperimentNameRemoteModel,
                     SupportFeedbackRemoteModel, HomeScreenNavigationRemoteModel, LevelCompleteIncentivizedRemoteConfig,
                     NonPaidPurchasesRemoteModel, ProgressiveOfferRemoteModel, SeasonsVersionsRemoteModel,
                     SeasonUnlockConditionRemoteModel, ShopBundleContentRemoteModel, UILobbyFooterViewRemoteModel>;

template <class... Model>
void BindAll(Container& container, Types<Model...>) {
  (BindRemoteModel<Model>(container), ...);
}

}  // namespace

void RemoteKeyFactoryInstaller::Install(Container& container) {
  container.Decorate<IRemoteConfiguration, CautiousConfiguration>();
  container.Bind<GenericKeyFactory>().Interfaces();
}

void RemoteModelsInstaller::Install(Container& container) {
  container.Bind<RemoteConfigFetcher>().Interfaces();
  container.Bind<RemoteModelReader>().Interfaces();
  BindAll(container, Models());
}

void RemoteBalanceServicesInstaller::Install(Container& container) {
  BindRemoteModel<RemoteBalanceVersionsRemoteModel>(container);
  container.Bind<RemoteBalanceService>().Interfaces();
}

}  // namespace game::data
