#include "game/devtools/developer_installer.hpp"

#include "game/devtools/api/pages.hpp"
#include "game/devtools/clocks/clocks.hpp"
#include "game/devtools/decorators/later_features.hpp"
#include "game/devtools/decorators/rewards.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/dumps/progress_dump_service.hpp"
#include "game/devtools/login/login_installer.hpp"
#include "game/devtools/menu/dev_menu_service.hpp"
#include "game/devtools/pages/pages.hpp"
#include "game/devtools/start/debug_settings_view_launcher.hpp"
#include "game/devtools/start/read_build_settings.hpp"

namespace game::devtools {

void DeveloperInstaller::Install(Container& container) {
  container.BindInstance(_developers).Self();
  auto& settings = _developers.settings;
  if (!settings) settings = ReadBuildSettings(_developers, _data, _preferences, _device);
  container.BindInstance(*settings).Self();
  if (_developers.HasLogin()) container.Install<LoginInstaller>();
  if (settings->WithDebugFeat) InstallTools(container);
}

void DeveloperInstaller::InstallTools(Container& container) const {
  container.Bind<DebugSettingsViewLauncher>().Interfaces();
  container.Bind<DevMenuService>().Interfaces();
  container.Bind<ProgressDumpService>().Self().Interfaces();
  container.Bind<ForcedRewards>().Self();
  container.Decorate<core::IServerTimeProvider, ServerTimeProviderDevDecorator>();
  container.Decorate<core::ILocalTimeProvider, LocalTimerProviderDevDecorator>();
  container.Decorate<currencies::IRewardReceiver, RewardReceiverDevDecorator>();
  container.Decorate<ads::IRewardedAdService, DevRewardedAdServiceDecorator>();
  container.Decorate<data::ISheetDataProvider<tutorials::FeatureUnlockConfigData>,
                     FeatureUnlockConfigDataDevDecoratorLaterLevels>();

  // Those of the features follow.
  BindValuablesPage(container);
  BindClocksPage(container, _developers);
  BindRemotePages(container);
  BindPage(container, "Settings",
           [&settings = *_developers.settings] { return MakeRows<core::DebugSettings>(settings); });
  BindDumpsPage(container, _developers);
  BindTestPages(container);
  BindSentPage(container);
}

}  // namespace game::devtools
