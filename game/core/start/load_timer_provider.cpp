#include "game/core/start/load_timer_provider.hpp"

#include "engine/async/errors.hpp"
#include "engine/log/logger.hpp"
#include "services/crash_reports/crash_reports.hpp"

namespace game::core {
namespace {

std::int64_t ToMilliseconds(std::chrono::steady_clock::duration duration) {
  return std::chrono::duration_cast<std::chrono::milliseconds>(duration).count();
}

void Report(ICrashReports& crashReports, std::string_view key, std::int64_t milliseconds) {
  auto line = fmt::format("[Load Progress] {} : {} ms", key, milliseconds);
  CallGuarded([&] { crashReports.Log(line); });
  Log(LogLevel::Debug, std::move(line));
}

}  // namespace

LoadTimerProvider::LoadTimerProvider(ICrashReports& crashReports) : _crashReports(crashReports) { StartLoadingTimer(); }

void LoadTimerProvider::StartLoadingTimer() {
  if (!_isStopped && !_start) _start = Clock::now();
}

void LoadTimerProvider::TrackLoadTime(std::string_view key) {
  if (_isStopped) return;
  auto milliseconds = GetMilliseconds();
  _total += milliseconds;
  Report(_crashReports, key, milliseconds);
  _before = {};
  _start = Clock::now();
}

void LoadTimerProvider::PauseLoadingTimer() {
  if (!_start) return;
  _before += Clock::now() - *_start;
  _start.reset();
}

void LoadTimerProvider::StopLoadingTimer() {
  if (std::exchange(_isStopped, true)) return;
  _start.reset();
  Log(LogLevel::Debug, fmt::format("[Load Progress] Total : {} ms", _total));
  _stopped.Emit();
}

std::int64_t LoadTimerProvider::GetMilliseconds() const {
  return ToMilliseconds(_before + (_start ? Clock::now() - *_start : Clock::duration()));
}

Task<> TrackAsyncMethod(std::string key, std::function<Task<>()> step, ICrashReports* crashReports) {
  auto start = std::chrono::steady_clock::now();
  co_await step();
  Report(*crashReports, key, ToMilliseconds(std::chrono::steady_clock::now() - start));
}

}  // namespace game::core
