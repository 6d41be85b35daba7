#pragma once
#include "engine/container/message_broker.hpp"
#include "game/level/api/messages.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::ui {

/// Lets panels appear while a level is played, but for the very first one, and not over close-ups.
class EpisodeNotificationOpener final
    : public MessageReceiver<level::MessageEpisodeStarted, level::MessageEpisodeCompleted,
                             level::IMessageInternalLocationStatus> {
 public:
  EpisodeNotificationOpener(MessageBroker& broker, INotificationPanelService& panels,
                            tutorials::IFeatureUnlockProvider& features)
      : MessageReceiver(broker), _panels(panels), _features(features) {}

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override {
    if (message.EpisodeSettings.ToString() == "countryside_1") return;
    _isOpen = true;
    _panels.SetIsEnabled(true);
    _features.TryUnlockAllFeatures();
  }
  void OnReceive(const level::MessageEpisodeCompleted&) override {
    _isOpen = false;
    _panels.SetIsEnabled(false);
  }
  void OnReceive(const level::IMessageInternalLocationStatus& message) override {
    if (_isOpen) _panels.SetIsEnabled(!message.HasOpened());
  }

  INotificationPanelService& _panels;
  tutorials::IFeatureUnlockProvider& _features;
  bool _isOpen = false;
};

}  // namespace game::ui
