#include "game/core/timers/timer_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/loop/application.hpp"
#include "game/core/timers/timer.hpp"

namespace game::core {

TimerService::TimerService(IServerTimeProvider& serverTime, ILocalTimeProvider& localTime, Application& application)
    : _serverTime(serverTime), _localTime(localTime) {
  _onFocus = application.focusChanged.Subscribe([this](bool hasFocus) { _isLocalSynced.Set(hasFocus); });
}

std::unique_ptr<ITimer> TimerService::Create(const TimerModel& model, OnTick onTick, OnFinish onFinish) {
  const auto clock = model.IsServerTimeBased
                         ? TimerClock{[this] { return _serverTime.GetUtcTime(); }, _serverTime.IsSynced()}
                         : TimerClock{[this] { return _localTime.GetUtcTime(); }, _isLocalSynced};
  auto timer = std::make_unique<Timer>(clock, model, std::move(onTick), std::move(onFinish));
  _timers.PushBack(*timer);
  return timer;
}

Task<std::unique_ptr<ITimer>> TimerService::CreateSynced(TimerModel model, OnTick onTick, OnFinish onFinish,
                                                         Token token) {
  if (model.IsServerTimeBased) co_await Until(_serverTime.IsSynced()).Quiet(token);
  co_return Create(model, std::move(onTick), std::move(onFinish));
}

std::unique_ptr<ITimer> TimerService::Create(double secondsDuration, OnTick onTick, OnFinish onFinish) {
  return Create({_localTime.GetUtcTime().AddSeconds(secondsDuration)}, std::move(onTick), std::move(onFinish));
}

ITimer* TimerService::TryGetTimer(std::string_view key) const {
  for (Link* link = _timers.Next(); link != &_timers; link = link->Next())
    if (auto* timer = static_cast<Timer*>(link); timer->GetKey() == key) return timer;
  return nullptr;
}

}  // namespace game::core
