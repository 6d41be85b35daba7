#include "game/ui/windows/quiet_moment.hpp"

#include "engine/async/waits.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::ui {

constexpr double kUntouchedSeconds = 2, kSecondsBetweenSales = 60;
/// Whoever has no more than these to find doesn't want to be held up.
constexpr int kLastFinds = 3;

void QuietMoment::Tick() {
  _untouchedSeconds = _input.GetTouches().empty() ? _untouchedSeconds + Now().unscaledFrame : 0;
  std::erase_if(_keepingAway, [](auto& one) { return one.expired(); });
  std::erase_if(_waiting, [](auto& one) { return one.holder.expired(); });
  if (_windows.AllClosedAndNotOpening() && !_tutorials.IsTutorialActive()) return;
  _lastWord = Now().game;
  if (_turn.sale && !_turn.holder.expired()) _sold = _turn.sale;
}

bool QuietMoment::IsFree() const {
  return std::ranges::all_of(_keepingAway, [](auto& one) { return one.expired(); }) && !_touches.IsLocked() &&
         _windows.AllClosedAndNotOpening() && !_loader.IsActive() && !_waitingScreen.IsOpen() &&
         !_tutorials.IsTutorialActive();
}

bool QuietMoment::IsQuiet() const {
  return IsFree() && !_tooltip.IsVisible().Get() && _untouchedSeconds >= kUntouchedSeconds;
}

std::shared_ptr<void> QuietMoment::KeepAway() {
  auto guard = std::make_shared<char>();
  _keepingAway.push_back(guard);
  return guard;
}

// ---- one after the other

Task<std::shared_ptr<void>> QuietMoment::TakeTurn(std::optional<Sale> sale) {
  const std::shared_ptr<void> turn = std::make_shared<char>();
  _waiting.push_back({turn, sale});
  co_await Until([&] { return IsNext(turn); });
  co_return turn;
}

/// Takes the turn at once: whoever is asked next in this frame comes too late.
bool QuietMoment::IsNext(const std::shared_ptr<void>& turn) {
  const auto first = std::ranges::find_if(
      _waiting, [this](auto& one) { return !one.holder.expired() && (!one.sale || CanSell(*one.sale)); });
  if (first == _waiting.end() || first->holder.lock() != turn || !IsQuiet()) return false;
  _turn = *first;
  _waiting.erase(first);
  _keepingAway.push_back(turn);
  return true;
}

// ---- who sells

bool QuietMoment::CanSell(Sale sale) const {
  if (_isNew || _sold.value_or(sale) != sale || Now().game - _lastWord < kSecondsBetweenSales) return false;
  const auto* level = _levels->FindMediator();
  return !level || !level->HasLevel() || level->GetAllHiddenObjects().GetNotFoundObjects().size() > kLastFinds;
}

void QuietMoment::OnReceive(const core::MessagePlacement& message) {
  if (message.Placement == core::placements::kLobbyEntered) Arrive(false);
  if (message.Placement == core::placements::kJourneyLaunch) Arrive(true);
}

void QuietMoment::Arrive(bool hasFinds) {
  _isNew = hasFinds;
  _sold.reset();
  if (hasFinds) _lastWord = Now().game;
}

Task<std::shared_ptr<void>> WaitUntil(IQuietMoment* quiet, std::function<bool()> holds) {
  for (;;) {
    co_await Until(holds);
    auto turn = co_await quiet->Wait();
    if (holds()) co_return turn;
  }
}

}  // namespace game::ui
