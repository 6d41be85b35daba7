#pragma once
#include "engine/async/link.hpp"
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/timers.hpp"

namespace engine {
class Application;
}

namespace game::core {

class TimerService final : public Implements<ITimerService> {
 public:
  TimerService(IServerTimeProvider& serverTime, ILocalTimeProvider& localTime, Application& application);

  std::unique_ptr<ITimer> Create(const TimerModel& model, OnTick onTick, OnFinish onFinish) override;
  Task<std::unique_ptr<ITimer>> CreateSynced(TimerModel model, OnTick onTick, OnFinish onFinish, Token token) override;
  std::unique_ptr<ITimer> Create(double secondsDuration, OnTick onTick, OnFinish onFinish) override;
  ITimer* TryGetTimer(std::string_view key) const override;

 private:
  IServerTimeProvider& _serverTime;
  ILocalTimeProvider& _localTime;
  /// Countdowns by the device's clock wait for a player who is away, and then make up for it.
  Property<bool> _isLocalSynced{true};
  Link _timers;
  Subscription _onFocus;

 public:
  Scope scope;
};

}  // namespace game::core
