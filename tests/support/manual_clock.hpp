#pragma once
#include "engine/container/implements.hpp"
#include "game/core/api/clocks.hpp"

namespace game::core {

/// A clock that the test moves by hand.
struct ManualClock final : Implements<IServerTimeProvider, ILocalTimeProvider> {
  ManualClock() = default;
  explicit ManualClock(DateTime now) : now(now) {}
  DateTime GetUtcTime() const override { return now.ToUtc(); }
  const Property<bool>& IsSynced() const override { return isSynced; }
  const Property<bool>& IsCertain() const override { return isCertain; }
  Task<> ForceSync(Token) override { return {}; }

  DateTime now{2024, 3, 1, 12, 0, 0, DateTimeKind::Utc};
  Property<bool> isSynced{true}, isCertain{true};
};

}  // namespace game::core
