#pragma once
#include "engine/async/property.hpp"
#include "engine/container/implements.hpp"
#include "game/ui/api/tooltip.hpp"

namespace engine {
class Preferences;
}
namespace game::data {
struct ISeasonConfigsProvider;
}

namespace game::ui {

/// Knows a title and a text for each kind of reward, and which of them this device has explained already. Kinds without
/// a title are passed over.
class UITooltipRewardDescriptionService final
    : public Implements<IUITooltipRewardDescriptionService, IRewardTooltipFirstAppear> {
 public:
  UITooltipRewardDescriptionService(IUITooltip& tooltip, Preferences& preferences,
                                    data::ISeasonConfigsProvider& seasons)
      : _tooltip(tooltip), _preferences(preferences), _seasons(seasons) {}

  Task<> Show(std::shared_ptr<const data::IReward> reward, Ref<Canvas> canvas, Ref<Object> target,
              PivotType tooltipPivot, PivotType entityPivot, Token token) override;
  bool IsVisible() const override { return _tooltip.IsVisible().Get(); }
  void Hide() override { _tooltip.Hide(); }

  Task<> TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView) override;
  Task<> TryForceShowOnFirstAppearingUpperTarget(
      std::vector<std::pair<std::shared_ptr<const data::IReward>, Ref<Object>>> rewards) override;

 private:
  std::vector<std::string> GetShown() const;

  IUITooltip& _tooltip;
  Preferences& _preferences;
  data::ISeasonConfigsProvider& _seasons;

 public:
  Scope scope;
};

}  // namespace game::ui
