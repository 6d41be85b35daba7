#include "game/lobby/api/feature_entry.hpp"

namespace game::lobby {

Task<> FeatureEntry::Open(ui::IWindowsService::Action onBack) {
  _services.broker.Publish(core::MessagePlacement(GetPlacement()));
  if (co_await CanSeeDays(_services)) OpenWindow(_services.windows, std::move(onBack));
}

Task<bool> CanSeeDays(FeatureEntry::Services services) {
  if (!services.clock.IsSynced().Get()) {
    const ui::WaitingScreenGuard waiting(services.waiting);
    co_await core::HasServerTime(services.clock);
  }
  co_return !services.errors.TryOpenNoInternetWindow();
}

}  // namespace game::lobby
