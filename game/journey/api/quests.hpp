#pragma once
#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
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
  /// When it is played again; the same ones where the table says nothing.
  std::optional<data::Rewards> AltRewards;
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

enum class QuestState { None, Unavailable, Available, InProgress, ReadyToComplete, Completed, Cooldown };
BOOST_DESCRIBE_ENUM(QuestState, None, Unavailable, Available, InProgress, ReadyToComplete, Completed, Cooldown)

/// A quest that the player can meet: what is saved of it, and what its row says today.
struct QuestModel {
  std::string ID;
  Property<int> _progress;
  /// By the device's clock; not set once the wait is over.
  DateTime _expireCooldownTime;
  Property<QuestState> _currentState;

  // From the table, each time that it is loaded.
  std::string OpenedRegionID, QuestGiverID;
  journey::QuestItemCondition QuestItemCondition;
  journey::QuestRepeatableType QuestRepeatableType = journey::QuestRepeatableType::CanBeRepeatable;
  /// Only the first one counts.
  data::Rewards Rewards;
  /// Seconds before it can be taken.
  int Cooldown = 0;

  QuestState GetState() const { return _currentState.Get(); }
  int GetTarget() const { return QuestItemCondition.Count; }

  BOOST_DESCRIBE_CLASS(QuestModel, (), (ID, _progress, _expireCooldownTime, _currentState), (), ())
};

/// What pictures its reward in somebody's hand: a piece of the wardrobe's kind, such as "item_key". Empty where there
/// is none to give.
std::string GetRewardItemID(const QuestModel& quest);

/// How often the player has completed a quest.
struct CompletedQuestModel {
  std::string QuestID;
  int CompletedTimes = 0;
  BOOST_DESCRIBE_CLASS(CompletedQuestModel, (), (QuestID, CompletedTimes), (), ())
};

/// The saved quests, each in the map of its state; in progress are also those that only have to be handed in.
struct QuestsModel {
  OrderedMap<std::string, QuestModel> InProgressQuests, CooldownQuests, CompletedQuests, AvailableQuests;
  OrderedMap<std::string, CompletedQuestModel> CompletedQuestModels;
  BOOST_DESCRIBE_CLASS(QuestsModel, (),
                       (InProgressQuests, CooldownQuests, CompletedQuests, AvailableQuests, CompletedQuestModels), (),
                       ())
};

/// All quests of the map, a service of the journey's scene. Everything that others do for them goes through here.
/// Records stay where they are until the player leaves the map, those of completed quests too.
struct IQuestsFacade {
  virtual ~IQuestsFacade() = default;

  /// Takes a quest of somebody who offers one: the named one, or the first. False where there is none.
  virtual bool StartQuest(std::string_view questGiverId, std::string_view questId = {}) = 0;
  /// Hands in the quest that is ready. Its reward is granted and saved before this returns.
  virtual bool CompleteQuest(std::string_view questGiverId) = 0;
  /// Shortens the wait for a quest.
  virtual void ReduceQuestCooldownTimer(std::string_view questId, std::int64_t seconds) = 0;

  /// The most urgent quest of somebody: ready, on offer, in progress, waiting. Null where there is none.
  virtual const QuestModel* GetCurrentQuest(std::string_view questGiverId) const = 0;
  /// Null for one that isn't there now.
  virtual const QuestModel* FindQuest(std::string_view questId) const = 0;
  /// Until it can be taken.
  virtual int GetSecondsLeft(const QuestModel& quest) const = 0;

  virtual const Signal<const QuestModel&>& QuestStarted() const = 0;
  /// Its reward has been granted.
  virtual const Signal<const QuestModel&>& QuestCompleted() const = 0;
  /// Its state or progress has changed, or it is new.
  virtual const Signal<const QuestModel&>& QuestChanged() const = 0;
};

}  // namespace game::journey
