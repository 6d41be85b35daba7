#include "game/events/events_installer.hpp"

#include "engine/container/container.hpp"
#include "game/core/api/placements.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/events/assets/event_assets.hpp"
#include "game/events/level/event_gameplay_installer.hpp"
#include "game/events/lobby/event_launch_window.hpp"
#include "game/events/lobby/events_tab.hpp"
#include "game/events/tickets/event_tickets.hpp"
#include "game/platform/api/bind_sounds.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::events {

void EventsInstaller::Install(Container& container) {
  data::BindSheet<EventConfigData>(container);
  data::BindSheet<EventVariablesData>(container);
  data::BindSheet<EventTicketsSheetData>(container);
  data::BindSheet<EventLevelConfigSheetData>(container);
  data::BindSheet<PointsMultiplierConfig>(container);
  data::BindSheet<EventChallengeBoxData>(container);
  data::BindRemoteModel<EventConfigRemoteModel>(container);
  container.Decorate<data::ISheetDataProvider<EventConfigData>, EventConfigSheetDataProviderDecorator>();
  player_data::BindUserData<EventUserModel>(container, "EventUserData");

  container.Bind<EventsFacade>().Self().Interfaces();
  container.Bind<EventTickets>().Interfaces();
  container.Bind<ChallengeBoxes>().Self();
  container.Install<EventGameplayInstaller>();
  container.Bind<EventGameLauncher>().Self().Interfaces();
  container.Bind<EventAssets>().Interfaces();

  container.Bind<EventsTab>().Interfaces();
  container.BindInstance(std::make_unique<EventsScreenState>()).Self();
  container.Bind<EventLaunch>().Interfaces();
  platform::BindSounds(container, {{core::placements::kEventStarLost, "star_lost"}});
  devtools::BindWindowSample<UIWindowEventLaunch>(container, [] { return UIWindowEventLaunch::Payload{"WinterFair"}; });
}

}  // namespace game::events
