#include "game/journey/pass/pass_moment.hpp"

namespace game::journey {
namespace {

/// The one that runs or rests; null where none does.
JourneyPassListProgress* FindCurrent(JourneyPassUserModel& pass, const std::vector<PassList>& lists) {
  for (auto& progress : pass.PassProgress)
    if ((progress.IsActive || progress.isCoolDown) && FindList(lists, progress.ID)) return &progress;
  return nullptr;
}

/// Older saves say only how far a bought list was claimed, and platinum was paid with that.
int GetPaidPlatinum(const JourneyPassListProgress& progress) {
  if (progress.LastPlatinumStageReceived >= 0) return progress.LastPlatinumStageReceived;
  return progress.IsBought ? progress.LastStageRewardReceived : 0;
}

void Begin(JourneyPassListProgress& progress, DateTime now) {
  progress = {.ID = progress.ID,
              .StartDate = now,
              .LastPlatinumStageReceived = 0,
              .IsBought = progress.IsBought,
              .IsActive = true};
}

void End(JourneyPassListProgress& progress, DateTime now) {
  progress.FinishDate = now;
  progress.IsActive = false;
  progress.IsFinished = progress.isCoolDown = true;
}

/// Stages that were paid, with the way to the first of them as the player last saw it.
currencies::RevealedStages Reveal(std::vector<currencies::RewardStage> stages,
                                  const JourneyPassListProgress& progress) {
  if (stages.empty()) return {};
  const auto& first = stages.front();
  const int shown = std::clamp(progress.LastItemShown - (first.Points - first.Size), 0, first.Size);
  return {.Stages = std::move(stages), .Progress = shown, .HasPass = progress.IsBought};
}

}  // namespace

const PassList* FindList(const std::vector<PassList>& lists, std::string_view id) {
  const auto found = std::ranges::find(lists, id, &PassList::ID);
  return found == lists.end() ? nullptr : &*found;
}

JourneyPassListProgress& FindOrAdd(JourneyPassUserModel& pass, const std::string& listId) {
  const auto found = std::ranges::find(pass.PassProgress, listId, &JourneyPassListProgress::ID);
  if (found != pass.PassProgress.end()) return *found;
  return pass.PassProgress.emplace_back(JourneyPassListProgress{.ID = listId, .LastPlatinumStageReceived = 0});
}

currencies::RevealedStages Claim(JourneyPassListProgress& progress, const PassList& list) {
  const int reached = list.Track.GetReached(progress.TotalItemCount), platinum = GetPaidPlatinum(progress);
  auto stages = list.Track.GetUnpaid(reached, progress.LastStageRewardReceived, progress.IsBought ? platinum : reached);
  progress.LastStageRewardReceived = std::max(progress.LastStageRewardReceived, reached);
  progress.LastPlatinumStageReceived = progress.IsBought ? std::max(platinum, reached) : platinum;
  return Reveal(std::move(stages), progress);
}

currencies::RevealedStages Buy(JourneyPassListProgress& progress, const PassList& list) {
  const int reached = list.Track.GetReached(progress.TotalItemCount), paid = GetPaidPlatinum(progress);
  progress.IsBought = true;
  progress.LastPlatinumStageReceived = std::max(paid, reached);
  return Reveal(list.Track.GetUnpaid(reached, reached, paid), progress);
}

DateTime GetEnd(const JourneyPassListProgress& progress, const PassList& list, DateTime now) {
  const DateTime since = progress.isCoolDown ? progress.FinishDate : progress.StartDate;
  return (since.IsSet() ? since : now) + (progress.isCoolDown ? list.Cooldown : list.Time);
}

PassMoment GetPassMoment(JourneyPassUserModel pass, const std::vector<PassList>& lists,
                         const core::IServerTimeProvider& clock) {
  PassMoment moment{.Pass = std::move(pass)};
  if (!moment.Pass.IsUnlocked || lists.empty()) return moment;

  const bool isCertain = clock.IsCertain().Get();
  const DateTime now = clock.GetUtcTime(), date = isCertain ? now : DateTime();  // or set later
  auto* progress = FindCurrent(moment.Pass, lists);
  if (!progress) {
    progress = &FindOrAdd(moment.Pass, lists.front().ID);
    Begin(*progress, date);
    moment.IsNew = true;
  }
  const PassList* list = FindList(lists, progress->ID);
  DateTime& since = progress->isCoolDown ? progress->FinishDate : progress->StartDate;
  if (isCertain && (!since.IsSet() || core::IsFromWrongClock(since, now))) {
    since = now;
    moment.IsNew = true;
  }
  const auto isOver = [&] { return isCertain && now >= GetEnd(*progress, *list, now); };

  const bool isComplete = progress->IsBought && list->Track.IsComplete(progress->TotalItemCount);
  if (progress->IsActive && (isComplete || isOver())) {
    moment.LeftOver = Claim(*progress, *list);
    End(*progress, date);
    moment.IsNew = true;
  }

  if (progress->isCoolDown && isOver()) {
    progress->isCoolDown = false;
    if (list != &lists.back())
      progress = &FindOrAdd(moment.Pass, (++list)->ID);
    else if (list->LosesPurchase)
      progress->IsBought = false;
    Begin(*progress, date);
    moment.IsNew = true;
  }

  moment.List = list;
  moment.End = GetEnd(*progress, *list, now);
  const bool hasReward = list->Track.GetReached(progress->TotalItemCount) > progress->LastStageRewardReceived;
  moment.Button = progress->isCoolDown ? PassButtonState::Cooldown
                  : hasReward          ? PassButtonState::ReceiveReward
                                       : PassButtonState::OpenWindow;
  return moment;
}

}  // namespace game::journey
