#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/goals.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/quests/quests.hpp"

namespace game::journey {
namespace {

/// Puts what people have lost on the strip of goals, once the player's figure has heard of it, and takes away what it
/// has handed over. A tap on what is found hands it in.
class QuestGoals final : public Component {
 public:
  void Inject(IQuestsFacade& quests, data::ISheetDataProvider<JourneyItemSheetData>& items, IAvatarFacade& figure,
              MessageBroker& broker) {
    _quests = &quests, _items = &items, _figure = &figure, _broker = &broker;
  }
  void OnCreated() override {
    scope.Add(_quests->QuestChanged().Subscribe([this](const QuestModel& quest) { Add(quest); }));
    scope.Add(_quests->QuestCompleted().Subscribe([this](const QuestModel& quest) {
      if (quest.QuestItemCondition.IsGarbage || std::erase(_shown, quest.ID))
        scope.Start([this, &quest] { return Remove(quest); });
    }));
  }

 private:
  void Add(const QuestModel& quest) {
    const bool isUnderWay =
        quest.GetState() == QuestState::InProgress || quest.GetState() == QuestState::ReadyToComplete;
    if (!isUnderWay || quest.QuestItemCondition.IsGarbage || std::ranges::find(_shown, quest.ID) != _shown.end())
      return;
    _shown.push_back(quest.ID);
    JourneyGoal goal{.QuestID = quest.ID,
                     .ItemID = quest.QuestItemCondition.ID,
                     .GetProgress = [&quest] { return quest._progress.Get(); },
                     .Target = quest.GetTarget(),
                     .OnTap =
                         [this, &quest] {
                           if (quest.GetState() == QuestState::ReadyToComplete)
                             _quests->CompleteQuest(quest.QuestGiverID);
                         }};
    for (auto& [number, row] : _items->GetSheetData())
      if (row.ItemID == goal.ItemID) goal.NameKey = row.LocalizationKey, goal.Picture = FindSprite(row.Pic);
    scope.Start([this, goal = std::move(goal)]() -> Task<> {
      co_await NextFrame();
      co_await Leave(AvatarState::ReceiveQuest);
      _goals->Add(goal);
    });
  }
  Task<> Remove(const QuestModel& quest) {
    // Whoever has got it all says so.
    co_await NextFrame();
    co_await FirstOf(Next(_broker->Receive<MessagePersonSpeaks>()), Leave(AvatarState::CompleteQuest));
    if (quest.QuestItemCondition.IsGarbage)
      _goals->Refresh();  // the junk is counted again
    else
      _goals->Remove(quest.ID);
  }
  Task<> Leave(AvatarState state) {
    return Until(_figure->GetState(), [state](AvatarState now) { return now != state; });
  }

  Ref<IGoalsFacade> _goals;
  BOOST_DESCRIBE_CLASS(QuestGoals, (), (), (), (_goals))

  IQuestsFacade* _quests = nullptr;
  data::ISheetDataProvider<JourneyItemSheetData>* _items = nullptr;
  IAvatarFacade* _figure = nullptr;
  MessageBroker* _broker = nullptr;
  std::vector<std::string> _shown;
};
COMPONENT(QuestGoals);

/// Stands where there are no goals.
class NoGoalsHint final : public Component {
 public:
  void Inject(IQuestsFacade& quests, QuestBook& book) { _quests = &quests, _book = &book; }
  void OnCreated() override {
    const auto refresh = [this](const QuestModel&) { Refresh(); };
    scope.Add(_quests->QuestChanged().Subscribe(refresh));
    scope.Add(_quests->QuestCompleted().Subscribe(refresh));
    Refresh();
  }

 private:
  void Refresh() {
    auto& text = GetObject().Need<LocalizedText>();
    const auto quests = _book->GetQuests();
    const auto junk = std::ranges::find_if(quests, [](auto* quest) {  // which is no goal of its own
      return quest->QuestItemCondition.IsGarbage && quest->GetState() == QuestState::InProgress;
    });
    if (junk != quests.end()) return text.SetLocalizationKey("journey_junk_wanted", {}, {(*junk)->GetTarget()});
    const bool isAnybodyReady = !quests.empty() && quests.front()->GetState() != QuestState::Cooldown;
    text.SetLocalizationKey(isAnybodyReady ? "journey_no_goals" : "journey_no_quests");
  }

  IQuestsFacade* _quests = nullptr;
  QuestBook* _book = nullptr;
};
COMPONENT(NoGoalsHint);

}  // namespace
}  // namespace game::journey
