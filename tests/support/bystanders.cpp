#include "tests/support/bystanders.hpp"

#include "engine/loop/application.hpp"
#include "game/assets/api/assets_provider.hpp"
#include "game/assets/api/content.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/collections/api/collections.hpp"
#include "game/core/timers/timer_service.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/api/daily_levels.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/api/seasons.hpp"
#include "game/events/api/events.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/platform/api/audio.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/tooltip.hpp"
#include "services/store/store.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"
#include "tests/support/no_levels.hpp"
#include "tests/support/unheard_reports.hpp"

namespace game {
namespace {

/// Everything is there already.
struct Content final : Implements<assets::IAssetsProvider, assets::IDownloadErrorHandler> {
  Task<> PreloadAssetsAsync(assets::IAssetsHolder&, std::vector<assets::LoadRequest>, Token) override { co_return; }
  void LoadAsset(assets::IAssetsHolder&, const assets::LoadRequest&) override {}
  void Release(assets::IAssetsHolder&, const assets::LoadRequest&) override {}
  void ReleaseAll(assets::IAssetsHolder&) override {}
  bool TryRelease(assets::IAssetsHolder&, const assets::LoadRequest&) override { return false; }
  bool TryReleaseAll(assets::IAssetsHolder&) override { return false; }
  Task<std::shared_ptr<assets::ContentModel>> CreateContentModel(std::string,
                                                                 std::vector<assets::ContentKeys>) override {
    co_return nullptr;
  }
  Task<> LoadContentAsync(assets::IAssetsHolder&, std::shared_ptr<assets::ContentModel>, assets::ContentLoadType,
                          assets::OnError, Token) override {
    co_return;
  }
  void HandleError(DownloadError) override {}

 protected:
  void* GetAsset(AssetClass, std::string_view) override { return nullptr; }
  bool HasAsset(AssetClass, std::string_view) const override { return true; }

