#include "engine/async/waits.hpp"
#include "game/core/api/clocks.hpp"

namespace game::core {
namespace {

constexpr double kPatienceSeconds = 6;

Task<bool> EndsInTime(Task<> task) {
  TokenSource limit;
  limit.CancelAfter(kPatienceSeconds);
  co_return co_await task.Quiet(limit.GetToken());
}

}  // namespace

Task<bool> HasServerTime(const IServerTimeProvider& clock) { return EndsInTime(Until(clock.IsSynced())); }

}  // namespace game::core
