#include "game/data/api/bind_sheet.hpp"
#include "game/ui/installers.hpp"
#include "game/ui/loader/loader_service.hpp"
#include "game/ui/loader/tips.hpp"

namespace game::ui {

void UILoaderInstaller::Install(Container& container) { container.Bind<LoaderService>().Interfaces(); }

void PreloaderTipsInstaller::Install(Container& container) {
  data::BindSheet<PreloaderTipConfig>(container);
  container.Bind<SelectTipsProvider>().Self();
}

}  // namespace game::ui
