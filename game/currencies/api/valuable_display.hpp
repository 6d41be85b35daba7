#pragma once
#include "game/core/api/valuable.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}

namespace game::currencies {

// Counters are templates: `<use template="ValuableCounter" currency="Star"/>` puts one on a screen or into a window.

/// Shows what the player has just got on its way to the counter. The player owns it all the same: whoever quits during
/// a flight has it.
struct IValuableFlights {
  virtual ~IValuableFlights() = default;
  /// Counters leave the amount out as long as anybody keeps this, and roll when it is let go.
  [[nodiscard]] virtual std::shared_ptr<void> HoldBack(const Valuable& type, int amount) = 0;
  /// From where the object appears to the counter on the screen, which leaves the amount out until it arrives. Without
  /// a counter it leaves at the top.
  virtual void Fly(const Valuable& type, int amount, const Object& from) = 0;
};

/// One reward with its picture and amount.
struct IRewardView {
  virtual ~IRewardView() = default;
  virtual const std::shared_ptr<const data::IReward>& GetReward() const = 0;
  virtual Object& GetIcon() const = 0;
};

/// Rewards side by side, each with its picture and amount: `<use template="RewardsRow"/>`. A tap on one explains it,
/// unless the template says `withTooltipOnClick="false"`.
struct IRewardsRow {
  virtual ~IRewardsRow() = default;
  /// In place of those before. What has no picture is left out.
  virtual void SetRewards(const data::Rewards& rewards) = 0;
};

}  // namespace game::currencies
