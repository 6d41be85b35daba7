#pragma once
#include "game/data/api/seasons.hpp"

namespace game::assets {

/// The labels by which sets of assets are found. Several together mean what they have in common: "Sounds" and "Lobby"
/// are the sounds of the lobby.
struct ContentLabel {
  static constexpr const char* kSeasonPreview = "SeasonPreview";
  static constexpr const char* kAssets = "Assets";
  static constexpr const char* kLobby = "Lobby";
  static constexpr const char* kGame = "Game";
  static constexpr const char* kCommon = "Common";
  static constexpr const char* kSounds = "Sounds";
  static constexpr const char* kLocal = "Local";
  static constexpr const char* kJourney = "JourneyRegion";
  static constexpr const char* kAbility = "Ability";
  static constexpr const char* kCollectibles = "Collectibles";
  static constexpr const char* kEvents = "Events";
  static constexpr const char* kDailyLevels = "DailyLevelsAssets";
  static constexpr const char* kIcons = "Icons";
  static constexpr const char* kUI = "UI";
  static constexpr const char* kItem = "Item";

  /// "Season_2"; seasons that never had a number go by their id.
  static std::string GetSeasonLabel(std::string_view seasonId) {
    const auto number = data::TryGetSeasonNumber(seasonId);
    return number ? fmt::format("Season_{}", *number) : std::string(seasonId);
  }
  static std::string GetEventLabel(std::string_view eventId) { return fmt::format("Event_{}", eventId); }
  /// Of "region_3": "JourneyRegion" and "3".
  static std::vector<std::string> GetJourneyRegionLabels(std::string_view regionId) {
    const std::string_view number = regionId.substr(std::min(regionId.find('_'), regionId.size() - 1) + 1);
    return {kJourney, std::string(number.substr(0, number.find('_')))};
  }
};

}  // namespace game::assets
