#pragma once
#include "engine/async/property.hpp"
#include "engine/container/container.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::ui {

/// Explains kinds of rewards, and knows which of them this device has explained already. Kinds without a title are
/// passed over.
class UITooltipRewardDescriptionService final
    : public Implements<IUITooltipRewardDescriptionService, IRewardTooltipFirstAppear> {
 public:
  UITooltipRewardDescriptionService(IUITooltip& tooltip, All<currencies::IRewardReceiveStrategy> strategies)
      : _tooltip(tooltip), _strategies(std::move(strategies)) {}

  Task<> Show(std::shared_ptr<const data::IReward> reward, Ref<Object> target, Token token) override;
  bool IsVisible() const override { return _tooltip.IsVisible().Get(); }
  void Hide() override { _tooltip.Hide(); }

  Task<> TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView) override;

 private:
  /// Amounts have their text in the catalogue; of every other reward the feature that grants it knows.
  currencies::RewardDescription Describe(const data::IReward& reward) const;

  IUITooltip& _tooltip;
  All<currencies::IRewardReceiveStrategy> _strategies;

 public:
  Scope scope;
};

}  // namespace game::ui
