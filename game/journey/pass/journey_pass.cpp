#include "game/journey/pass/journey_pass.hpp"

#include "engine/log/logger.hpp"

namespace game::journey {

constexpr std::string_view kRegion = "region_1";

const PassMoment& JourneyPass::Update() {
  auto& pass = Get();
  const auto& regions = _progress.GetData().MapUserModel.RegionUserModels;
  if (!pass.IsUnlocked && std::ranges::count(regions, kRegion, &RegionUserModel::RegionID)) {
    pass.IsUnlocked = true;
    _saving.RequestSave();
  }
  GiveWaiting();
  _moment = GetPassMoment(pass, GetLists(), _clock);
  if (!_moment.IsNew) return _moment;
  pass = _moment.Pass;
  PayUnseen(_moment.LeftOver);
  return Update();  // a pass may have waited for the run that has begun
}

void JourneyPass::CountFind() {
  const PassList* list = Update().List;
  if (!list || _moment.Button == PassButtonState::Cooldown) return;
  ++GetProgress(list->ID).TotalItemCount;
  _saving.RequestSave();
  Update();
}

currencies::RevealedStages JourneyPass::Claim() {
  const PassList* list = Update().List;
  if (!list) return {};
  auto stages = journey::Claim(GetProgress(list->ID), *list);
  Pay(stages);
  Update();
  return stages;
}

void JourneyPass::Grant(const data::RewardJourneyPass& reward) {
  if (reward.ListId.empty()) return;
  Get().WaitingPasses.push_back(reward.ListId);
  Update();
}

void JourneyPass::GiveWaiting() {
  std::vector<currencies::RevealedStages> paid;
  std::erase_if(Get().WaitingPasses, [&](const std::string& id) {
    const auto& lists = GetLists();
    const auto list = std::find_if(std::ranges::find(lists, id, &PassList::ID), lists.end(),
                                   [this](auto& next) { return !GetProgress(next.ID).IsBought; });
    if (list == lists.end()) return false;
    paid.push_back(Buy(GetProgress(list->ID), *list));
    return true;
  });
  for (auto& stages : paid) PayUnseen(std::move(stages));
  if (!paid.empty()) _bought.Emit();
}

void JourneyPass::PayUnseen(currencies::RevealedStages stages) {
  Pay(stages);
  if (!stages.Stages.empty()) _unseen.push_back(std::move(stages));
}

currencies::RevealedStages JourneyPass::TakeUnseen() {
  if (_unseen.empty()) return {};
  auto first = std::move(_unseen.front());
  _unseen.pop_front();
  return first;
}

void JourneyPass::CountUnseen() {
  for (auto& paid : _unseen)
    for (auto& stage : paid.Stages) stage.Unseen = nullptr;
}

void JourneyPass::Pay(currencies::RevealedStages& stages) {
  for (auto& stage : stages.Stages) _receiver->Receive(stage.GetRewards());
  // Elsewhere it may take long until the player sees it.
  if (_states.IsJourneyState()) HoldBack(stages.Stages, *_flights);
  _saving.RequestSave();
}

currencies::ShownTrack JourneyPass::Show(const std::string& listId) {
  const PassList* list = FindList(GetLists(), listId);
  const auto& progress = GetProgress(listId);
  return {.Track = list->Track,
          .Points = progress.TotalItemCount,
          .SeenPoints = progress.LastItemShown,
          .End = GetEnd(progress, *list, _clock.GetUtcTime()),
          .ProductID = list->ProductId,
          .Offer = {"journey_pass_offer"},
          .HasPass = [this, listId] { return GetProgress(listId).IsBought; },
          .Bought = &_bought,
          .OnClosed =
              [this, listId, count = progress.TotalItemCount] {
                GetProgress(listId).LastItemShown = count;
                _saving.RequestSave();
              }};
}

JourneyPassListProgress& JourneyPass::GetProgress(const std::string& listId) { return FindOrAdd(Get(), listId); }

// ---- tables

const std::vector<PassList>& JourneyPass::GetLists() {
  if (!_lists) Read();
  return *_lists;
}

void JourneyPass::Read() {
  const auto find = [this](const std::string& id) {
    const auto& rows = _rewardRows.GetSheetData();
    const auto row = rows.find(id);
    if (row != rows.end()) return row->second.rewards;
    LogException(InformationException("The journey's pass has no reward " + id));
    return data::Rewards();
  };
  _lists.emplace();
  for (auto& [id, row] : _listRows.GetSheetData()) {
    PassList list{.ID = row.JourneyPassRewardListID,
                  .ProductId = row.GetStoreProductId(),
                  .Time = TimeSpan::FromSeconds(row.JourneyPassTime),
                  .Cooldown = TimeSpan::FromSeconds(row.Cooldown),
                  .LosesPurchase = row.canRepeat};
    for (auto& [number, stage] : _stageRows.GetSheetData())
      if (stage.ListID == list.ID &&
          !list.Track.TryAdd(stage.ItemsToFind, find(stage.SilverRewardID), find(stage.PlatinumRewardID)))
        LogException(InformationException(fmt::format("Stage {} of the pass {} asks for too little", number, list.ID)));
    if (row.JourneyPassTime > 0 && !list.Track.GetStages().empty())
      _lists->push_back(std::move(list));
    else
      LogException(InformationException("The pass " + list.ID + " has no stages or no time"));
  }
}

}  // namespace game::journey
