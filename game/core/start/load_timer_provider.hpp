#pragma once
#include <chrono>

#include "engine/container/implements.hpp"
#include "game/core/api/load_timer.hpp"

namespace game::core {

/// Writes to the log and to the crash reports how long each step of the first start took.
class LoadTimerProvider final : public Implements<ILoadTimerProvider> {
 public:
  explicit LoadTimerProvider(ICrashReports& crashReports);

  void StartLoadingTimer() override;
  void TrackLoadTime(std::string_view key) override;
  void PauseLoadingTimer() override;
  void StopLoadingTimer() override;
  const Signal<>& Stopped() const override { return _stopped; }

 private:
  using Clock = std::chrono::steady_clock;
  std::int64_t GetMilliseconds() const;

  ICrashReports& _crashReports;
  /// Nothing while it is paused.
  std::optional<Clock::time_point> _start;
  Clock::duration _before{};
  std::int64_t _total = 0;
  bool _isStopped = false;
  Signal<> _stopped;
};

}  // namespace game::core
