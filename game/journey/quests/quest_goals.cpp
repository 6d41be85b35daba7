#include "engine/container/container.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/journey/api/goals.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"

namespace game::journey {
namespace {

/// Puts what people have lost on the strip of goals. A tap on what is found hands it in.
class QuestGoals final : public Component {
 public:
  void Inject(IQuestsFacade& quests, data::ISheetDataProvider<JourneyItemSheetData>& items) {
    _quests = &quests, _items = &items;
  }
  void OnCreated() override {
    scope.Add(_quests->QuestChanged().Subscribe([this](const QuestModel& quest) { Add(quest); }));
    scope.Add(_quests->QuestCompleted().Subscribe([this](const QuestModel& quest) {
      if (quest.QuestItemCondition.IsGarbage) _goals->Refresh();  // it is gone
      if (std::erase(_shown, quest.ID)) _goals->Remove(quest.QuestItemCondition.ID);
    }));
  }

 private:
  void Add(const QuestModel& quest) {
    const bool isUnderWay =
        quest.GetState() == QuestState::InProgress || quest.GetState() == QuestState::ReadyToComplete;
    if (!isUnderWay || quest.QuestItemCondition.IsGarbage || std::ranges::find(_shown, quest.ID) != _shown.end())
      return;
    _shown.push_back(quest.ID);
    JourneyGoal goal{.ItemID = quest.QuestItemCondition.ID,
                     .GetProgress = [&quest] { return quest._progress.Get(); },
                     .Target = quest.GetTarget(),
                     .OnTap =
                         [this, &quest] {
                           if (quest.GetState() == QuestState::ReadyToComplete)
                             _quests->CompleteQuest(quest.QuestGiverID);
                         }};
    for (auto& [number, row] : _items->GetSheetData())
      if (row.ItemID == goal.ItemID) goal.NameKey = row.LocalizationKey, goal.Picture = FindSprite(row.Pic);
    _goals->Add(std::move(goal));
  }

  Ref<IGoalsFacade> _goals;
  BOOST_DESCRIBE_CLASS(QuestGoals, (), (), (), (_goals))

  IQuestsFacade* _quests = nullptr;
  data::ISheetDataProvider<JourneyItemSheetData>* _items = nullptr;
  std::vector<std::string> _shown;
};
COMPONENT(QuestGoals);

}  // namespace
}  // namespace game::journey
