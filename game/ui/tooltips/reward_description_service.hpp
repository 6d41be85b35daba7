#pragma once
#include "engine/async/property.hpp"
#include "engine/container/implements.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::ui {

/// Knows a title and a text for each kind of reward; those without one are passed over.
class UITooltipRewardDescriptionService final : public Implements<IUITooltipRewardDescriptionService> {
 public:
  explicit UITooltipRewardDescriptionService(IUITooltip& tooltip) : _tooltip(tooltip) {}

  Task<> Show(std::shared_ptr<const data::IReward> reward, Ref<Canvas> canvas, Ref<Object> target,
              PivotType tooltipPivot, PivotType entityPivot, Token token) override;
  bool IsVisible() const override { return _tooltip.IsVisible().Get(); }
  void Hide() override { _tooltip.Hide(); }

 private:
  IUITooltip& _tooltip;

 public:
  Scope scope;
};

}  // namespace game::ui
