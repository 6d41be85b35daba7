/*
 * Keeps the notifications in a saved list in place of a device. Entries don't move when they are
 * due: whether one counts as shown or planned is worked out from its time when something is
 * cancelled. Methods that change the state save it at once.
 */
#include "services/notifications/local_notifications.hpp"

namespace services {

LocalNotifications::LocalNotifications(LocalWorld& world) : _world(world), _state(world.Load<State>("notifications")) {}

void LocalNotifications::AddChannel(const NotificationChannel& channel) {
  _world.Record("notifications", "channel", {{"id", channel.id}, {"name", channel.name}});
}

void LocalNotifications::Send(const Notification& notification, const std::string& channelId) {
  // Keeps ids unique in the list, so a repeated id replaces the old entry with its new time and
  // text.
  std::erase_if(_state.planned, [&](const Notification& other) { return other.id == notification.id; });
  _state.planned.push_back(notification);
  Save();
  _world.Record("notifications", channelId, {{"id", notification.id}, {"title", notification.title}});
}

void LocalNotifications::CancelShown(int id) { Cancel(id, true); }
void LocalNotifications::CancelPlanned(int id) { Cancel(id, false); }

void LocalNotifications::Cancel(int id, bool isShown) {
  // Local, because `Notification::time` is. An entry for 12:00 is still planned at 11:59 and
  // counts as shown from 12:00 on.
  const engine::DateTime now = _world.GetUtcNow().ToLocal();
  const auto isMeant = [&](const Notification& other) { return other.id == id && (other.time <= now) == isShown; };
  if (std::erase_if(_state.planned, isMeant)) Save();
}

void LocalNotifications::CancelAll() {
  if (_state.planned.empty()) return;
  _state.planned.clear();
  Save();
}

// Both must agree: the saved flag, and the setting, which is looked up at each call.
bool LocalNotifications::AreAllowed() const {
  return _state.isAllowed && _world.GetSettings().notifications.areAllowed;
}

engine::Task<bool> LocalNotifications::AskPermission() {
  const int answer =
      co_await _world.Ask({.text = "device_notifications", .answers = {"device_yes", "device_no"}}, !AreAllowed());
  _state.isAllowed = answer == 0;
  Save();
  co_return AreAllowed();
}

void LocalNotifications::OpenSettings() {
  scope.Start([this]() -> engine::Task<> { co_await AskPermission(); });
}

}  // namespace services
