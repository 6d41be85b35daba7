#include "game/composition/common_installer.hpp"

#include "game/ads/ads_installer.hpp"
#include "game/ads/no_ads/no_ads_service_installer.hpp"
#include "game/ads/rewarded/rewarded_ad_service.hpp"
#include "game/analytics/analytics_installer.hpp"
#include "game/assets/assets_installer.hpp"
#include "game/assets/content/content_load_status_service.hpp"
#include "game/assets/preloaders/journey_assets_loader.hpp"
#include "game/assets/remote_content_installers.hpp"
#include "game/boosters/booster_installer.hpp"
#include "game/characters/characters_installer.hpp"
#include "game/characters/wardrobe/wardrobe_installer.hpp"
#include "game/collections/collections_installer.hpp"
#include "game/collections/content/feature_content.hpp"
#include "game/core/core_installer.hpp"
#include "game/core/messages/message_installer.hpp"
#include "game/core/start/support_initializer.hpp"
#include "game/core/time/game_time_service.hpp"
#include "game/core/time/time_installer.hpp"
#include "game/core/timers/timer_service.hpp"
#include "game/core/version_control/version_control_installer.hpp"
#include "game/currencies/energy/energy_services_installer.hpp"
#include "game/currencies/field/dynamic_spawn_installer.hpp"
#include "game/currencies/purchases/purchase_models_installer.hpp"
#include "game/currencies/rewards/effects_rewards_installer.hpp"
#include "game/currencies/rewards/reward_services_installer.hpp"
#include "game/currencies/valuables/user_valuables_installer.hpp"
#include "game/daily/assets/daily_assets.hpp"
#include "game/daily/calendar/calendar_installer.hpp"
#include "game/daily/levels/daily_bundles_installer.hpp"
#include "game/daily/new_day/progress_day.hpp"
#include "game/daily/reset/rewards_timer_services_installer.hpp"
#include "game/daily/tasks/tasks_installer.hpp"
#include "game/daily/wheel/wheel_installer.hpp"
#include "game/data/items/static_data_provider.hpp"
#include "game/data/products/purchase_configs.hpp"
#include "game/data/remote/remote_installers.hpp"
#include "game/data/seasons/season_versions.hpp"
#include "game/data/sheets/sheets_installer.hpp"
#include "game/events/events_installer.hpp"
#include "game/journey/avatar/avatar_installer.hpp"
#include "game/journey/guide/guide_installer.hpp"
#include "game/journey/journey_installer.hpp"
#include "game/journey/pass/pass_installer.hpp"
#include "game/journey/quests/quests_installer.hpp"
#include "game/journey/spells/spells_installer.hpp"
#include "game/journey/wardrobe/wardrobe_on_map.hpp"
#include "game/level/factory/episode_assets_warm_up_service.hpp"
#include "game/level/factory/episode_settings_provider.hpp"
#include "game/level/level_installer.hpp"
#include "game/level/sounds/sound_binders.hpp"
#include "game/lobby/entries/entries_installer.hpp"
#include "game/lobby/lobby_installer.hpp"
#include "game/lobby/news/news_installer.hpp"
#include "game/lobby/seasons/addressable_error_handler.hpp"
#include "game/lobby/seasons/gameplay_start_service.hpp"
#include "game/lobby/seasons/mode_settings_provider.hpp"
#include "game/lobby/seasons/season_preview_sprite_provider.hpp"
#include "game/lobby/seasons/season_purchase_service.hpp"
#include "game/lobby/windows/lobby_windows_opener_service.hpp"
#include "game/offers/offers_installer.hpp"
#include "game/platform/achievements/achievements_installer.hpp"
#include "game/platform/audio/audio_services.hpp"
#include "game/platform/notifications/notifications_installer.hpp"
#include "game/platform/review/review_installer.hpp"
#include "game/platform/social/social_services_installer.hpp"
#include "game/platform/support/support_installer.hpp"
#include "game/player_data/cloud/cloud_installer.hpp"
#include "game/player_data/in_app_time.hpp"
#include "game/player_data/player_data_installer.hpp"
#include "game/player_data/save_failure_notice.hpp"
#include "game/player_data/user_date_time_provider.hpp"
#include "game/shop/no_ads/no_ads_installer.hpp"
#include "game/shop/purchases/purchases_installer.hpp"
#include "game/shop/screen/shop_installer.hpp"
#include "game/shop/subscriptions/subscriptions_installer.hpp"
#include "game/tutorials/one_time_events/one_time_events_provider.hpp"
#include "game/tutorials/tutorials_installer.hpp"
#include "game/tutorials/unlocking/feature_unlock_installer.hpp"
#include "game/ui/buttons/ui_bridge.hpp"
#include "game/ui/effects/vfx_player.hpp"
#include "game/ui/loader/loader_installer.hpp"
#include "game/ui/notifications/episode_notification_opener.hpp"
#include "game/ui/notifications/notification_panel_service.hpp"
#include "game/ui/notifications/notification_service.hpp"
#include "game/ui/texts/localization_installer.hpp"
#include "game/ui/tooltips/tooltip_installer.hpp"
#include "game/ui/windows/windows_installer.hpp"

