#include "engine/async/progress.hpp"

#include <chrono>
#include <numeric>

#include "engine/log/logger.hpp"

namespace engine {
namespace {

using Value = std::shared_ptr<Property<float>>;

constexpr double kPause = 0.1;
constexpr double kLastPause = 0.5;

Task<> Run(std::vector<std::function<Task<>()>> steps, Value value) {
  using Clock = std::chrono::steady_clock;
  std::string times;
  std::int64_t total = 0;
  for (std::size_t i = 0; i < steps.size(); ++i) {
    const auto start = Clock::now();
    co_await steps[i]();
    const auto milliseconds = std::chrono::duration_cast<std::chrono::milliseconds>(Clock::now() - start).count();
    total += milliseconds;
    times +=
        fmt::format("[Load Progress] Task {} : {} - {} ms\n", i, float(i) / float(steps.size()) * 100, milliseconds);
    value->Set(float(i + 1) / float(steps.size()));
    co_await Delay(i + 1 < steps.size() ? kPause : kLastPause);
  }
  value->Complete();
  Log(LogLevel::Debug, fmt::format("{}[Load Progress] Total : {} ms", times, total));
}

Task<> Follow(double seconds, Task<> work, Value value) {
  for (double start = Now().real; Now().real < start + seconds;) {
    value->Set(float((Now().real - start) / seconds));
    co_await NextFrame();
  }
  value->Set(1);
  co_await work;
  value->Complete();
}

}  // namespace

Progress RunSteps(std::vector<std::function<Task<>()>> steps) {
  Progress progress;
  progress.work = Run(std::move(steps), progress.value);
  return progress;
}

Progress CountParts(const Signal<>& partDone, int count, Task<> work) {
  Progress progress;
  auto subscription = partDone.Subscribe([value = progress.value, count, done = 0]() mutable {
    if (done == count) return;
    value->Set(float(++done) / float(count));
    if (done == count) value->Complete();
  });
  progress.work = KeepWhile(std::move(subscription), std::move(work));
  return progress;
}

Progress FollowTime(double seconds, Task<> work) {
  Progress progress;
  progress.work = Follow(seconds, std::move(work), progress.value);
  return progress;
}

std::function<void(float)> CompositeProgress::AddPart() {
  auto part = std::make_shared<float>(0.f);
  _parts.push_back(part);
  return [this, weak = std::weak_ptr(part)](float progress) {
    auto part = weak.lock();
    if (!part) return;
    *part = progress;
    float sum = std::accumulate(_parts.begin(), _parts.end(), 0.f, [](float s, auto& p) { return s + *p; });
    _value.Set(std::clamp(sum / float(_parts.size()), 0.f, 1.f));
  };
}

void CompositeProgress::Reset() {
  _parts.clear();
  _value.Set(0);
}

}  // namespace engine
