#pragma once
#include "game/data/api/products.hpp"

// Windows that tell how the player gets on in a region of the map.
namespace game::journey {

/// Each window shows its part of it.
struct RegionInfo {
  std::string RegionID;
  int GatesAmount = 0, KeysAmount = 0, RewardAmount = 0, RestDays = 0;
};

struct UIWindowJourneyLaunch {
  static constexpr std::string_view kName = "UIWindowJourneyLaunch";
  using Payload = RegionInfo;
};
struct UIWindowJourneyAlmostOver {
  static constexpr std::string_view kName = "UIWindowJourneyAlmostOver";
  using Payload = RegionInfo;
};
struct UIWindowJourneyFinish {
  static constexpr std::string_view kName = "UIWindowJourneyFinish";
  using Payload = RegionInfo;
};

/// More days, as the store sells them.
struct JourneyExtensionSheetData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"JourneyExtensionSheetData", "[Journey]JourneyExtensionData"};
  std::string EventID;
  int ExtensionDays = 0, ExtensionItemMultiplier = 1, EventExtensionDayLimit = 0;
  BOOST_DESCRIBE_CLASS(JourneyExtensionSheetData, (data::IAPSheetData),
                       (EventID, ExtensionDays, ExtensionItemMultiplier, EventExtensionDayLimit), (), ())
};

/// Offers them.
struct UIWindowJourneyExtension {
  static constexpr std::string_view kName = "UIWindowJourneyExtension";
  struct Payload {
    JourneyExtensionSheetData ExtensionData;
    std::string EventNameLocalizationKey;
  };
};

}  // namespace game::journey