 public:
  Scope scope;
};

/// Nobody teaches, marks, announces, interrupts or sounds.
struct Surroundings final
    : Implements<tutorials::ITutorialEvents, tutorials::IHandTutorialFactory, tutorials::IFeatureUnlockProvider,
                 boosters::ICircleHintFactory, ui::IUIBridgeListener, ui::IRewardTooltipFirstAppear,
                 platform::IAudioEvents, platform::IVibrationService, ui::INotificationPanelService,
                 ui::INotificationService, events::IEventTicketsProvider> {
  std::optional<events::TicketsType> Resolve(events::TicketsType type) const override { return type; }
  const events::EventTicketsSheetData* TryGetTicketByType(events::TicketsType) const override { return nullptr; }
  bool IsTutorialActive() const override { return false; }
  const Signal<>& OnTutorialStart() const override { return never; }
  const Signal<>& OnTutorialFinish() const override { return never; }
  Ref<Object> CreateEndlessTapHandAndFollow(level::ITransformPoint&, Object&) override { return {}; }
  Ref<Object> CreateHandAtAndMoveByPath(std::vector<level::ITransformPoint*>, Object&) override { return {}; }
  void DestroyHand() override {}
  Ref<Object> CreateCircleHint(level::ITransformPoint&, Object&, std::string_view) override { return {}; }
  bool IsUnlocked(tutorials::FeatureType) const override { return false; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  const Signal<>& OnEpisodeExitEvent() const override { return never; }
  const Signal<TypeKey>& OnEpisodeExitWithStateEvent() const override { return neverLeft; }
  Task<> TryForceShowOnFirstAppearing(data::Rewards, Ref<Object>) override { co_return; }
  void PlayOneShot(std::string_view, float) override {}
  void StopOneShot() override {}
  void PlayAmbient(std::string_view) override {}
  void PauseAmbient() override {}
  void TryVibrate() override {}
  bool IsEnabled() const override { return false; }
  void SetIsEnabled(bool) override {}
  void Pause() override {}
  void Resume() override {}
  void OpenPanel(std::string_view, std::any) override {}
  void CloseCurrentPanel(bool) override {}
  void ClearQueue() override {}
  const Signal<>& OnPanelOpened() const override { return never; }
  const Signal<>& OnPanelClosed() const override { return never; }
  void RegistrationNotification(ui::NotificationElement) override {}
  void RemoveNotification(const ui::NotificationKey&) override {}
  void RemoveNotifications(std::string_view) override {}
  const Property<bool>& GetNotificationRequirementObserver(const ui::NotificationKey&) override { return no; }
  const Property<bool>& GetNotificationRequirementObserver(std::string_view) override { return no; }
  Ref<Object> TryNotifyWith(std::string_view, const ui::NotificationKey&, Object&) override { return {}; }
  Ref<Object> TryNotifyWith(std::string_view, std::string_view, Object&) override { return {}; }

  Signal<> never;
  Signal<TypeKey> neverLeft;
  Property<bool> no;
  Scope scope;
};

/// Nothing costs anything or flies, and no day ends.
struct Economy final : Implements<currencies::IValuableFlights, currencies::IEnergyPriceProvider,
                                  currencies::IRewardSpender, boosters::ICoinsStacksOnEpisodeSpawner,
                                  currencies::IAllSingleValuablesOnEpisodeSpawnerFacade, daily::IRewardsTimerService> {
  std::optional<data::RewardCurrency> TryGetClassicEnterPrice(const data::SeasonEpisode&) const override { return {}; }
  std::optional<data::RewardCurrency> TryGetNextClassicEnterPrice(const data::SeasonEpisode&) const override {
    return {};
  }
  std::optional<data::RewardCurrency> TryGetDailyEnterPrice() const override { return {}; }
  bool CanSpend(const data::Rewards&) const override { return true; }
  bool Spend(const data::Rewards&) override { return true; }
  const Signal<std::shared_ptr<const data::IReward>>& OnSpend() const override { return spent; }
  void Spawn(level::Episode&) override {}
  std::shared_ptr<void> HoldBack(const currencies::Valuable&, int) override { return nullptr; }
  const Property<int>& GetHeldBack(const currencies::Valuable&) override { return none; }
  void Fly(const currencies::Valuable&, int, const Object&) override {}
  const Property<daily::TimerData>& GetTimerData() const override { return timer; }
  Subscription Register(daily::IRewardsTimeResetter&) override { return {}; }

  Signal<std::shared_ptr<const data::IReward>> spent;
  Property<daily::TimerData> timer;
  Property<int> none;
};

/// Nobody buys anything.
struct Store final : Implements<shop::IPurchaseService> {
  void Initialize() override {}
  const Property<bool>& IsInitialized() const override { return isInitialized; }
  Task<bool> InitiatePurchase(std::string) override { co_return false; }
  Task<> RestorePurchases() override { co_return; }
  void Celebrate(std::string_view) override {}
  std::string PriceOf(std::string_view) const override { return "USD 1.99"; }
  std::string PriceWithoutDiscount(std::string_view, float) const override { return "USD 3.99"; }
  const services::StoreProduct* TryGetProduct(std::string_view) const override { return nullptr; }
  const Signal<data::GameProduct>& ProductBought() const override { return bought; }
  const Signal<data::GameProduct, std::string>& ProductBoughtWithTransactionHash() const override { return withHash; }
  const Signal<>& PurchaseInitiated() const override { return initiated; }
  const Signal<services::PurchaseFailure>& PurchaseError() const override { return failed; }

  Property<bool> isInitialized{true};
  Signal<data::GameProduct> bought;
  Signal<data::GameProduct, std::string> withHash;
  Signal<> initiated;
  Signal<services::PurchaseFailure> failed;
  Scope scope;
};

/// No season is there, locked or completed.
struct Seasons final : Implements<data::ISeasonConfigsProvider, lobby::IClassicSeasonCompletionProvider,
                                  lobby::ICompletedSeasonsEpisodesAccessProvider, lobby::IModeSettingsProvider,
                                  daily::IDailyLevelBundleProvider, daily::IDailyLevelConfigProvider> {
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view id) const override {
    throw std::invalid_argument(std::string(id));
  }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return -1; }
  bool IsClassicEpisodeEqualsUnlockNextSeasonCondition(std::string_view, int) const override { return false; }
  bool AllEpisodesToUnlockNextSeasonPassed(std::string_view) const override { return false; }
  std::string GetSeasonToPlay() const override { return {}; }
  bool HasNewEpisodes() const override { return true; }
  std::optional<lobby::CompletedSeasonLockerType> WithLockedNextEpisodes(std::string_view) const override { return {}; }
  lobby::DefaultModeSettings& GetDefaultSettings() override { return cameras; }
  lobby::ModeSettings& GetJourneySettings() override { return journeyCamera; }
  const daily::DailyLevelBundleData& GetDailyLevelDataBySheetID(std::string_view id) const override {
    throw std::invalid_argument(std::string(id));
  }
  OrderedMap<std::string, std::vector<std::string>> GetLevelIDsByBundleID() const override { return {}; }
  const daily::DailyLevelConfigData* TryGetDailyLevelConfig(std::string_view) const override { return nullptr; }
  const daily::DailyLevelConfigData* TryGetConfigForSeason(std::string_view) const override { return nullptr; }

  lobby::DefaultModeSettings cameras;
  lobby::ModeSettings journeyCamera;
};

template <class... Bystander>
void BindAll(Container& container) {
  (container.Bind<Bystander>().Interfaces(), ...);
}

}  // namespace

void BindBystanders(Container& container) {
  container.Bind<Application>().Self();
  BindAll<core::ManualClock, core::TimerService, Content, Surroundings, ui::AlwaysQuiet, Economy, Store, Seasons,
          level::NoLevels, analytics::UnheardReports, Table<data::SeasonConfig>, Table<data::PremiumSeasonConfig>,
          Table<tutorials::FeatureUnlockConfigData>, Table<journey::RegionSheetData>,
          Table<journey::JourneyQuestConfigData>, Table<collections::CollectionConfig>,
          Remote<lobby::CompletedSeasonAccessRemoteModel>, Remote<data::LevelCompleteIncentivizedRemoteConfig>>(
      container);
}

}  // namespace game
