#pragma once
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/journey/api/progress.hpp"

namespace game::journey {

/// A list of the pass: how long it runs, and what it pays.
struct PassList {
  std::string ID, ProductId;
  TimeSpan Time, Cooldown;
  /// Has to be bought anew when it runs again.
  bool LosesPurchase = false;
  currencies::RewardTrack Track;
};

/// What a tap on the pass's button does.
enum class PassButtonState { OpenWindow, ReceiveReward, Cooldown };
BOOST_DESCRIBE_ENUM(PassButtonState, OpenWindow, ReceiveReward, Cooldown)

/// What the pass is like at a moment.
struct PassMoment {
  /// As it is to be saved, if that is new.
  JourneyPassUserModel Pass;
  bool IsNew = false;
  /// The list that runs, or rests after its run; null where there is none.
  const PassList* List = nullptr;
  PassButtonState Button = PassButtonState::OpenWindow;
  /// Of the run, or of the rest.
  DateTime End;
  /// Stages of a run that has just ended, which nobody had claimed: they are to be paid now.
  currencies::RevealedStages LeftOver;
};

/// Everything about the pass follows from what is saved and from the clock. A run ends when its time is up, or when
/// somebody who has bought it has reached everything; the next one begins after a rest. Its time begins, and is up,
/// only when the clock is certain.
PassMoment GetPassMoment(JourneyPassUserModel pass, const std::vector<PassList>& lists,
                         const core::IServerTimeProvider& clock);

/// Of the run, or of the rest. What has yet to begin begins now.
DateTime GetEnd(const JourneyPassListProgress& progress, const PassList& list, DateTime now);

/// Null for one that doesn't exist.
const PassList* FindList(const std::vector<PassList>& lists, std::string_view id);
/// What is saved of a list; added if nothing is.
JourneyPassListProgress& FindOrAdd(JourneyPassUserModel& pass, const std::string& listId);
/// Notes that all stages reached are paid, and returns what is to be paid for them.
currencies::RevealedStages Claim(JourneyPassListProgress& progress, const PassList& list);
/// Notes that the list is bought. What that adds to the stages reached is to be paid, once.
currencies::RevealedStages Buy(JourneyPassListProgress& progress, const PassList& list);

}  // namespace game::journey
