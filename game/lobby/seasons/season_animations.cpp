#include "game/lobby/seasons/season_animations.hpp"

#include "engine/async/waits.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/world.hpp"
#include "game/lobby/seasons/season_list.hpp"

namespace game::lobby {
namespace {

/// So that the player sees what was before it changes.
constexpr double kLookSeconds = 0.5;

}  // namespace

Task<> ClassicSeasonPreviewLobbyAnimationService::ScrollToView(std::string seasonId, bool instant, Token) {
  auto* list = _world.Find<SeasonList>();
  auto* season = list ? list->Find(seasonId) : nullptr;
  if (!season) co_return;
  const TouchLock::Guard guard(_touches, "ScrollToView");
  Tween scroll = list->ScrollTo(*season);
  if (instant) scroll.Finish();
  co_await scroll;
}

Task<> ClassicSeasonPreviewLobbyAnimationService::PlayLockAnimation(std::string seasonId, Token token) {
  return PlayLockThenUnlockAnimation(std::move(seasonId), {}, token);
}

Task<> ClassicSeasonPreviewLobbyAnimationService::PlayLockThenUnlockAnimation(std::string lockedSeasonId,
                                                                              std::string unlockedSeasonId, Token) {
  auto* list = _world.Find<SeasonList>();
  if (!list) co_return;
  const TouchLock::Guard guard(_touches, "PlayLockThenUnlockAnimation");
  Ref<SeasonView> locked = list->Find(lockedSeasonId), unlocked = list->Find(unlockedSeasonId);
  // Both look as they did before anything moves.
  if (unlocked)
    unlocked->Pretend(_rule.GetModel().CompletedSeasonLockerType == CompletedSeasonLockerType::Daily
                          ? SeasonState::LockVariantA
                          : SeasonState::Lock);
  if (locked) locked->Pretend(_states.GetUnlockedState(locked->GetSeason()));
  for (auto& season : {locked, unlocked}) {
    if (!season) continue;
    co_await list->ScrollTo(*season);
    co_await Delay(kLookSeconds);
    co_await season->Reveal();
  }
}

}  // namespace game::lobby
