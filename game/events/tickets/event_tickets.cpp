#include "game/events/tickets/event_tickets.hpp"

#include "game/core/api/placements.hpp"
#include "game/events/api/tickets_received.hpp"

namespace game::events {

// ---- free ones

void EventTickets::OnNewDay() {
  _data.GetData().Tickets.IsEventTicketReceived = false;
  TryGive();
}

void EventTickets::OnReceive(const core::IMessagePlacement& message) {
  if (message.GetPlacement() == core::placements::kLobbyEntered) TryGive();
}

void EventTickets::TryGive() {
  bool& isReceived = _data.GetData().Tickets.IsEventTicketReceived;
  if (isReceived || !_features.IsUnlocked(tutorials::FeatureType::Events)) return;
  const auto& variables = _events.GetVariables();
  for (auto* event : _events.GetActiveEvents()) {
    const TicketsType type = _events.GetTickets(*event);
    if (_valuables.GetReactiveProperty(type).Get() < 1) Give(type, variables.DailyTickets);
    if (_events.IsPassBought(*event)) Give(type, variables.TicketPass);
  }
}

void EventTickets::Give(TicketsType type, int count) {
  if (count <= 0) return;
  _data.GetData().Tickets.IsEventTicketReceived = true;  // saved with the tickets
  _receiver->Receive(std::make_shared<data::RewardTickets>(type, count));
  _broker.Publish(DailyFreeTicketsReceivedMessage(count, type));
}

// ---- those in levels

int EventTickets::CountFound() const {
  const auto& tickets = _data.GetData().Tickets;
  const DateTime today = daily::GetToday(_clock), counted = tickets.EpisodeCounterReset;
  return counted < today || core::IsFromWrongClock(counted, today.AddDays(1)) ? 0 : tickets.EpisodeTicketsCollected;
}

void EventTickets::OnReceive(const level::MessageValuableCollected& message) {
  if (!std::holds_alternative<TicketsType>(message.ValuableType) || !_clock.IsSynced().Get()) return;
  auto& tickets = _data.GetData().Tickets;
  tickets.EpisodeTicketsCollected = CountFound() + 1;
  tickets.EpisodeCounterReset = daily::GetToday(_clock);
  _saving.RequestSave();
}

std::optional<int> EventTickets::TryGetMaxCount(const currencies::Valuable& valuable,
                                                const level::EpisodeSettings&) const {
  const auto* type = std::get_if<TicketsType>(&valuable);
  if (!type) return std::nullopt;
  const auto running = _events.CanLaunch();
  if (!running) return 0;
  const EventConfigData& event = _events.GetEvents().at(*running);
  if (_events.Resolve(*type) != _events.GetTickets(event) || _events.IsPassBought(event)) return 0;
  if (_settings.EventsMaxTicketsSpawnMode) return std::numeric_limits<int>::max();
  const auto& variables = _events.GetVariables();
  if (CountFound() >= variables.EpisodeTickets) return 0;
  const auto& most = variables.EpisodeMaxTicketsSpawn;
  const auto found =
      std::ranges::find(most, *type, [this](auto& tickets) { return _events.Resolve(tickets.TicketType); });
  return found == most.end() ? 0 : found->Value;
}

}  // namespace game::events
