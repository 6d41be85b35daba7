#include "game/journey/quests/quest_book.hpp"

#include <set>

#include "game/journey/items/quest_things.hpp"

namespace game::journey {
namespace {

bool IsFirst(const JourneyQuestConfigData& row) {
  return row.QuestType == QuestType::Start || row.QuestType == QuestType::Single;
}
bool IsLast(const JourneyQuestConfigData& row) {
  return row.QuestType == QuestType::Finish || row.QuestType == QuestType::Single;
}

}  // namespace

// ---- tables

const QuestBook::Row* QuestBook::FindRow(std::string_view questId) const {
  const auto row = _rows.GetSheetData().find(questId);
  return row == _rows.GetSheetData().end() ? nullptr : &row->second;
}

std::vector<QuestBook::Chain> QuestBook::GetChains() const {
  std::vector<Chain> chains;
  for (auto& [id, row] : _rows.GetSheetData()) {
    if (chains.empty() || IsFirst(row)) chains.emplace_back();
    chains.back().push_back(&row);
  }
  return chains;
}

bool QuestBook::IsOpen(std::string_view regionId) const {
  const auto& open = _progress.GetData().MapUserModel.RegionUserModels;
  return std::ranges::find(open, regionId, &RegionUserModel::RegionID) != open.end();
}

int QuestBook::CountTimes(const Row& row) const {
  const auto& completed = GetSaved().CompletedQuestModels;
  const auto found = completed.find(row.ID);
  return found == completed.end() ? 0 : found->second.CompletedTimes;
}

// ---- what is saved

void QuestBook::Load() {
  _quests.clear(), _done.clear();
  auto& saved = GetSaved();
  for (auto& chain : GetChains())
    for (auto* row : chain)
      for (auto [quests, state] : {std::pair{&saved.InProgressQuests, QuestState::InProgress},
                                   std::pair{&saved.AvailableQuests, QuestState::Available},
                                   std::pair{&saved.CooldownQuests, QuestState::Cooldown}}) {
        const auto found = quests->find(row->ID);
        if (found == quests->end()) continue;
        auto& quest = Add(*row, *chain.back());
        quest._progress.Set(found->second._progress.Get());
        quest._expireCooldownTime = found->second._expireCooldownTime;
        quest._currentState.Set(state);
        if (state == QuestState::InProgress && saved.AvailableQuests.contains(row->ID)) CountAsFound(quest);
        break;
      }
  MoveOn();
}

void QuestBook::CountAsFound(QuestModel& quest) {
  // An older version has offered it again while it was under way.
  quest._progress.Set(quest.GetTarget());
  for (auto& region : _progress.GetData().MapUserModel.RegionUserModels)
    std::erase_if(region.QuestItemChains, [&](const ChainUserModel& things) {
      return !things._points.empty() && things._points.front().ItemId == quest.QuestItemCondition.ID;
    });
}

QuestModel& QuestBook::Add(const Row& row, const Row& last) {
  auto& quest = _quests.emplace_back();
  quest.ID = row.ID;
  quest.OpenedRegionID = row.OpenedRegionID;
  quest.QuestGiverID = row.CharacterID;
  quest.QuestItemCondition = row.QuestCondition;
  quest.QuestRepeatableType = row.QuestRepeatableType;
  const auto isDoneAgain = [this](const Row& done) {
    return done.QuestRepeatableType == QuestRepeatableType::CanBeRepeatable && CountTimes(done) > 0;
  };
  const bool isAgain = isDoneAgain(row) || isDoneAgain(last);
  const auto& variables = _variables.GetSheetData();
  quest.Rewards = isAgain ? row.AltRewards.value_or(row.rewards) : row.rewards;
  quest.Cooldown = !isAgain ? row.CoolDown : variables.empty() ? 0 : variables.begin()->second.RepeatQuestCooldown;
  return quest;
}

void QuestBook::Enter(QuestModel& quest, QuestState state) {
  quest._currentState.Set(state);
  auto& saved = GetSaved();
  auto& place = state == QuestState::Cooldown    ? saved.CooldownQuests
                : state == QuestState::Available ? saved.AvailableQuests
                : state == QuestState::Completed ? saved.CompletedQuests
                                                 : saved.InProgressQuests;
  for (auto* quests : {&saved.InProgressQuests, &saved.AvailableQuests, &saved.CooldownQuests})
    if (quests != &place) quests->erase(quest.ID);
  auto& record = place[quest.ID];
  record.ID = quest.ID;
  record._progress.Set(quest._progress.Get());
  record._expireCooldownTime = quest._expireCooldownTime;
  record._currentState.Set(state);
}

// ---- what is known of them

std::vector<QuestModel*> QuestBook::GetQuests() {
  std::vector<QuestModel*> quests;
  for (auto state : {QuestState::ReadyToComplete, QuestState::Available, QuestState::InProgress, QuestState::Cooldown})
    for (auto& quest : _quests)
      if (quest.GetState() == state && IsOpen(quest.OpenedRegionID)) quests.push_back(&quest);
  return quests;
}

QuestModel* QuestBook::Find(std::string_view questId) {
  const auto quest = std::ranges::find(_quests, questId, &QuestModel::ID);
  return quest == _quests.end() ? nullptr : &*quest;
}

int QuestBook::GetSecondsLeft(const QuestModel& quest) const {
  if (quest.Cooldown <= 0 || _settings.QuestsWithoutCooldown || !quest._expireCooldownTime.IsSet()) return 0;
  return int(std::clamp((quest._expireCooldownTime - _clock.GetUtcTime()).TotalSeconds(), 0., double(INT_MAX)));
}

bool QuestBook::HasQuestToTake() const {
  if (_progress.GetData().MapUserModel.RegionUserModels.empty()) return true;  // nobody has been there yet
  const auto& saved = GetSaved();
  const auto isThere = [this](const auto& quest) { return FindRow(quest.first) != nullptr; };
  if (std::ranges::any_of(saved.AvailableQuests, isThere)) return true;
  return std::ranges::any_of(saved.CooldownQuests, [&](auto& quest) {
    const auto* row = FindRow(quest.first);
    return row && IsOpen(row->OpenedRegionID) && quest.second._expireCooldownTime <= _clock.GetUtcTime();
  });
}

// ---- on their own

void QuestBook::MoveOn() {
  MoveChainsOn();
  if (BringBackSome()) MoveChainsOn();
}

void QuestBook::MoveChainsOn() {
  auto& saved = GetSaved();
  const auto isDone = [&](const Row* row) { return saved.CompletedQuests.contains(row->ID); };
  for (auto& chain : GetChains()) {
    const bool isAtOnce = chain.back()->QuestRepeatableType == QuestRepeatableType::Repeatable;
    if (isAtOnce && std::ranges::all_of(chain, isDone)) BringBack(chain);
    const auto next = std::ranges::find_if_not(chain, isDone);
    if (next == chain.end()) continue;
    const Row& row = **next;
    if (auto* quest = Find(row.ID)) {
      MoveOn(*quest);
    } else if (IsOpen(row.OpenedRegionID) || next != chain.begin()) {
      // The first one waits for its region, the others begin to wait when it is their turn.
      auto& coming = Add(row, *chain.back());
      coming._expireCooldownTime = _clock.GetUtcTime().AddSeconds(coming.Cooldown);
      Enter(coming, QuestState::Cooldown);
      MoveOn(coming);
    }
  }
}

void QuestBook::MoveOn(QuestModel& quest) {
  const int target = quest.GetTarget();
  switch (quest.GetState()) {
    case QuestState::Cooldown: {
      // A clock that was set back makes nobody wait for years.
      const DateTime latest = _clock.GetUtcTime().AddSeconds(quest.Cooldown);
      if (quest._expireCooldownTime > latest) quest._expireCooldownTime = latest;
      if (!IsOpen(quest.OpenedRegionID) || GetSecondsLeft(quest) > 0) return Enter(quest, QuestState::Cooldown);
      quest._expireCooldownTime = {};
      return Enter(quest, QuestState::Available);
    }
    case QuestState::InProgress:
    case QuestState::ReadyToComplete: {
      const int progress =
          quest.QuestItemCondition.IsGarbage
              ? _progress.GetData().GarbageUserModel.GarbageItemsFound.Get()
              // What no place has any more counts as found.
              : std::max(quest._progress.Get(),
                         target - CountLeft(_progress.GetData().MapUserModel, quest.QuestItemCondition.ID, _layouts));
      quest._progress.Set(std::min(progress, target));
      return Enter(quest, progress >= target ? QuestState::ReadyToComplete : QuestState::InProgress);
    }
    default:
      return;
  }
}

// ---- again

void QuestBook::BringBack(const Chain& chain) {
  for (auto* row : chain)
    if (row->QuestRepeatableType != QuestRepeatableType::OneTime) GetSaved().CompletedQuests.erase(row->ID);
}

bool QuestBook::BringBackSome() {
  const auto& regions = _regions.GetSheetData();
  const auto& variables = _variables.GetSheetData();
  if (variables.empty()) return false;
  std::string_view lastRegion;
  for (auto& [number, region] : regions)
    if (region.Status == data::ContentStatus::InGame) lastRegion = region.RegionID;
  for (auto& [id, row] : _rows.GetSheetData())
    if (row.OpenedRegionID == lastRegion && IsLast(row) && row.QuestRepeatableType != QuestRepeatableType::Repeatable &&
        CountTimes(row) == 0)
      return false;

  auto& saved = GetSaved();
  int missing = variables.begin()->second.RepeatQuestCount;
  std::set<std::string_view> busy;
  for (auto& quest : _quests) {
    missing -= quest.QuestRepeatableType == QuestRepeatableType::CanBeRepeatable;
    busy.insert(quest.QuestGiverID);
  }

  // Of each person, and of all of them, those done least often; else in the order in which they were first done.
  std::vector<std::pair<int, Chain>> candidates;
  const auto chains = GetChains();
  for (auto& [id, completed] : saved.CompletedQuestModels)
    for (auto& chain : chains)
      if (chain.back()->ID == id && chain.back()->QuestRepeatableType == QuestRepeatableType::CanBeRepeatable &&
          std::ranges::all_of(chain, [&](auto* row) { return saved.CompletedQuests.contains(row->ID); }))
        candidates.emplace_back(completed.CompletedTimes, chain);
  std::ranges::stable_sort(candidates, {}, [](auto& candidate) { return candidate.first; });
  bool hasCome = false;
  for (auto& [times, chain] : candidates) {
    if (missing <= 0) break;
    if (!busy.insert(chain.back()->CharacterID).second) continue;
    BringBack(chain);
    --missing, hasCome = true;
  }
  return hasCome;
}

// ---- what the player does

void QuestBook::Start(QuestModel& quest) {
  if (!quest.QuestItemCondition.IsGarbage)
    LayOut(_progress.GetData().MapUserModel, quest.QuestItemCondition, quest.QuestGiverID, _layouts);
  Enter(quest, QuestState::InProgress);
  MoveOn(quest);
}

std::vector<QuestModel*> QuestBook::CountFind(std::string_view itemId) {
  std::vector<QuestModel*> counted;
  for (auto& quest : _quests)
    if (quest.GetState() == QuestState::InProgress && !quest.QuestItemCondition.IsGarbage &&
        quest.QuestItemCondition.ID == itemId) {
      quest._progress.Set(quest._progress.Get() + 1);
      MoveOn(quest);
      counted.push_back(&quest);
    }
  return counted;
}

void QuestBook::Complete(QuestModel& quest) {
  const auto place = std::ranges::find(_quests, &quest, [](auto& any) { return &any; });
  _done.splice(_done.end(), _quests, place);
  Enter(quest, QuestState::Completed);
  auto& completed = GetSaved().CompletedQuestModels[quest.ID];
  completed.QuestID = quest.ID;
  ++completed.CompletedTimes;
}

void QuestBook::Shorten(QuestModel& quest, std::int64_t seconds) {
  if (quest.GetState() != QuestState::Cooldown) return;
  quest._expireCooldownTime = quest._expireCooldownTime.AddSeconds(-double(seconds));
  MoveOn(quest);
}

}  // namespace game::journey
