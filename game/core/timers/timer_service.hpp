#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/timers.hpp"

namespace game::core {

class TimerService final : public Implements<ITimerService> {
 public:
  TimerService(IServerTimeProvider& serverTime, ILocalTimeProvider& localTime)
      : _serverTime(serverTime), _localTime(localTime) {}

  std::unique_ptr<ITimer> Create(const TimerModel& model, OnTick onTick, OnFinish onFinish) override;
  std::unique_ptr<ITimer> Create(double secondsDuration, OnTick onTick, OnFinish onFinish) override;

 private:
  IServerTimeProvider& _serverTime;
  ILocalTimeProvider& _localTime;
  /// The device's clock needs nobody.
  Property<bool> _isLocalSynced{true};
};

}  // namespace game::core
