#include "game/journey/pass/pass_moment.hpp"

namespace game::journey {
namespace {

const PassList* Find(const std::vector<PassList>& lists, const std::string& id) {
  const auto found = std::ranges::find(lists, id, &PassList::ID);
  return found == lists.end() ? nullptr : &*found;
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

JourneyPassListProgress& FindOrAdd(JourneyPassUserModel& pass, const std::string& listId) {
  const auto found = std::ranges::find(pass.PassProgress, listId, &JourneyPassListProgress::ID);
  if (found != pass.PassProgress.end()) return *found;
  return pass.PassProgress.emplace_back(JourneyPassListProgress{.ID = listId, .LastPlatinumStageReceived = 0});
}

bool HasUnclaimed(const JourneyPassListProgress& progress, const PassList& list) {
  return list.Track.GetReached(progress.TotalItemCount) > progress.LastStageRewardReceived;
}

currencies::RevealedStages Claim(JourneyPassListProgress& progress, const PassList& list) {
  const int reached = list.Track.GetReached(progress.TotalItemCount), platinum = GetPaidPlatinum(progress);
  auto stages = list.Track.GetUnpaid(reached, progress.LastStageRewardReceived, progress.IsBought ? platinum : reached);
  progress.LastStageRewardReceived = std::max(progress.LastStageRewardReceived, reached);
  progress.LastPlatinumStageReceived = progress.IsBought ? std::max(platinum, reached) : platinum;
  return Reveal(std::move(stages), progress);
}

currencies::RevealedStages Buy(JourneyPassListProgress& progress, const PassList* list) {
  const int reached = list ? list->Track.GetReached(progress.TotalItemCount) : 0, paid = GetPaidPlatinum(progress);
  progress.IsBought = true;
  progress.LastPlatinumStageReceived = std::max(paid, reached);
  return list ? Reveal(list->Track.GetUnpaid(reached, reached, paid), progress) : currencies::RevealedStages();
}

PassMoment GetPassMoment(JourneyPassUserModel pass, const std::vector<PassList>& lists, DateTime now) {
  PassMoment moment;
  const auto current = std::ranges::find_if(pass.PassProgress, [&](const JourneyPassListProgress& progress) {
    return (progress.IsActive || progress.isCoolDown) && Find(lists, progress.ID);
  });
  if (pass.IsUnlocked && !lists.empty()) {
    const bool isFirst = current == pass.PassProgress.end();
    moment.List = isFirst ? &lists.front() : Find(lists, current->ID);
    if (isFirst) Begin(FindOrAdd(pass, moment.List->ID), now), moment.IsNew = true;

    auto* progress = &FindOrAdd(pass, moment.List->ID);
    const bool isComplete = progress->IsBought && moment.List->Track.IsComplete(progress->TotalItemCount);
    if (progress->IsActive && (isComplete || now >= progress->StartDate + moment.List->Time)) {
      moment.LeftOver = Claim(*progress, *moment.List);
      End(*progress, now);
      moment.IsNew = true;
    }
    if (progress->isCoolDown && now >= progress->FinishDate + moment.List->Cooldown) {
      progress->isCoolDown = false;
      if (moment.List != &lists.back())
        progress = &FindOrAdd(pass, (++moment.List)->ID);
      else if (moment.List->LosesPurchase)
        progress->IsBought = false;
      Begin(*progress, now);
      moment.IsNew = true;
    }

    if (progress->isCoolDown)
      moment.Button = PassButtonState::Cooldown;
    else if (HasUnclaimed(*progress, *moment.List))
      moment.Button = PassButtonState::ReceiveReward;
    moment.End =
        progress->isCoolDown ? progress->FinishDate + moment.List->Cooldown : progress->StartDate + moment.List->Time;
  }
  moment.Pass = std::move(pass);
  return moment;
}

}  // namespace game::journey
