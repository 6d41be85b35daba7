#include "game/currencies/counters/valuable_counter.hpp"

#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "game/currencies/counters/valuable_flights.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::currencies {

COMPONENT(ValuableCounter);

void ValuableCounter::Inject(IUserDataValuableStorageAdapter& valuables, const IValuablesAssetsProvider& pictures,
                             ValuableFlights& flights, player_data::IUserDataContainerBinder& progress) {
  _valuables = &valuables, _pictures = &pictures, _flights = &flights, _progress = &progress;
}

void ValuableCounter::Show(const Valuable& type) {
  _valuable = type;
  _icon->SetSprite(_pictures->GetAmountSprite(type));
  _roll.Kill();
  Render(_goal = CountArrived());
  Appear();

  _subscriptions.Clear();
  if (!IsRunning()) return;
  _subscriptions.Add(_valuables->GetReactiveProperty(type).Changed().Subscribe([this](int) { Roll(); }));
  _subscriptions.Add(_flights->GetHeldBack(type).Changed().Subscribe([this](int) { Roll(); }));
  // The amounts of another progress lie elsewhere.
  _subscriptions.Add(_progress->OverrideCompleted().Subscribe([this] { Show(GetValuable()); }));
}

int ValuableCounter::CountArrived() const {
  return std::max(_valuables->GetReactiveProperty(*_valuable).Get() - _flights->GetHeldBack(*_valuable).Get(), 0);
}

void ValuableCounter::Roll() {
  const int goal = CountArrived();
  if (std::exchange(_goal, goal) == goal) return;
  _roll.Kill();
  Appear();
  _roll = Counter(*this, _shown, goal, _rollSeconds, [this](int amount) { Render(amount); }).Delay(_renderDelay);
  if (goal > _shown) Sequence(*_icon).Append(Scale(*_icon, 1.3f, 0.1f)).Append(Scale(*_icon, 1, 0.2f));
}

void ValuableCounter::Appear() {
  if (_hideDelay <= 0) return;
  const auto show = [&group = GetObject().GetOrAdd<CanvasGroup>()](bool isShown) {
    group.SetAlpha(isShown);
    group.SetBlocksTouches(isShown);
  };
  show(true);
  _hiding = After(_renderDelay + _rollSeconds + _hideDelay, [show] { show(false); });
}

void ValuableCounter::Render(int amount) {
  _shown = amount;
  _amount->SetText(std::to_string(amount));
}

}  // namespace game::currencies
