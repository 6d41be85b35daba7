#include "game/ui/installers.hpp"
#include "game/ui/tooltips/reward_description_service.hpp"
#include "game/ui/tooltips/ui_tooltip.hpp"

namespace game::ui {

void MessageBubbleServicesInstaller::Install(Container& container) {
  container.Bind<UITooltip>().Interfaces();
  container.Bind<UITooltipRewardDescriptionService>().Interfaces();
}

}  // namespace game::ui
