#include "game/devtools/clocks/clocks.hpp"

#include "engine/loop/application.hpp"
#include "services/device/device.hpp"

namespace game::devtools {
namespace {

/// Calls `handler` at each change of it.
template <class F>
void Follow(const DateTimeOffset& offset, Bag& changes, F handler) {
  changes.Add(offset.Offset.Changed().Subscribe([handler](TimeSpan) { handler(); }));
  changes.Add(offset.UseDeviceTime.Changed().Subscribe([handler](bool) { handler(); }));
}

}  // namespace

ServerTimeProviderDevDecorator::ServerTimeProviderDevDecorator(Inner<core::IServerTimeProvider> clock,
                                                               Developers& developers, IDevice& device)
    : _clock(clock), _offset(developers.serverTime), _device(device) {
  _changes.Add(_clock->IsSynced().Bind([this](bool isSynced) { _isSynced.Set(isSynced); }));
  Follow(_offset, _changes, [this] { Pulse(); });
}

DateTime ServerTimeProviderDevDecorator::GetUtcTime() const {
  return _offset.UseDeviceTime.Get() ? _device.GetUtcTime() : _clock->GetUtcTime() + _offset.Offset.Get();
}

void ServerTimeProviderDevDecorator::Pulse() {
  _isSynced.Set(false);
  _isSynced.Set(true);
  _isSynced.Set(_clock->IsSynced().Get());
}

LocalTimerProviderDevDecorator::LocalTimerProviderDevDecorator(Inner<core::ILocalTimeProvider> clock,
                                                               Developers& developers, Application& application)
    : _clock(clock), _offset(developers.localTime) {
  Follow(_offset, _changes, [&application] {
    application.focusChanged.Emit(false);
    application.focusChanged.Emit(true);
  });
}

DateTime LocalTimerProviderDevDecorator::GetUtcTime() const {
  return _offset.UseDeviceTime.Get() ? _clock->GetUtcTime() : _clock->GetUtcTime() + _offset.Offset.Get();
}

}  // namespace game::devtools
