#include "game/ui/loader/loader_installer.hpp"

#include "game/ui/loader/loader_service.hpp"

namespace game::ui {

void UILoaderInstaller::Install(Container& container) { container.Bind<LoaderService>().Interfaces(); }

}  // namespace game::ui
