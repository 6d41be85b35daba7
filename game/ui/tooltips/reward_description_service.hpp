#pragma once
#include "engine/async/property.hpp"
#include "engine/container/container.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::characters {
struct IWardrobeItemsFacade;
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
  UITooltipRewardDescriptionService(IUITooltip& tooltip, Lazy<data::ISeasonConfigsProvider> seasons,
                                    Lazy<characters::IWardrobeItemsFacade> wardrobe)
      : _tooltip(tooltip), _seasons(seasons), _wardrobe(wardrobe) {}

  Task<> Show(std::shared_ptr<const data::IReward> reward, Ref<Canvas> canvas, Ref<Object> target,
              PivotType tooltipPivot, PivotType entityPivot, Token token) override;
  bool IsVisible() const override { return _tooltip.IsVisible().Get(); }
  void Hide() override { _tooltip.Hide(); }

  Task<> TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView, PivotType side) override;

 private:
  struct Description {
    /// What is remembered of a reward that was explained: its kind, whatever the amount.
    std::string id;
    std::string_view title, text;
  };
  /// Without a title, if there is none.
  Description Describe(const data::IReward& reward) const;

  IUITooltip& _tooltip;
  Lazy<data::ISeasonConfigsProvider> _seasons;
  Lazy<characters::IWardrobeItemsFacade> _wardrobe;

 public:
  Scope scope;
};

}  // namespace game::ui
