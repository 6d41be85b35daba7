#pragma once
#include <deque>

#include "engine/container/message_broker.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/window_service.hpp"

namespace engine {
class World;
}

namespace game::ui {

/// Turns messages into panels, and keeps the canvas above everything else that they slide over. At home they leave
/// windows alone: what one has covered comes again once it is closed.
class NotificationPanelService final
    : public Extends<MessageReceiver<INotificationMessage>, INotificationPanelService> {
 public:
  NotificationPanelService(MessageBroker& broker, World& world, IWindowsService& windows,
                           const tutorials::ITutorialEvents& tutorials)
      : Extends(broker), _world(world), _windows(windows), _tutorials(tutorials) {}

  bool IsEnabled() const override { return _isEnabled; }
  void SetIsEnabled(bool isEnabled) override;
  void OpenPanel(std::string_view panelTemplate, std::any payload) override;
  void CloseCurrentPanel(bool immediately) override;
  void ClearQueue() override { _queue.clear(); }
  const Signal<>& OnPanelOpened() const override { return _opened; }
  const Signal<>& OnPanelClosed() const override { return _closed; }

 private:
  struct Request {
    std::string panelTemplate;
    std::any payload;
  };

  void OnReceive(const INotificationMessage& message) override;
  void TryOpen();
  Task<> ShowAll();
  Task<> Show();
  bool IsAtHome() const;
  /// For the end of a lesson, or until the windows at home are closed.
  bool HasToWait() const;

  World& _world;
  IWindowsService& _windows;
  const tutorials::ITutorialEvents& _tutorials;
  Ref<Object> _canvas;
  std::deque<Request> _queue;
  /// What is shown now, until it begins to leave.
  std::optional<Request> _current;
  Ref<NotificationPanelBaseView> _panel;
  bool _isEnabled = false, _isShowing = false;
  Signal<> _opened, _closed, _dismissed;

 public:
  Scope scope;
};

}  // namespace game::ui
