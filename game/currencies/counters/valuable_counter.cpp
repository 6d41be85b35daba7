#include "game/currencies/counters/valuable_counter.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/counters/valuable_flights.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {

COMPONENT(ValuableCounter);

constexpr float kRollSeconds = 0.5f, kTurnSeconds = 0.12f;

void ValuableCounter::Inject(IUserDataValuableStorageAdapter& valuables, const IValuablesAssetsProvider& pictures,
                             ValuableFlights& flights, player_data::IUserDataContainerBinder& progress,
                             IValuableDisplayController& controller) {
  _valuables = &valuables, _pictures = &pictures, _flights = &flights, _progress = &progress;
  _controller = &controller;
}

void ValuableCounter::OnCreated() {
  _scale = GetTransform().GetLocalScale();
  if (_currency) _state = *_currency;
  if (_metaBooster) _state = *_metaBooster;
  if (_ability) _state = *_ability;
}

void ValuableCounter::OnEnabled() {
  if (_tellsGains && GetObject().FindAbove<ui::BaseWindow>()) _access = _controller->ForceGrantAccess();
  SetState(_state);
}

void ValuableCounter::OnDisabled() {
  _access.reset();
  _subscriptions.Clear();
}

// ---- its own valuable

void ValuableCounter::SetState(std::optional<Valuable> type) {
  _subscriptions.Clear();
  _roll.Kill();
  _state = type;
  _told.reset();
  if (!type) return Show(nullptr, false);
  _goal = CountArrived();
  Show(_goal > 0 || _visibleWhenZero ? &*type : nullptr, true);
  Render(_goal);
  if (!IsRunning()) return;
  _subscriptions.Add(_valuables->GetReactiveProperty(*type).Changed().Subscribe([this](int) { Roll(); }));
  _subscriptions.Add(_flights->GetHeldBack(*type).Changed().Subscribe([this](int) { Roll(); }));
  // The amounts of another progress lie elsewhere.
  _subscriptions.Add(_progress->OverrideCompleted().Subscribe([this] { SetState(_state); }));
}

int ValuableCounter::CountArrived() const { return _flights->CountArrived(*_state); }

void ValuableCounter::Roll() {
  const int goal = CountArrived();
  if (std::exchange(_goal, goal) == goal) return;
  _roll.Kill();
  Show(&*_state, true);
  _roll = Counter(*this, _shown, goal, kRollSeconds, [this](int amount) { Render(amount); });
  if (goal > _shown) Sequence(*_icon).Append(Scale(*_icon, 1.3f, 0.1f)).Append(Scale(*_icon, 1, 0.2f));
}

// ---- gains of others

ValuableCounter* ValuableCounter::FindTeller(const World& world) {
  ValuableCounter* topmost = nullptr;
  for (auto* counter : world.FindAll<ValuableCounter>())
    if (counter->_tellsGains) topmost = counter;
  return topmost;
}

void ValuableCounter::Tell(const Valuable& type, int before, int after) {
  _subscriptions.Clear();
  _roll.Kill();
  const auto show = [=, this] {
    Show(&type, false);
    Render(before);
    Sequence(*_icon).Append(Scale(*_icon, 1.3f, 0.2f)).Append(Scale(*_icon, 1, 0.2f));
  };
  if (std::exchange(_told, type) == type)
    show();
  else
    TurnOver(show);
  _roll = Counter(*this, before, after, kRollSeconds, [this](int amount) {
            Render(amount);
          }).Delay(kTellSeconds - kRollSeconds);
}

void ValuableCounter::Rest() {
  _told.reset();
  TurnOver([this] { SetState(_state); });
}

void ValuableCounter::TurnOver(std::function<void()> show) {
  _turn.Kill();
  _turn = Sequence(*this)
              .Append(Scale(*this, {_scale.x, 0}, kTurnSeconds).Ease(Ease::InSine))
              .Call(std::move(show))
              .Append(Scale(*this, _scale, 2 * kTurnSeconds).Ease(Ease::OutBack));
}

// ---- what is seen

void ValuableCounter::Show(const Valuable* type, bool isOwn) {
  _plate->SetAlpha(bool(type));
  _plate->SetBlocksTouches(type);
  for (auto* button : {&_plus, &_information}) {
    (*button)->SetAlpha(isOwn);
    (*button)->SetBlocksTouches(isOwn);
  }
  if (type) _icon->SetSprite(_pictures->GetAmountSprite(*type));
}

void ValuableCounter::Render(int amount) {
  _shown = amount;
  _amount->SetText(std::to_string(amount));
}

IValuableCounter* FindCounter(const World& world, const Valuable& type) {
  const auto counters = world.FindAll<IValuableCounter>();
  const auto found = std::ranges::find(counters, type, &IValuableCounter::GetValuable);
  return found == counters.end() ? nullptr : *found;
}

}  // namespace game::currencies
