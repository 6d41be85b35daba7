#include "engine/container/container.hpp"
#include "engine/files/content.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/platform/api/language_window.hpp"
#include "game/ui/installers.hpp"
#include "services/device/device.hpp"

namespace game::ui {

void LocalizationProviderInstaller::Install(Container& container) {
  container
      .BindFunction([](Preferences& preferences, IDevice& device) {
        return std::make_unique<LocalizationProvider>(preferences, GetContentFolder() / "texts", device.GetLanguage());
      })
      .Interfaces();
  devtools::BindWindowSample<platform::UIWindowChangeLanguage>(container);
}

}  // namespace game::ui
