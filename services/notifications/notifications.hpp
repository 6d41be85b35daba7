#pragma once
#include "engine/async/task.hpp"
#include "engine/records/date_time.hpp"

namespace services {

struct NotificationChannel {
  std::string id, name, description;
};

struct Notification {
  int id = 0;
  std::string title, body;
  engine::DateTime time;  ///< local
  std::optional<engine::TimeSpan> repetition;
  std::string smallIcon, largeIcon;
  BOOST_DESCRIBE_CLASS(Notification, (), (id, title, body, time, repetition, smallIcon, largeIcon), (), ())
};

/// Messages that the device shows while the game isn't running.
class INotifications {
 public:
  virtual ~INotifications() = default;
  virtual void AddChannel(const NotificationChannel& channel) = 0;
  /// Replaces the notification with the same id.
  virtual void Send(const Notification& notification, const std::string& channelId) = 0;
  virtual void CancelShown(int id) = 0;
  virtual void CancelPlanned(int id) = 0;
  virtual void CancelAll() = 0;
  virtual bool AreAllowed() const = 0;
  /// Asks the player; the answer is also what `AreAllowed` says from then on.
  virtual engine::Task<bool> AskPermission() = 0;
  virtual void OpenSettings() = 0;
};

}  // namespace services
