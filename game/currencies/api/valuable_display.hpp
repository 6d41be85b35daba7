#pragma once
#include "engine/async/property.hpp"
#include "game/core/api/valuable.hpp"
#include "game/data/api/rewards.hpp"

namespace engine {
class Object;
}

namespace game::currencies {

// Counters are templates: `<use template="ValuableCounter" currency="Star"/>` puts one on a screen or into a window.
//
// Whatever else the player gains is told by the topmost counter that says `tellsGains="true"`: it turns over to each
// gain in turn, and then back to its own amount. One without an amount of its own comes for gains only. So every screen
// and window where something can be gained needs such a counter, and nobody needs to tell a gain themselves.

/// Shows how many of a valuable the player has, be it on the button that uses them. Gains fly to it.
struct IValuableCounter {
  virtual ~IValuableCounter() = default;
  /// None while it shows none.
  virtual std::optional<Valuable> GetValuable() const = 0;
  virtual Object& GetIcon() const = 0;
};

/// Decides whether gains are told. In the lobby they aren't, unless they were held back, a window with such a counter
/// is open or somebody else wants it; the levels of events have no such counter.
struct IValuableDisplayController {
  virtual ~IValuableDisplayController() = default;
  /// As long as anybody keeps what this returns.
  [[nodiscard]] virtual std::shared_ptr<void> ForceGrantAccess() = 0;
  /// The same, and it wins.
  [[nodiscard]] virtual std::shared_ptr<void> ForceRemoveAccess() = 0;
};

/// Shows what the player has just got on its way to the counter. The player owns it all the same: whoever quits during
/// a flight has it.
struct IValuableFlights {
  virtual ~IValuableFlights() = default;
  /// Counters leave the amount out as long as anybody keeps this, and roll when it is let go.
  [[nodiscard]] virtual std::shared_ptr<void> HoldBack(const Valuable& type, int amount) = 0;
  /// What counters leave out now.
  virtual const Property<int>& GetHeldBack(const Valuable& type) = 0;
  /// How many of those that the player has counters show. One that still flies can be used, too.
  int CountArrived(const Valuable& type, int owned) { return std::max(owned - GetHeldBack(type).Get(), 0); }
  /// From where the object appears to the counter on the screen, which leaves the amount out until it arrives, or else
  /// to the one that tells gains. Without either it leaves at the top.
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
