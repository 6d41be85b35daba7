#pragma once
#include "engine/async/timers.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/daily/api/task_message.hpp"
#include "game/journey/api/abilities.hpp"
#include "game/journey/quests/quest_book.hpp"
#include "game/platform/api/achievement_type.hpp"

namespace game::journey {

struct JourneyQuestCompletedMessage final : Implements<platform::IAchievementMessage, daily::ITaskMessage> {
  platform::AchievementType GetAchievementType() const override {
    return platform::AchievementType::JourneyQuestCompleted;
  }
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::JourneyQuestCompleted};
  }
};

/// For each quest that a find has brought on.
struct JourneyQuestItemFoundMessage final : Implements<daily::ITaskMessage> {
  std::vector<daily::TaskActionType> GetTasksActionType() const override {
    return {daily::TaskActionType::JourneyQuestItemFound};
  }
};

/// Somebody on the map opens their mouth.
struct MessagePersonSpeaks {
  std::string QuestGiverID;
};

/// Plays by the book of quests, grants what they pay and tells of it. It lives in the journey's scene.
class Quests final
    : public Extends<MessageReceiver<MessageJourneyItemFound>, IQuestsFacade, core::IInitializable<JourneyInitStage>> {
 public:
  Quests(QuestBook& book, IGarbageProgressUserModelController& garbage, IKeysProgressUserModelController& keys,
         IRegionUnlockProcessor& regions, currencies::IRewardReceiver& receiver,
         player_data::ISaveTriggerProvider& save, MessageBroker& broker)
      : Extends(broker),
        _book(book),
        _garbage(garbage),
        _keys(keys),
        _regions(regions),
        _receiver(receiver),
        _save(save),
        _broker(broker) {}

  void Initialization() override;

  bool StartQuest(std::string_view questGiverId, std::string_view questId) override;
  bool CompleteQuest(std::string_view questGiverId) override;
  void ReduceQuestCooldownTimer(std::string_view questId, std::int64_t seconds) override;

  const QuestModel* GetCurrentQuest(std::string_view questGiverId) const override;
  const QuestModel* FindQuest(std::string_view questId) const override;
  int GetSecondsLeft(const QuestModel& quest) const override { return _book.GetSecondsLeft(quest); }

  const Signal<const QuestModel&>& QuestStarted() const override { return _started; }
  const Signal<const QuestModel&>& QuestCompleted() const override { return _completed; }
  const Signal<const QuestModel&>& QuestChanged() const override { return _changed; }

 private:
  void OnReceive(const MessageJourneyItemFound& message) override;
  /// Nothing is left half done by a reward that can't be granted.
  void Grant(const QuestModel& quest);
  void MoveOn();
  /// Saves and tells what is no longer as it was told last.
  void TellChanges();

  QuestBook& _book;
  IGarbageProgressUserModelController& _garbage;
  IKeysProgressUserModelController& _keys;
  IRegionUnlockProcessor& _regions;
  currencies::IRewardReceiver& _receiver;
  player_data::ISaveTriggerProvider& _save;
  MessageBroker& _broker;

  std::map<std::string, std::pair<QuestState, int>, std::less<>> _told;
  Signal<const QuestModel&> _started, _completed, _changed;

 public:
  Scope scope;
};

}  // namespace game::journey
