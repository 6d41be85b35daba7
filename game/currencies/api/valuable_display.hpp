#pragma once
#include "engine/async/task.hpp"
#include "game/core/api/valuable.hpp"
#include "game/shop/api/shop_bundle.hpp"

namespace engine {
class Object;
}

namespace game::currencies {

/// What the counter at the top of the screen shows.
struct ValuableDisplayState {
  Valuable ValuableType;
  /// A button that explains it.
  bool WithInformation = false;
  /// A plus that leads there.
  std::optional<shop::ShopBundle> FocusBundleType;
  bool IsVisibleWhenZero = true;
  /// Before a gain is counted.
  float DelayPositiveChangeUpdate = 0;
};

/// The counter of valuables over windows and the HUD.
struct IValuableDisplayController {
  virtual ~IValuableDisplayController() = default;
  /// Ends when it is shown.
  virtual Task<> SetState(ValuableDisplayState state) = 0;
  virtual void ClearState() = 0;

  // As long as anybody keeps what these return. Removing wins.
  [[nodiscard]] virtual std::shared_ptr<void> ForceGrantAccess() = 0;
  [[nodiscard]] virtual std::shared_ptr<void> ForceRemoveAccess() = 0;

  /// Where collected valuables fly to.
  virtual Object& GetRectTransform() const = 0;
};

/// A window that wants a counter above it.
struct IValuableAmountWindow {
  virtual ~IValuableAmountWindow() = default;
  virtual std::optional<Valuable> GetValuableAmount() const = 0;
};

/// One whose counter can be tapped.
struct IButtonValuableAmountWindow : virtual IValuableAmountWindow {
  virtual void OnClick() = 0;
};

/// Plays its own effects, so that its counters change at once.
struct IValuableAmountWindowCustomEffectRewards {
  virtual ~IValuableAmountWindowCustomEffectRewards() = default;
};

}  // namespace game::currencies
