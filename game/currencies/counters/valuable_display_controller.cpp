#include "game/currencies/counters/valuable_display_controller.hpp"

#include "engine/async/waits.hpp"
#include "game/currencies/counters/valuable_counter.hpp"

namespace game::currencies {

/// How long the number stands before the next one comes.
constexpr double kReadSeconds = 0.5;

void ValuableDisplayController::Initialization() {
  _subscriptions.Add(_valuables.OnValuableChanged().Subscribe([this](const Valuable& type, int, int change) {
    if (change < 0 || IsAvailable()) Add({type, change});
  }));
  _subscriptions.Add(_flights.Arrived().Subscribe([this](const Valuable& type, int change) {
    // In the lobby, too: whoever held it back may have gone before they could show it.
    if (change > 0 ? !IsRemoved() : IsAvailable()) Add({type, change});
  }));
  _subscriptions.Add(_progress.OverrideCompleted().Subscribe([this] {
    _gains.clear();  // of another player
    scope.Cancel();
  }));
}

bool ValuableDisplayController::IsAvailable() const {
  // On the way to the lobby a window of the level before may still be there, below the loading screen.
  const bool isGranted = _grant.use_count() > 1 && !_loader.IsActive();
  return !IsRemoved() && (isGranted || !_states.IsLobbyState());
}

void ValuableDisplayController::Add(Gain gain) {
  if (const auto waiting = std::ranges::find(_gains, gain.type, &Gain::type); waiting != _gains.end())
    waiting->change += gain.change;
  else
    _gains.push_back(gain);
  if (scope.IsIdle()) scope.Start([this] { return Tell(); });
}

Task<> ValuableDisplayController::Tell() {
  Ref<ValuableCounter> counter;
  struct Guard {
    ~Guard() {
      if (counter) counter->Rest();
    }
    Ref<ValuableCounter>& counter;
  } guard{counter};
  const auto isCounted = [this](const Gain& gain) { return FindCounter(_world, gain.type) != nullptr; };
  const auto isCovered = [this] { return _loader.IsActive() || IsRemoved(); };
  while (!_gains.empty()) {
    // Whoever shows a gain themselves holds it back before the next frame.
    co_await Until([&] {
      const auto* teller = ValuableCounter::FindTeller(_world);
      return !isCovered() && !(teller && teller->IsRolling());
    });
    const Gain gain = _gains.front();
    _gains.pop_front();
    auto* teller = ValuableCounter::FindTeller(_world);
    if (gain.change <= 0 || !teller || isCounted(gain)) continue;
    if (counter && counter.Get() != teller) counter->Rest();
    counter = teller;
    const int amount = _flights.CountArrived(gain.type);
    counter->Tell(gain.type, amount - gain.change, amount);
    co_await FirstOf(Delay(ValuableCounter::kTellSeconds), Until([&] {
                       std::erase_if(_gains, isCounted);  // such as by a celebration, which is over before their turn
                       return !counter || isCovered();
                     }));
    if (counter && !isCovered())
      co_await Delay(kReadSeconds);
    else
      Add(gain);  // its window or scene goes, or something lies over it: it is told again
  }
}

}  // namespace game::currencies
