#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"

namespace game::core {

class ServerTimeCountdown final : public Implements<IServerTimeCountdown> {
 public:
  explicit ServerTimeCountdown(IServerTimeProvider& serverTime) : _serverTime(serverTime) {}

  std::optional<TimeSpan> TryGetUntilTomorrow() const override {
    if (!_serverTime.IsSynced().Get()) return std::nullopt;
    return _serverTime.GetServerTime().Date().AddDays(1).ToUtc() - _serverTime.GetUtcTime();
  }

 private:
  IServerTimeProvider& _serverTime;
};

}  // namespace game::core
