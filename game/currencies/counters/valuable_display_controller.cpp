#include "game/currencies/counters/valuable_display_controller.hpp"

#include "engine/async/waits.hpp"
#include "game/currencies/counters/valuable_counter.hpp"

namespace game::currencies {

/// How long the number stands before the next one comes.
constexpr double kReadSeconds = 0.5;

void ValuableDisplayController::Initialization() {
  const auto add = [this](const Valuable& type, int amount, int change) { Add({type, amount, change}); };
  _subscriptions.Add(_valuables.OnValuableChanged().Subscribe(add));
  _subscriptions.Add(_flights.Arrived().Subscribe(
      [this](const Valuable& type, int change) { Add({type, _flights.CountArrived(type), change}); }));
  _subscriptions.Add(_progress.OverrideCompleted().Subscribe([this] {
    _gains.clear();  // of another player
    scope.Cancel();
  }));
}

bool ValuableDisplayController::IsAvailable() const {
  return _removal.use_count() == 1 && (_grant.use_count() > 1 || !_states.IsLobbyState());
}

void ValuableDisplayController::Add(Gain gain) {
  if (gain.change <= 0 || !IsAvailable()) return;
  if (const auto waiting = std::ranges::find(_gains, gain.type, &Gain::type); waiting != _gains.end())
    *waiting = {gain.type, gain.amount, waiting->change + gain.change};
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
  while (!_gains.empty()) {
    // Whoever shows a gain themselves holds it back before the next frame.
    co_await Until([this] { return !_loader.IsActive(); });
    const Gain gain = _gains.front();
    _gains.pop_front();
    auto* teller = ValuableCounter::FindTeller(_world);
    if (!teller || _flights.GetHeldBack(gain.type).Get() > 0 || FindCounter(_world, gain.type)) continue;
    if (counter && counter.Get() != teller) counter->Rest();
    counter = teller;
    counter->Tell(gain.type, gain.amount - gain.change, gain.amount);
    co_await FirstOf(Delay(ValuableCounter::kTellSeconds), Until([&] { return !counter; }));
    if (counter)
      co_await Delay(kReadSeconds);
    else
      _gains.push_front(gain);  // it went with its window or scene: another one tells it
  }
}

}  // namespace game::currencies
