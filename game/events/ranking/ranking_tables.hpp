#pragma once
#include "game/data/api/sheets.hpp"

// What the other players of an event are made of, and what places are worth.
namespace game::events {

/// How often some of them play.
struct BotConfigData final : data::SheetData {
  static constexpr data::Sheet kSheet{"BotConfigData", "[Events]BotConfig"};
  std::string GroupID;
  /// Hours between two of their levels.
  float Frequency = 1;
  /// Of all players.
  float Percentage = 0;
  BOOST_DESCRIBE_CLASS(BotConfigData, (data::SheetData), (GroupID, Frequency, Percentage), (), ())
};

struct BotNameData final : data::SheetData {
  static constexpr data::Sheet kSheet{"BotNameData", "[Events]BotName"};
  std::string name;
  BOOST_DESCRIBE_CLASS(BotNameData, (data::SheetData), (name), (), ())
};

/// About how many points one of them has at the end.
struct BotPointsData final : data::SheetData {
  static constexpr data::Sheet kSheet{"BotPointsData", "[Events]BotPoints"};
  std::string EventID;
  int Points = 0;
  BOOST_DESCRIBE_CLASS(BotPointsData, (data::SheetData), (EventID, Points), (), ())
};

/// What the places of an event bring at its end.
struct EventRankingBadgeData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"EventRankingBadgeData", "[Event]RankingRewards"};
  std::string EventId;
  /// Both included, from 1.
  int positionFrom = 0, positionTo = 0;
  /// The picture of a medal; empty, "none" or "null" where there isn't any.
  std::string assetName;

  bool HasAsset() const { return !assetName.empty() && assetName != "none" && assetName != "null"; }
  BOOST_DESCRIBE_CLASS(EventRankingBadgeData, (data::RewardableSheetData),
                       (EventId, positionFrom, positionTo, assetName), (), ())
};

}  // namespace game::events
