#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/journey/hud/journey_collection.hpp"
#include "game/journey/info/info_windows.hpp"
#include "game/journey/installers.hpp"
#include "game/journey/map/region_layouts.hpp"
#include "game/journey/progress/map_progress.hpp"
#include "game/journey/spells/ability_config.hpp"
#include "game/journey/tab/journey_tab.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::journey {

void JourneyProgressInstaller::Install(Container& container) {
  data::BindSheet<RegionSheetData>(container);
  data::BindSheet<JourneyVariablesData>(container);
  data::BindSheet<JourneyItemSheetData>(container);
  container.Install<QuestsInstaller>();
  data::BindSheet<JourneyAbilityConfigData>(container);
  data::BindSheet<JourneyExtensionSheetData>(container);
  player_data::BindUserData<JourneyModeProgress>(container, "JourneyModeUserData");
  container.Bind<MapProgress>().Interfaces();
  container.Bind<RegionLayouts>().Interfaces();
  container.Bind<JourneyTab>().Interfaces();
  devtools::BindWindowSample<UIWindowJourneyCollection>(container);
  devtools::BindWindowSample<UIWindowCooldown>(container, [] { return UIWindowCooldown::Payload{"", "grannyLegacy"}; });
  const auto region = [] { return RegionInfo{"region_1", 4, 7, 12, 3}; };
  devtools::BindWindowSample<UIWindowJourneyLaunch>(container, region);
  devtools::BindWindowSample<UIWindowJourneyAlmostOver>(container, region);
  devtools::BindWindowSample<UIWindowJourneyFinish>(container, region);
  devtools::BindWindowSample<UIWindowJourneyExtension>(container, [] {
    JourneyExtensionSheetData product;
    product.ProductId = "sw_event_extension_winter_fair";
    product.EventID = "WinterFair", product.ExtensionDays = 3, product.ExtensionItemMultiplier = 2;
    return UIWindowJourneyExtension::Payload{product, "WinterFair_event_name"};
  });
}

}  // namespace game::journey
