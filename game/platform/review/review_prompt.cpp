/*
 * Decides when to ask for a review and carries it out. Game events lead to TryAsk, which checks
 * the limits and then waits for a quiet moment before Ask opens the window. The window calls back
 * twice: once when shown, to count the prompt, and once if the player agrees, to launch the
 * store's prompt.
 */
#include "game/platform/review/review_prompt.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"

namespace game::platform {

bool IsPromptMoment(const player_data::ReviewPromptUserModel& asked, double secondsInGame, bool isForDevelopers) {
  constexpr int kMaxPrompts = 5, kMaxVisits = 2;
  // In seconds of play: after a prompt at 4000, the next may come from 5800 on.
  const double interval = isForDevelopers ? 60 : 30 * 60;
  return secondsInGame - asked.LastPromptSecondsPassedInGame >= interval && asked.TimesFakePopupShown < kMaxPrompts &&
         asked.TimesUserLaunchedNativePrompt < kMaxVisits;
}

void ReviewPrompt::OnReceive(const level::MessageItemFound& message) {
  constexpr int kItemsAfterWin = 10;
  // The win is used up only at the tenth item, because the count is tested first. Items one to
  // nine leave it waiting.
  if (message.FoundItemsSinceLevelStarted == kItemsAfterWin && std::exchange(_hasWon, false)) TryAsk();
}

void ReviewPrompt::OnReceive(const level::MessageValuableCollected& message) {
  if (message.ValuableType == currencies::Valuable(currencies::CurrencyType::Coin)) TryAsk();
}

void ReviewPrompt::TryAsk() {
  // One wait at a time: events during a pending or open prompt are dropped.
  if (_asking.IsIdle() && IsPromptMoment(_asked.GetData(), _time.GetSecondsPassedInGame(), _settings.WithDebugFeat))
    _asking.Start([this] { return AskWhenQuiet(); });
}

Task<> ReviewPrompt::AskWhenQuiet() {
  // Held until Ask has finished, so the turn covers the whole time the window is awaited.
  const auto turn = co_await _quiet.WaitToSell(ui::Sale::Review);
  co_await Ask();
}

Task<> ReviewPrompt::Ask() {
  const auto note = [this] {
    auto& asked = _asked.GetData();
    ++asked.TimesFakePopupShown;
    asked.LastPromptSecondsPassedInGame = _time.GetSecondsPassedInGame();
    _saving.RequestSave();
  };
  co_await _windows.Show<UIWindowReviewPrompt>(
      {note, [this] { scope.Start([this] { return LaunchNativePrompt(); }); }});
}

Task<> ReviewPrompt::LaunchNativePrompt() {
  constexpr double kPause = 2;
  // Counted and saved before the request, so a failed one also uses up one of the two visits.
  ++_asked.GetData().TimesUserLaunchedNativePrompt;
  _saving.RequestSave();
  co_await Delay(kPause);
  const ReviewRequest request = co_await _review.Request();
  if (request.error == ReviewError::NoError)
    co_await _review.Launch(request.information);
  else
    Logger("ReviewService").Debug("Error {0}", EnumName(request.error));
}

}  // namespace game::platform
