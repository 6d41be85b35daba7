#include "game/journey/guide/goal_hand.hpp"

#include "engine/async/waits.hpp"
#include "game/journey/hud/journey_goals.hpp"
#include "game/tutorials/api/stage.hpp"

namespace game::journey {

constexpr std::size_t kMostQuests = 5;
/// Until the last thing has arrived at its goal, and then for the hand.
constexpr double kFlightSeconds = 1.3, kHandSeconds = 3;

void GoalHand::Initialization() {
  scope.Add(_quests.QuestChanged().Subscribe([this](const QuestModel& quest) {
    if (!IsWanted(quest)) return;
    _progress.GetData().JourneyTutorialsModel.QuestsIDsHandShownOnGoals.push_back(quest.ID);
    _save.RequestSave();
    scope.Start([this, id = quest.ID] { return Show(id); });
  }));
}

bool GoalHand::IsWanted(const QuestModel& quest) const {
  if (quest.GetState() != QuestState::ReadyToComplete || quest.QuestItemCondition.IsGarbage) return false;
  if (!_wardrobe.HasOpenedEarlier() || !_preferences.Has(kPassTutorialKey) || _guide.IsRunning()) return false;
  const auto& shown = _progress.GetData().JourneyTutorialsModel.QuestsIDsHandShownOnGoals;
  return shown.size() < kMostQuests && std::ranges::find(shown, quest.ID) == shown.end();
}

Task<> GoalHand::Show(std::string questId) {
  co_await Delay(kFlightSeconds);
  // One after the other.
  const auto turn = std::make_shared<char>();
  while (!_turn.expired()) co_await NextFrame();
  _turn = turn;
  const auto* quest = _quests.FindQuest(questId);
  if (!quest || quest->GetState() != QuestState::ReadyToComplete) co_return;
  auto* goals = _world.Find<JourneyGoals>();
  const auto* card = goals->FindCard(questId);
  if (!card) co_return;
  goals->ScrollTo(*card);
  auto hand = _world.Find<tutorials::ITutorialStage>()->PointAt(card->GetObject());
  co_await Delay(kHandSeconds);
}

}  // namespace game::journey
