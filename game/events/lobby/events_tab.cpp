#include "game/events/lobby/events_tab.hpp"

namespace game::events {

std::string EventsTab::GetLock() const {
  constexpr auto kFeature = tutorials::FeatureType::Events;
  return _features.IsUnlocked(kFeature) ? "" : _conditions.GetText(kFeature);
}

bool EventsTab::IsMarked() const {
  if (!_end.GetDue().empty()) return true;
  return !_hasLooked && std::ranges::any_of(_events.GetActiveEvents(), [this](auto* event) {
    return _tickets.GetData().GetAmount(_events.GetTickets(*event)) > 0;
  });
}

Task<bool> EventsTab::Prepare(Token) {
  if (!_clock.IsSynced().Get()) {
    const ui::WaitingScreenGuard waiting(_waiting);
    co_await core::HasServerTime(_clock);
  }
  co_return !_errors.TryOpenNoInternetWindow();
}

}  // namespace game::events
