/*
 * An `INotifications` whose whole memory is one record, loaded by the constructor and written back
 * as a whole by `Save`.
 */
#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/notifications/notifications.hpp"

namespace services {

/// Keeps the list of what the device would show, and shows nothing.
class LocalNotifications final : public engine::Implements<INotifications> {
 public:
  explicit LocalNotifications(LocalWorld& world);

  void AddChannel(const NotificationChannel& channel) override;
  void Send(const Notification& notification, const std::string& channelId) override;
  void CancelShown(int id) override;
  void CancelPlanned(int id) override;
  void CancelAll() override;
  bool AreAllowed() const override;
  engine::Task<bool> AskPermission() override;
  void OpenSettings() override;

 private:
  // The content of services/notifications.json. Without that file these defaults hold: allowed,
  // and nothing planned.
  struct State {
    bool isAllowed = true;
    std::vector<Notification> planned;
    BOOST_DESCRIBE_CLASS(State, (), (isAllowed, planned), (), ())
  };

  void Cancel(int id, bool isShown);
  void Save() { _world.Save("notifications", _state); }

  LocalWorld& _world;
  State _state;

 public:
  // Declared last and so destroyed first, while the members that its tasks reach through `this`
  // still exist.
  engine::Scope scope;
};

}  // namespace services
