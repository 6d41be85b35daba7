#include "game/ui/texts/localization_installer.hpp"

#include "engine/container/container.hpp"
#include "engine/files/content.hpp"
#include "engine/texts/localization_provider.hpp"
#include "services/device/device.hpp"

namespace game::ui {

void LocalizationProviderInstaller::Install(Container& container) {
  container
      .BindFunction([](Preferences& preferences, IDevice& device) {
        return std::make_unique<LocalizationProvider>(preferences, GetContentFolder() / "texts", device.GetLanguage());
      })
      .Interfaces();
}

}  // namespace game::ui