namespace game {
namespace {

template <class T>
void InstallOne(Container& container) {
  if constexpr (std::derived_from<T, Installer>)
    container.Install<T>();
  else if constexpr (requires { typename T::Interfaces; })
    container.Bind<T>().Interfaces();
  else
    container.Bind<T>().Self();
}

/// An installer; or a service that needs none, for all its interfaces or, without any, for itself.
template <class T>
constexpr Step kStep{TypeName<T>(), InstallOne<T>};

}  // namespace

// Services that take part in the same stage of the start, or in any other list, do so in this order. A test knows the
// place of every step.
std::span<const Step> GetProjectSteps() {
  static constexpr Step kSteps[]{
      // what everything else stands on: the start itself, tables, the player's progress, content, the cloud
      kStep<core::BootstrapServicesInstaller>,
      kStep<data::SpreadSheetProvidersInstaller>,
      kStep<player_data::UserDataInstaller>,
      kStep<assets::AssetsInstaller>,
      kStep<assets::RemoteContentDistributionServicesInstaller>,
      kStep<player_data::CloudInstaller>,

      // the features
      kStep<ads::AdsInstaller>,
      kStep<ads::RewardedAdService>,
      kStep<core::TimeServiceInstaller>,
      kStep<player_data::InAppTimeFromAnalytics>,
      kStep<data::StaticDataProvider>,
      kStep<data::PurchaseConfigs>,
      kStep<level::EpisodeSettingsProvider>,
      kStep<ui::UIBridge>,
      kStep<data::RemoteKeyFactoryInstaller>,
      kStep<data::RemoteModelsInstaller>,
      kStep<lobby::SeasonPreviewSpriteProvider>,
      kStep<level::EpisodeAssetsWarmUpService>,
      kStep<characters::CharactersInstaller>,
      kStep<characters::WardrobeInstaller>,
      kStep<ui::UILoaderInstaller>,
      kStep<ui::MessageBubbleServicesInstaller>,
      kStep<analytics::AnalyticsInstaller>,
      kStep<platform::AudioSystemInstaller>,
      kStep<platform::NotificationsInstaller>,
      kStep<platform::SupportInstaller>,
      kStep<platform::ReviewInstaller>,
      kStep<level::GamePersistantComponentsInstaller>,
      kStep<ui::VFXPlayer>,
      kStep<journey::JourneyDataProjectContextInstaller>,
      kStep<journey::JourneyPassInstaller>,
      kStep<assets::ContentDownloaderInstaller>,
      kStep<assets::JourneyContentDownloadInstaller>,
      kStep<ui::NotificationService>,
      kStep<boosters::CoinsInstaller>,
      kStep<currencies::UserValuablesInstaller>,
      kStep<ads::NoAdsServiceInstaller>,
      kStep<core::TimerService>,
      kStep<daily::DailyRewardWeeklyInstallerCommon>,
      kStep<ui::LocalizationProviderInstaller>,
      kStep<currencies::PurchaseModelsInstaller>,
      kStep<events::EventsInstaller>,
      kStep<lobby::AddressableErrorHandler>,
      kStep<lobby::GameplayStartService>,
      kStep<lobby::SeasonPurchaseService>,
      kStep<currencies::DynamicSpawnInstaller>,
      kStep<collections::CollectionsInstaller>,
      kStep<currencies::EffectsRewardsInstaller>,
      kStep<core::MessageInstaller>,
      kStep<level::GameMessageInstaller>,
      kStep<offers::OffersInstaller>,
      kStep<tutorials::TutorialsInstaller>,
      kStep<daily::DailyBundlesInstaller>,
      kStep<assets::DailyLevelLoaderInstaller>,
      kStep<boosters::BoosterInstaller>,
      kStep<boosters::BoosterRewardedLimitationInstaller>,
      kStep<core::SupportInitializer>,
      kStep<tutorials::FeatureUnlockInstaller>,
      kStep<tutorials::OneTimeEventsProvider>,
      kStep<core::GameTimeService>,
      kStep<lobby::ModeSettingsProvider>,
      kStep<assets::ContentLoadStatusService>,
      kStep<collections::FeatureContentLoaderProvider>,
      kStep<collections::FeatureAutoDownloader>,
      kStep<player_data::UserDateTimeProvider>,
      kStep<ui::NotificationPanelService>,
      kStep<ui::EpisodeNotificationOpener>,
      kStep<level::GameplayInstaller>,
      kStep<collections::CollectionsExtInstaller>,
      kStep<currencies::RewardServicesInstaller>,
      kStep<lobby::NewsInstaller>,
      kStep<daily::PickerWheelServicesInstaller>,
      kStep<core::VersionControlInstaller>,
      kStep<lobby::LobbyWindowsOpenerService>,
      kStep<ui::PreloaderTipsInstaller>,
      kStep<data::RemoteBalanceServicesInstaller>,
      kStep<daily::RewardsTimerServicesInstaller>,
      kStep<platform::SocialServicesInstaller>,
      kStep<platform::AchievementsInstaller>,
      kStep<data::SeasonsVersionsInstaller>,
      kStep<daily::TasksServicesInstaller>,
      kStep<lobby::LobbyInstaller>,
      kStep<currencies::EnergyServicesInstaller>,
      kStep<daily::DailyAssets>,
      kStep<lobby::EntriesInstaller>,
      kStep<daily::ProgressDay>,
      kStep<shop::PurchasesInstaller>,
      kStep<shop::NoAdsProductsInstaller>,
      kStep<shop::SubscriptionsInstaller>,
      kStep<shop::ShopInstaller>,

      // windows
      kStep<ui::WindowsServiceInstaller>,
      kStep<player_data::SaveFailureNotice>,
  };
  return kSteps;
}

std::span<const Step> GetSceneSteps(std::string_view scene) {
  if (scene == "Journey") {
    static constexpr Step kJourney[]{
        kStep<assets::JourneyAssetsLoader>,   kStep<journey::JourneyMessageSoundBinder>,
        kStep<journey::QuestsSceneInstaller>, kStep<journey::AvatarInstaller>,
        kStep<journey::SpellsInstaller>,      kStep<journey::WardrobeOnMapInstaller>,
        kStep<journey::GuideInstaller>,
    };
    return kJourney;
  }
  if (scene == "Lobby") {
    static constexpr Step kLobby[]{kStep<lobby::LobbySceneInstaller>};
    return kLobby;
  }
  return {};
}

void Install(std::span<const Step> steps, Container& container) {
  for (auto& step : steps) step.install(container);
}

}  // namespace game
