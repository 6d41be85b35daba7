#include "game/ui/windows/quiet_moment.hpp"

#include "engine/async/waits.hpp"

namespace game::ui {

constexpr double kUntouchedSeconds = 2;

void QuietMoment::Tick() {
  _untouchedSeconds = _input.GetTouches().empty() ? _untouchedSeconds + Now().unscaledFrame : 0;
  std::erase_if(_keepingAway, [](auto& one) { return one.expired(); });
  std::erase_if(_waiting, [](auto& one) { return one.expired(); });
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

Task<std::shared_ptr<void>> QuietMoment::Wait() {
  const std::shared_ptr<void> turn = std::make_shared<char>();
  _waiting.push_back(turn);
  co_await Until([&] { return IsNext(turn); });
  co_return turn;
}

/// Takes the turn at once: whoever is asked next in this frame comes too late.
bool QuietMoment::IsNext(const std::shared_ptr<void>& turn) {
  const auto first = std::ranges::find_if(_waiting, [](auto& one) { return !one.expired(); });
  if (first == _waiting.end() || first->lock() != turn || !IsQuiet()) return false;
  _waiting.erase(first);
  _keepingAway.push_back(turn);
  return true;
}

}  // namespace game::ui
