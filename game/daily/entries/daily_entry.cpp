#include "game/daily/entries/daily_entry.hpp"

namespace game::daily {

const Property<bool>& DailyEntry::IsActive() const {
  _isActive.Set(_services.features.IsUnlocked(GetFeature()));
  return _isActive;
}

Task<> DailyEntry::Open(ui::IWindowsService::Action onBack) {
  _services.broker.Publish(core::MessagePlacement(GetPlacement()));
  if (!_services.clock.IsSynced().Get()) {
    ui::WaitingScreenGuard waiting(_services.waiting);
    co_await core::HasServerTime(_services.clock);
  }
  if (!_services.errors.TryOpenNoInternetWindow()) OpenWindow(_services.windows, std::move(onBack));
}

}  // namespace game::daily
