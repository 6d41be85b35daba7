#pragma once
#include "game/core/api/tickets_type.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::events {

/// The player has got the free tickets of the day.
struct DailyFreeTicketsReceivedMessage final : Implements<ui::INotificationMessage> {
  DailyFreeTicketsReceivedMessage(int count, TicketsType type) : Count(count), Type(type) {}

  std::string_view GetNotificationPanel() const override { return "ReceivingTicketsNotificationPanelView"; }
  std::any GetPayload() const override { return *this; }

  int Count;
  TicketsType Type;
};

}  // namespace game::events
