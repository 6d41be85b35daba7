#pragma once
#include "game/core/api/lobby_screen_type.hpp"
#include "game/data/api/known_list.hpp"
#include "game/data/api/products.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/season_episode.hpp"

// The remote models that more than one subsystem reads, or that belong to none.
namespace game::data {

enum class AssetDownloadMode { ViaMRAP, ViaDirectLink };
BOOST_DESCRIBE_ENUM(AssetDownloadMode, ViaMRAP, ViaDirectLink)

/// How content is downloaded.
struct AssetDownloadRemoteModel {
  static constexpr std::string_view kKey = "asset_download_mode";
  AssetDownloadMode Mode = AssetDownloadMode::ViaMRAP;
  bool UseHttpContinue = true;
  BOOST_DESCRIBE_CLASS(AssetDownloadRemoteModel, (), (Mode, UseHttpContinue), (), ())
};

/// The experiment that this player takes part in, for reports.
struct ExperimentNameRemoteModel {
  static constexpr std::string_view kKey = "experiment_name";
  std::string Name;
  BOOST_DESCRIBE_CLASS(ExperimentNameRemoteModel, (), (Name), (), ())
};

/// The player's group in it.
struct ExperimentCohortRemoteModel {
  static constexpr std::string_view kKey = "experiment_cohort";
  std::string Cohort;
  BOOST_DESCRIBE_CLASS(ExperimentCohortRemoteModel, (), (Cohort), (), ())
};

/// Whether help is given in the game rather than by mail.
struct SupportFeedbackRemoteModel : StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "helpshift_feedback";
  BOOST_DESCRIBE_CLASS(SupportFeedbackRemoteModel, (StatusCachedRemoteModel), (), (), ())
};

/// Whether early classic episodes have their second versions.
struct SeasonsVersionsRemoteModel : StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "seasons_versions";
  BOOST_DESCRIBE_CLASS(SeasonsVersionsRemoteModel, (StatusCachedRemoteModel), (), (), ())
};

/// Other episodes that open the next season.
struct SeasonUnlockConditionRemoteModel {
  static constexpr std::string_view kKey = "season_unlock_condition";
  std::string Version = "1.0.0";
  std::vector<SeasonEpisode> SeasonEpisodes;
  BOOST_DESCRIBE_CLASS(SeasonUnlockConditionRemoteModel, (), (Version, SeasonEpisodes), (), ())
  FIELD_RULES(SeasonUnlockConditionRemoteModel, {"Version", kOnlyWritten})
};

/// The daily number of rewarded ads for each booster.
struct BoosterRewardedLimitationRemoteModel {
  static constexpr std::string_view kKey = "booster_rewarded_limitation";
  std::string Version = "0.0.1";
  std::vector<RewardBooster> Data;
  BOOST_DESCRIBE_CLASS(BoosterRewardedLimitationRemoteModel, (), (Version, Data), (), ())
};

/// Whether there are offers whose gifts grow from one to the next.
struct ProgressiveOfferRemoteModel {
  static constexpr std::string_view kKey = "prog_offer";
  bool Available = false;
  BOOST_DESCRIBE_CLASS(ProgressiveOfferRemoteModel, (), (Available), (), ())
};

/// Whether the shop gives boosters for rewarded ads.
struct ExchangeBoostersRemoteModel : StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "rv_exchange";
  BOOST_DESCRIBE_CLASS(ExchangeBoostersRemoteModel, (StatusCachedRemoteModel), (), (), ())
};

/// The bundle on sale after a level.
struct LevelCompleteIncentivizedRemoteConfig : StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "level_complete_consumable_bundle";
  std::string ProductId = "sw_pack_1";
  BOOST_DESCRIBE_CLASS(LevelCompleteIncentivizedRemoteConfig, (StatusCachedRemoteModel), (ProductId), (), ())
};

/// Products that don't make the player a paying one.
struct NonPaidPurchasesRemoteModel {
  static constexpr std::string_view kKey = "non_paid_purchase_ids";
  std::string Version = "1.0.0";
  std::vector<std::string> ProductIds;
  BOOST_DESCRIBE_CLASS(NonPaidPurchasesRemoteModel, (), (Version, ProductIds), (), ())
  FIELD_RULES(NonPaidPurchasesRemoteModel, {"Version", kOnlyWritten})
};

/// What a bundle holds instead of what its table says.
struct BundleContent {
  std::string BundleId;
  std::vector<RewardBooster> Boosters;
  std::vector<RewardCurrency> Currencies;
  std::vector<RewardMetaBooster> MetaBoosters;
  std::vector<RewardTickets> Tickets;
  Rewards GetRewards() const;
  BOOST_DESCRIBE_CLASS(BundleContent, (), (BundleId, Boosters, Currencies, MetaBoosters, Tickets), (), ())
};
struct ShopBundleContentRemoteModel : StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "shop_bundles_content";
  std::vector<BundleContent> BundleContents;
  BOOST_DESCRIBE_CLASS(ShopBundleContentRemoteModel, (StatusCachedRemoteModel), (BundleContents), (), ())
};

/// The buttons of the lobby's footer.
struct UILobbyFooterViewRemoteModel {
  static constexpr std::string_view kKey = "lobby_footer_navigation";
  using Screen = lobby::LobbyScreenType;
  std::string Version = "0.0.1";
  Screen Default = Screen::Home;
  KnownList<Screen> Order{Screen::Shop, Screen::Collections, Screen::Home, Screen::Daily, Screen::Locked};
  BOOST_DESCRIBE_CLASS(UILobbyFooterViewRemoteModel, (), (Version, Default, Order), (), ())
};

/// The lists on the lobby's home tab.
struct HomeScreenNavigationRemoteModel {
  static constexpr std::string_view kKey = "home_screen_navigation";
  std::string Version = "0.0.1";
  KnownList<lobby::HomeScreenType> Data{lobby::HomeScreenType::Classic, lobby::HomeScreenType::Premium};
  BOOST_DESCRIBE_CLASS(HomeScreenNavigationRemoteModel, (), (Version, Data), (), ())
};

/// Found items that the attribution service is told of.
struct ItemProgressEvent {
  int itemsCount = 0;
  std::string androidToken, iOSToken;

  const std::string& GetToken(bool isIOS = kIsIOS) const { return ForPlatform(androidToken, iOSToken, isIOS); }

  BOOST_DESCRIBE_CLASS(ItemProgressEvent, (), (itemsCount, androidToken, iOSToken), (), ())
};
struct ItemsProgressEventsRemoteModel {
  static constexpr std::string_view kKey = "attribution_items_events";
  std::string Version = "1.0.0";
  bool IsEnabled = false;
  std::vector<ItemProgressEvent> Events;
  BOOST_DESCRIBE_CLASS(ItemsProgressEventsRemoteModel, (), (Version, IsEnabled, Events), (), ())
};

}  // namespace game::data
