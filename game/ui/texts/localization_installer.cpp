#include "game/ui/texts/localization_installer.hpp"

#include "engine/files/content.hpp"
#include "engine/texts/localization_provider.hpp"

namespace game::ui {

void LocalizationProviderInstaller::Install(Container& container) {
  container.BindInstance(std::make_unique<LocalizationProvider>(_preferences, GetContentFolder() / "texts"))
      .Interfaces();
}

}  // namespace game::ui
