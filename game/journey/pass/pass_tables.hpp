#pragma once
#include "game/data/api/products.hpp"

namespace game::journey {

/// A list of the pass, sold as a product. They run in the table's order.
struct JourneyPassData final : data::IAPSheetData {
  static constexpr data::Sheet kSheet{"JourneyPassData", "JourneyPassData"};
  std::string JourneyPassRewardListID;
  /// Seconds that it runs, and those before the next one.
  int JourneyPassTime = 0, Cooldown = 0;
  /// Has to be bought anew when it runs again.
  bool canRepeat = false;
  BOOST_DESCRIBE_CLASS(JourneyPassData, (data::IAPSheetData),
                       (JourneyPassRewardListID, JourneyPassTime, Cooldown, canRepeat), (), ())
};

/// A stage of a list.
struct JourneyPassRewardListData final : data::SheetData {
  static constexpr data::Sheet kSheet{"JourneyPassRewardListData", "JourneyPassRewardLists"};
  std::string ListID;
  /// From 1, and how many things must have been found since the list began.
  int Stage = 0, ItemsToFind = 0;
  std::string SilverRewardID, PlatinumRewardID;
  BOOST_DESCRIBE_CLASS(JourneyPassRewardListData, (data::SheetData),
                       (ListID, Stage, ItemsToFind, SilverRewardID, PlatinumRewardID), (), ())
};

/// What a stage pays: amounts, pieces of the wardrobe and costumes.
struct JourneyPassRewardData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"JourneyPassRewardData", "JourneyPassRewardData"};
  BOOST_DESCRIBE_CLASS(JourneyPassRewardData, (data::RewardableSheetData), (), (), ())
};

}  // namespace game::journey
