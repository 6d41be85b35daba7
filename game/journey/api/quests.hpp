#pragma once
#include "game/data/api/sheets.hpp"

namespace game::journey {

/// A quest's place in its chain.
enum class QuestType { Default, Start, Finish, Single };
BOOST_DESCRIBE_ENUM(QuestType, Default, Start, Finish, Single)

/// Whether a chain comes back after this quest.
enum class QuestRepeatableType { CanBeRepeatable, Repeatable, OneTime };
BOOST_DESCRIBE_ENUM(QuestRepeatableType, CanBeRepeatable, Repeatable, OneTime)

/// What has to be found for a quest.
struct QuestItemCondition {
  std::string ID;
  int Count = 0, ItemsPerRegion = 0;
  /// Garbage of any kind counts.
  bool IsGarbage = false;
  BOOST_DESCRIBE_CLASS(QuestItemCondition, (), (ID, Count, ItemsPerRegion, IsGarbage), (), ())
};

/// A quest.
struct JourneyQuestConfigData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"JourneyQuestConfigData", "JourneyQuests"};
  /// When it is played again.
  data::Rewards AltRewards;
  std::string OpenedRegionID, CharacterID;
  journey::QuestType QuestType = journey::QuestType::Default;
  std::string NextQuestID;
  /// Seconds before it can be taken.
  int CoolDown = 0;
  journey::QuestItemCondition QuestCondition;
  journey::QuestRepeatableType QuestRepeatableType = journey::QuestRepeatableType::CanBeRepeatable;

  BOOST_DESCRIBE_CLASS(JourneyQuestConfigData, (data::RewardableSheetData),
                       (AltRewards, OpenedRegionID, CharacterID, QuestType, NextQuestID, CoolDown, QuestCondition,
                        QuestRepeatableType),
                       (), ())
};

}  // namespace game::journey
