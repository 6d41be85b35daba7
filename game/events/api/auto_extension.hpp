#pragma once
#include "game/ui/api/notifications.hpp"

namespace game::events {

/// The player has more days because of a subscription.
struct EventAutoExtensionMessage final : Implements<ui::INotificationMessage> {
  explicit EventAutoExtensionMessage(std::string eventKey) : EventLocalizationKey(std::move(eventKey)) {}
  std::string_view GetNotificationPanel() const override {
    return EventLocalizationKey.empty() ? "" : "EventAutoExtendPanelView";
  }
  std::any GetPayload() const override { return *this; }

  std::string EventLocalizationKey;
};

}  // namespace game::events
