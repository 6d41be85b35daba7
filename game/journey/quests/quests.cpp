#include "game/journey/quests/quests.hpp"

#include "engine/log/logger.hpp"
#include "game/journey/api/abilities.hpp"

namespace game::journey {

void Quests::Initialization() {
  _book.Load();
  TellChanges();
  scope.Add(_regions.RegionUnlocked().Subscribe([this](const std::string&) { MoveOn(); }));
  scope.Add(_garbage.GetCurrentGarbage().Changed().Subscribe([this](int) { MoveOn(); }));
  scope.Add(Every(1, 1, [this] { MoveOn(); }));
}

// ---- what others see

const QuestModel* Quests::GetCurrentQuest(std::string_view questGiverId) const {
  for (auto* quest : _book.GetQuests())
    if (quest->QuestGiverID == questGiverId) return quest;
  return nullptr;
}

const QuestModel* Quests::FindQuest(std::string_view questId) const { return _book.Find(questId); }

void Quests::MoveOn() {
  _book.MoveOn();
  TellChanges();
}

void Quests::TellChanges() {
  decltype(_told) now;
  std::vector<const QuestModel*> changed;
  for (auto* quest : _book.GetQuests()) {
    const std::pair state{quest->GetState(), quest->_progress.Get()};
    now[quest->ID] = state;
    if (const auto told = _told.find(quest->ID); told == _told.end() || told->second != state) changed.push_back(quest);
  }
  _told = std::move(now);
  if (!changed.empty()) _save.RequestSave();
  for (auto* quest : changed) _changed.Emit(*quest);
}

// ---- what the player does

bool Quests::StartQuest(std::string_view questGiverId, std::string_view questId) {
  QuestModel* started = nullptr;
  for (auto* quest : _book.GetQuests())
    if (quest->QuestGiverID == questGiverId && quest->GetState() == QuestState::Available &&
        (!started || quest->ID == questId))
      started = quest;
  if (!started) return false;
  _book.Start(*started);
  Log(LogLevel::Debug, "Quest started questID " + started->ID);
  TellChanges();
  _started.Emit(*started);
  return true;
}

void Quests::OnReceive(const MessageJourneyItemFound& message) {
  for (auto* quest : _book.CountFind(message.ItemID)) {
    Log(LogLevel::Debug, fmt::format("Quest {} progress {}", quest->ID, quest->_progress.Get()));
    _broker.Publish(JourneyQuestItemFoundMessage());
  }
  TellChanges();
}

bool Quests::CompleteQuest(std::string_view questGiverId) {
  const auto quests = _book.GetQuests();
  const auto found = std::ranges::find_if(quests, [&](auto* quest) {
    return quest->QuestGiverID == questGiverId && quest->GetState() == QuestState::ReadyToComplete;
  });
  if (found == quests.end()) return false;
  QuestModel& quest = **found;
  _book.Complete(quest);
  CallGuarded([&] { Grant(quest); });
  if (quest.QuestItemCondition.IsGarbage) _garbage.ChangeWithClampCheck(-quest.GetTarget());
  _save.RequestSave();
  Log(LogLevel::Debug, fmt::format("Quest {} from {} completed!", quest.ID, questGiverId));
  MoveOn();
  _completed.Emit(quest);
  _broker.Publish(JourneyQuestCompletedMessage());
  return true;
}

void Quests::ReduceQuestCooldownTimer(std::string_view questId, std::int64_t seconds) {
  auto* quest = _book.Find(questId);
  if (!quest || quest->GetState() != QuestState::Cooldown) return;
  _book.Shorten(*quest, seconds);
  _save.RequestSave();
  TellChanges();
}

// ---- rewards

void Quests::Grant(const QuestModel& quest) {
  if (GetRewardItemID(quest).empty())
    return Log(LogLevel::Warning, fmt::format("Quest {} has no reward that can be given", quest.ID));
  const auto& reward = quest.Rewards.front();
  if (dynamic_cast<const data::RewardKey*>(reward.get())) return _keys.Change(1);
  _receiver.Receive(reward);
}

std::string GetRewardItemID(const QuestModel& quest) {
  if (quest.Rewards.empty()) return {};
  const data::IReward* reward = quest.Rewards.front().get();
  const auto getName = [](std::string_view prefix, auto type) {
    std::string name(EnumName(type));
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    return std::string(prefix) + name;
  };
  if (dynamic_cast<const data::RewardKey*>(reward)) return "item_key";
  if (auto* booster = dynamic_cast<const data::RewardBooster*>(reward))
    return getName("item_booster_", booster->BoosterType);
  if (auto* booster = dynamic_cast<const data::RewardMetaBooster*>(reward))
    return getName("item_metabooster_", booster->MetaBoosterType);
  if (auto* piece = dynamic_cast<const data::RewardWardrobeItem*>(reward)) return piece->ItemID;
  if (auto* ability = dynamic_cast<const data::RewardAbility*>(reward)) return GetAbilityItemID(ability->AbilityType);
  return {};
}

std::string GetAbilityItemID(AbilityType ability) {
  switch (ability) {
    case AbilityType::Staff:
      return "item_special_staff";
    case AbilityType::Fairy:
      return "item_special_fairy";
    case AbilityType::Butterfly:
      return "item_special_butterflly";
    case AbilityType::Crystal:
      return "item_special_magic_crystal";
    case AbilityType::Windhorn:
      return "item_special_windhorn";
    case AbilityType::Magnet:
      return "item_special_magnet";
    case AbilityType::None:
      break;
  }
  return {};
}

}  // namespace game::journey
