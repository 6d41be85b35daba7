#include "game/daily/calendar/weekly_rewards.hpp"

#include "engine/log/logger.hpp"

namespace game::daily {

using enum DailyRewardStatus;

constexpr int kWholeWeek = kDaysInWeek;
/// So far can the date go back with the time zone.
constexpr int kMostDaysBack = 2;
const Logger kLogger("WeeklyRewards");

void WeeklyRewards::Initialization() {
  scope.Add(_data.OnDataOverride().Subscribe([this] {
    Update();
    _updated.Emit();
  }));
  scope.Add(_clock.IsCertain().Bind([this](bool) { Update(); }));
}

void WeeklyRewards::OnReceive(const level::MessageEpisodeCompleted&) {
  if (!_clock.IsSynced().Get()) return;
  auto& model = GetModel();
  const DateTime now = _clock.GetServerTime();
  model.LastEpisodeCompletionTime = now;
  const int today = GetDayIndex(now);
  if (today < 0 || today >= kDaysInWeek || model.Statuses[std::size_t(today)] == Claimed) return;
  model.Statuses[std::size_t(today)] = ReadyToClaim;
  _updated.Emit();
}

// ---- the days

void WeeklyRewards::Update() {
  if (!_clock.IsSynced().Get() || GetWeeks().empty()) return;
  auto& model = GetModel();
  const DateTime today = GetToday(_clock);
  const int index = GetDayIndex(today);
  // A day that was there already can't come again, and no week ends by a wrong clock.
  const bool isLater = today > model.ForceUpdateDate.Date() || index < -kMostDaysBack;
  if (FindWeek(model.Bundle) && !(isLater && _clock.IsCertain().Get())) return;
  if (index < 0 || index >= kDaysInWeek) StartWeek(today);
  if (!FindWeek(model.Bundle)) model.Bundle = GetWeeks().begin()->first;
  UpdateDays(today);
  model.ForceUpdateDate = today;
  _saving.RequestSave();
  _updated.Emit();
}

void WeeklyRewards::StartWeek(DateTime today) {
  auto& model = GetModel();
  const Week* before = FindWeek(model.Bundle);
  const Week* next = before ? FindWeek(before->front()->nextBundle) : nullptr;
  model.Bundle = next ? next->front()->bundle : "";
  model.FirstRewardDate = today;
  model.IsExtraRewardClaimed = false;
  std::ranges::fill(model.Statuses, None);
}

void WeeklyRewards::UpdateDays(DateTime today) {
  auto& model = GetModel();
  const int index = GetDayIndex(today);
  for (int day = 0; day < kDaysInWeek; ++day) {
    auto& status = model.Statuses[std::size_t(day)];
    if (status == Claimed) continue;
    if (day < index)
      status = Missed;
    else if (day > index)
      status = WaitingTime;
    else
      status = model.LastEpisodeCompletionTime.Date() == today ? ReadyToClaim : WaitingEpisode;
  }
  OfferEarliestMissed();
}

void WeeklyRewards::OfferEarliestMissed() {
  bool isOffered = false;
  for (auto& status : GetModel().Statuses)
    if (status == Missed || status == ReadyToClaimForAd)
      status = std::exchange(isOffered, true) ? Missed : ReadyToClaimForAd;
}

// ---- the gifts

DailyRewardStatus WeeklyRewards::GetStatus(int day) const {
  const auto& model = GetModel();
  if (day < kDaysInWeek) return model.Statuses.at(std::size_t(day));
  if (model.IsExtraRewardClaimed) return Claimed;
  return std::ranges::all_of(model.Statuses, [](auto status) { return status == Claimed; }) ? ReadyToClaim
                                                                                            : WaitingTime;
}

data::Rewards WeeklyRewards::GetRewards(int day) const {
  const Week* week = FindWeek(GetModel().Bundle);
  return week ? week->at(std::size_t(day))->rewards : data::Rewards();
}

bool WeeklyRewards::IsAnyReadyToClaim() const {
  if (!_clock.IsSynced().Get()) return false;
  for (int day = 0; day <= kWholeWeek; ++day)
    if (GetStatus(day) == ReadyToClaim) return true;
  return false;
}

void WeeklyRewards::Claim(DateTime week, int day) {
  auto& model = GetModel();
  if (week != model.FirstRewardDate) return kLogger.Information("Day {0} of a week that is over was claimed", day);
  if (day == kWholeWeek) {
    model.IsExtraRewardClaimed = true;
  } else {
    model.Statuses.at(std::size_t(day)) = Claimed;
    OfferEarliestMissed();
    _broker.Publish(DailyRewardClaimedMessage());
  }
  _saving.RequestSave();
  _updated.Emit();
}

const OrderedMap<std::string, WeeklyRewards::Week>& WeeklyRewards::GetWeeks() const {
  if (_weeks) return *_weeks;
  _weeks.emplace();
  for (auto& [id, row] : _gifts.GetSheetData()) (*_weeks)[row.bundle].push_back(&row);
  std::vector<std::string> wrong;
  for (auto& [bundle, week] : *_weeks)
    if (week.size() != kDaysInWeek + 1) wrong.push_back(bundle);
  for (auto& bundle : wrong) {
    kLogger.Error("The week {0} has {1} gifts in place of 8", bundle, _weeks->at(bundle).size());
    _weeks->erase(bundle);
  }
  return *_weeks;
}

const WeeklyRewards::Week* WeeklyRewards::FindWeek(std::string_view bundle) const {
  const auto found = GetWeeks().find(bundle);
  return found == GetWeeks().end() ? nullptr : &found->second;
}

}  // namespace game::daily
