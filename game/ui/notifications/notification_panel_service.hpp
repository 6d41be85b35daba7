#pragma once
#include <deque>

#include "engine/container/message_broker.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace engine {
class World;
}

namespace game::ui {

/// Turns messages into panels, and keeps the canvas at the upper edge of the screen that they slide over. Each waits
/// for a quiet moment; one that is cut short before it was read comes again.
class NotificationPanelService final
    : public Extends<MessageReceiver<INotificationMessage>, INotificationPanelService> {
 public:
  NotificationPanelService(MessageBroker& broker, World& world, IWindowsService& windows, IQuietMoment& quiet)
      : Extends(broker), _world(world), _windows(windows), _quiet(quiet) {}

  bool IsEnabled() const override { return _isEnabled; }
  void SetIsEnabled(bool isEnabled) override { Allow(isEnabled, _pauseCount); }
  void Pause() override { Allow(_isEnabled, _pauseCount + 1); }
  void Resume() override { Allow(_isEnabled, _pauseCount - 1); }
  void OpenPanel(std::string_view panelTemplate, std::any payload) override;
  void CloseCurrentPanel(bool immediately) override;
  void ClearQueue() override { _queue.clear(); }
  const Signal<>& OnPanelOpened() const override { return _opened; }
  const Signal<>& OnPanelClosed() const override { return _closed; }

 private:
  struct Request {
    std::string panelTemplate;
    std::any payload;
    std::function<bool()> isNews;
  };

  void OnReceive(const INotificationMessage& message) override;
  bool IsAllowed() const { return _isEnabled && _pauseCount == 0; }
  void Allow(bool isEnabled, int pauseCount);
  void PutBack();
  void TryOpen();
  Task<> ShowAll();
  Task<> Show();

  World& _world;
  IWindowsService& _windows;
  IQuietMoment& _quiet;
  Ref<Object> _canvas;
  std::deque<Request> _queue;
  /// What is shown now, until it begins to leave.
  std::optional<Request> _current;
  double _readAt = 0;
  Ref<NotificationPanelBaseView> _panel;
  bool _isEnabled = false, _isShowing = false;
  int _pauseCount = 0;
  Signal<> _opened, _closed, _dismissed;

 public:
  Scope scope;
};

}  // namespace game::ui
