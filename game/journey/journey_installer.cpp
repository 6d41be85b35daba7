#include "game/journey/journey_installer.hpp"

#include "game/core/api/placements.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/journey/cooldown/cooldown_window.hpp"
#include "game/journey/hud/journey_collection.hpp"
#include "game/journey/map/region_layouts.hpp"
#include "game/journey/progress/map_progress.hpp"
#include "game/journey/quests/quests_installer.hpp"
#include "game/journey/spells/ability_config.hpp"
#include "game/journey/tab/journey_tab.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::journey {

void JourneyDataProjectContextInstaller::Install(Container& container) {
  data::BindSheet<RegionSheetData>(container);
  data::BindSheet<JourneyVariablesData>(container);
  data::BindSheet<JourneyItemSheetData>(container);
  container.Install<QuestsInstaller>();
  data::BindSheet<JourneyAbilityConfigData>(container);
  player_data::BindUserData<JourneyModeProgress>(container, "JourneyModeUserData");
  container.Bind<MapProgress>().Interfaces();
  container.Bind<RegionLayouts>().Interfaces();
  container.Bind<JourneyTab>().Interfaces();
  devtools::BindWindowSample<UIWindowJourneyCollection>(container);
  devtools::BindWindowSample<UIWindowCooldown>(container, [] { return UIWindowCooldown::Payload{"", "grannyLegacy"}; });
}

void JourneyMessageSoundBinder::OnReceive(const core::IMessagePlacement& message) {
  const std::string placement = message.GetPlacement();
  if (placement == core::placements::kRegionUnlocked) _audio.PlayOneShot("end_lvl");
  if (placement == core::placements::kJourneyLaunch) {
    _audio.PauseAmbient();
    _audio.PlayAmbient("journey_ambient");
  }
}

}  // namespace game::journey
