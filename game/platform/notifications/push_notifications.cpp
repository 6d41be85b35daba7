/*
 * Sends the planned notifications when the application loses focus and cancels them when it
 * regains it. Initialize wires this up once, together with logging for push messages, and the plan
 * itself comes from PlanNotifications. A second class records the permission in the preferences.
 */
#include "game/platform/notifications/push_notifications.hpp"

#include "engine/log/logger.hpp"
#include "engine/loop/application.hpp"
#include "game/platform/notifications/notification_plan.hpp"
#include "services/push/push_messages.hpp"

namespace game::platform {

constexpr auto kChannel = "channel_id";
constexpr std::string_view kPermissionKey = "games.zelmor.pushnotifications.permission";
const Logger kLogger("PushNotifications");

// The seed is drawn once here and not again, which keeps the greetings and their order the same in
// every plan of this object.
PushNotifications::PushNotifications(INotifications& notifications, IPushMessages& messages, Application& application,
                                     ILocalizationProvider& texts, core::ILocalTimeProvider& clock,
                                     core::IServerTimeCountdown& days)
    : _notifications(notifications),
      _messages(messages),
      _application(application),
      _texts(texts),
      _clock(clock),
      _days(days),
      _seed(std::uint32_t(Random::Shared().Below(std::numeric_limits<int>::max()))) {}

void PushNotifications::Initialize() {
  // A second call would subscribe again and send each notification twice.
  if (std::exchange(_isInitialized, true)) return;
  _subscriptions.Add(_messages.TokenReceived().Subscribe(
      [](const std::string&) { kLogger.Debug("A registration token was received"); }));
  _subscriptions.Add(_messages.MessageReceived().Subscribe(
      [](const PushMessage& message) { kLogger.Debug("Received a new message from: {0}", message.sender); }));
  // Started after both subscriptions, so that a token or message that arrives at once is still
  // heard, and guarded, so that a failure here doesn't keep local notifications from being set up.
  CallGuarded([&] { _messages.Start(); });

  _notifications.AddChannel({kChannel, "Notifications Channel", "Generic notifications"});
  // Clears what an earlier run left behind, since no focus change need come at the start.
  _notifications.CancelAll();
  _subscriptions.Add(_application.focusChanged.Subscribe([this](bool hasFocus) {
    if (hasFocus) return _notifications.CancelAll();
    for (auto& notification : GetPlan()) _notifications.Send(notification, kChannel);
  }));
}

std::vector<Notification> PushNotifications::GetPlan() const {
  return PlanNotifications(_texts, _clock.GetLocalTime(), _days.TryGetUntilTomorrow(), Random(_seed));
}

void PushNotificationPermissionRequester::Initialize() {
  // A value that is already stored is left as it is.
  if (_sessions.GetSessionCount() > 1 && !_preferences.Has(kPermissionKey))
    _preferences.SetText(kPermissionKey, "True");
}

}  // namespace game::platform
