#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "game/core/api/clocks.hpp"
#include "game/platform/api/social.hpp"
#include "services/notifications/notifications.hpp"

namespace engine {
class Application;
struct ILocalizationProvider;
}  // namespace engine
namespace services {
class IPushMessages;
}

namespace game::platform {

/// Plans notifications whenever the game goes out of sight, and withdraws them when it returns.
class PushNotifications final : public Implements<IPushNotificationsInitializer> {
 public:
  PushNotifications(INotifications& notifications, IPushMessages& messages, Application& application,
                    ILocalizationProvider& texts, core::ILocalTimeProvider& clock, core::IServerTimeCountdown& days);

  void Initialize() override;
  /// As if the player left now. What it draws stays the same until the program ends.
  std::vector<Notification> GetPlan() const;

 private:
  INotifications& _notifications;
  IPushMessages& _messages;
  Application& _application;
  ILocalizationProvider& _texts;
  core::ILocalTimeProvider& _clock;
  core::IServerTimeCountdown& _days;
  std::uint32_t _seed;
  bool _isInitialized = false;
  Bag _subscriptions;
};

/// Notes that the device has let the game send notifications, from the player's second visit on.
class PushNotificationPermissionRequester final : public Implements<IPushNotificationPermissionRequester> {
 public:
  PushNotificationPermissionRequester(Preferences& preferences, core::ISessionCountProvider& sessions)
      : _preferences(preferences), _sessions(sessions) {}
  void Initialize() override;

 private:
  Preferences& _preferences;
  core::ISessionCountProvider& _sessions;
};

}  // namespace game::platform
