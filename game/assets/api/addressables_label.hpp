#pragma once
#include "game/data/api/seasons.hpp"

namespace game::assets {

/// The labels by which sets of assets are found. Several together mean what they have in common: "Sounds" and "Lobby"
/// are the sounds of the lobby.
struct AddressablesLabel {
  static constexpr const char* kSeasonPreview = "SeasonPreview";
  static constexpr const char* kAssets = "Assets";
  static constexpr const char* kLobby = "Lobby";
  static constexpr const char* kGame = "Game";
  static constexpr const char* kCommon = "Common";
  static constexpr const char* kSounds = "Sounds";
  static constexpr const char* kLocal = "Local";
  static constexpr const char* kRemote = "Remote";
  static constexpr const char* kJourney = "JourneyRegion";
  static constexpr const char* kAbility = "Ability";
  static constexpr const char* kCollectibles = "Collectibles";
  static constexpr const char* kEvents = "Events";
  static constexpr const char* kDailyLevels = "DailyLevelsAssets";
  static constexpr const char* kDecor = "Decor";
  static constexpr const char* kIcons = "Icons";
  static constexpr const char* kUI = "UI";
  static constexpr const char* kItem = "Item";
  static constexpr const char* kTips = "Tips";

  /// "Season_2"; seasons that never had a number go by their id.
  static std::string GetSeasonLabel(std::string_view seasonId) {
    const auto number = data::TryGetSeasonNumber(seasonId);
    return number ? fmt::format("Season_{}", *number) : std::string(seasonId);
  }
  static std::string GetSeasonPreviewLabel(int seasonNumber) { return fmt::format("SeasonPreview_{}", seasonNumber); }
  static std::string GetEventLabel(std::string_view eventId) { return fmt::format("Event_{}", eventId); }
  /// Of "region_3": "JourneyRegion" and "3".
  static std::vector<std::string> GetJourneyRegionLabels(std::string_view regionId) {
    const std::string_view number = regionId.substr(std::min(regionId.find('_'), regionId.size() - 1) + 1);
    return {kJourney, std::string(number.substr(0, number.find('_')))};
  }
  /// The keys of each set that all screens of live events share.
  static std::vector<std::vector<std::string>> GetEventsCommonLabels() {
    return {{"EventGeneralRewardView"},
            {"EventUnitedRewardView"},
            {"EventPlatinumRewardView"},
            {"RewardLocationView"},
            {"EventRewardStageView"},
            {"EventGeneralRewardWithStatusView"},
            {"EventPlatinumRewardWithStatusView"},
            {"MaxStagePanel"},
            {kEvents, "Ranking"},
            {"EventTickets"},
            {"WardrobeAvatarRewardUIView"},
            {"WardrobeItemRewardUIView"}};
  }
};

/// The names of templates that are loaded one by one.
struct AddressablesAddresses {
  struct Lobby {
    static constexpr const char* kSeasonLoadingViewPrefab = "SeasonLoadingView";
    static constexpr const char* kSeasonDownloadRequiredViewPrefab = "SeasonDownloadRequiredView";
    static constexpr const char* kSeasonViewPrefab = "SeasonView";
    static constexpr const char* kSeasonUnlockViewPrefab = "SeasonUnlockView";
    static constexpr const char* kSeasonPlaceholderViewPrefab = "SeasonPlaceholderView";
    static constexpr const char* kSeasonLockViewPrefab = "SeasonLockView";
    static constexpr const char* kSeasonPurchaseRequiredView = "SeasonPurchaseRequiredView";
    static constexpr const char* kSeasonUnlockForEnergyViewPrefab = "SeasonUnlockForEnergyView";
    static constexpr const char* kSeasonLockVariantAViewPrefab = "SeasonLockVariantAView";
    static constexpr const char* kSeasonTemporaryLockViewPrefab = "SeasonTemporaryLockView";
  };
  struct Tutorial {
    static constexpr const char* kHandTutorialFactory = "HandTutorialFactory";
  };
  struct Game {
    static constexpr const char* kBoosterRewardViewsFactory = "BoosterRewardViewsFactory";
    static constexpr const char* kBoosterRewardViewsFactoryNoCircle = "BoosterRewardViewsFactoryNoCircle";
    static constexpr const char* kBoosterRewardViewsFactoryWithShadow = "BoosterRewardViewsFactoryWithShadow";
    static constexpr const char* kCoinsRewardViewsFactory = "CoinRewardViewsFactory";
    static constexpr const char* kCoinsRewardViewsFactoryAmountBottomCenter =
        "CoinRewardViewsFactoryAmountBottomCenter";
    static constexpr const char* kMetaBoosterRewardViewsFactory = "MetaBoosterRewardViewsFactory";
  };
};

}  // namespace game::assets
