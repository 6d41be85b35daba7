#pragma once
#include "engine/container/message_broker.hpp"
#include "game/level/api/messages.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::ui {

/// Lets panels appear while a level is played, but for the very first one.
class EpisodeNotificationOpener final
    : public MessageReceiver<level::MessageEpisodeStarted, level::MessageEpisodeCompleted> {
 public:
  EpisodeNotificationOpener(MessageBroker& broker, INotificationPanelService& panels,
                            tutorials::IFeatureUnlockProvider& features)
      : MessageReceiver(broker), _panels(panels), _features(features) {}

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override {
    if (message.EpisodeSettings.ToString() == "countryside_1") return;
    _panels.SetIsEnabled(true);
    _features.TryUnlockAllFeatures();
  }
  void OnReceive(const level::MessageEpisodeCompleted&) override { _panels.SetIsEnabled(false); }

  INotificationPanelService& _panels;
  tutorials::IFeatureUnlockProvider& _features;
};

}  // namespace game::ui
