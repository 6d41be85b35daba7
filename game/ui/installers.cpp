#include "game/ui/installers.hpp"

#include "game/ui/buttons/ui_bridge.hpp"
#include "game/ui/effects/vfx_player.hpp"
#include "game/ui/notifications/episode_notification_opener.hpp"
#include "game/ui/notifications/notification_panel_service.hpp"
#include "game/ui/notifications/notification_service.hpp"

namespace game::ui {

void Features::Install(Container& container) {
  container.Bind<UIBridge>().Self().Interfaces();
  container.Install<UILoaderInstaller>();
  container.Install<MessageBubbleServicesInstaller>();
  container.Bind<VFXPlayer>().Interfaces();
  container.Bind<NotificationService>().Interfaces();
  container.Install<LocalizationProviderInstaller>();
  container.Bind<NotificationPanelService>().Interfaces();
  container.Bind<EpisodeNotificationOpener>().Interfaces();
  container.Install<PreloaderTipsInstaller>();
}

}  // namespace game::ui
