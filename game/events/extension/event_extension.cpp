#include "game/events/extension/event_extension.hpp"

namespace game::events {

const EventExtensionSheetData* EventExtension::TryGetProduct(const EventConfigData& event) const {
  for (auto& [id, product] : _products.GetSheetData())
    if (product.EventID == event.Name) return &product;
  return nullptr;
}

bool EventExtension::IsOffered(const EventConfigData& event) const {
  const auto* product = TryGetProduct(event);
  if (!product || !event.IsContentInGame() || !_clock.IsCertain().Get() || GetEnd(event).IsSet()) return false;
  const DateTime now = _clock.GetServerTime();
  if (!event.Term.IsOver(now) || event.Term.EndDate.Date().AddDays(product->EventExtensionDayLimit) < now) return false;
  const int found = _events.ReadProgress(event).TotalFoundItemCount;
  return found > 0 && !(_stages.GetTrack(event).IsComplete(found) && _events.IsPassBought(event));
}

DateTime EventExtension::GetEnd(const EventConfigData& event) const {
  const auto* product = TryGetProduct(event);
  if (!product || !_clock.IsSynced().Get()) return {};
  Begin();
  DateTime end;
  for (auto& days : _data.GetData().Extension.ExtensionUserData)
    if (days.EventID == event.ID && days.ExtensionIsBought)
      end = std::max(end, days.BoughtDate.IsSet() ? days.BoughtDate : _clock.GetServerTime())
                .AddDays(product->ExtensionDays);
  return end;
}

bool EventExtension::IsRunning(const EventConfigData& event) const {
  const DateTime end = GetEnd(event);
  return end.IsSet() && event.IsContentInGame() && _events.IsOver(event) && _clock.GetServerTime() <= end;
}

void EventExtension::Grant(const data::RewardEventExtension& reward) {
  const auto* event = _events.TryGetPlayed(reward.EventID);
  const std::string id = event ? event->ID : reward.EventID;
  if (id.empty()) return;
  _data.GetData().Extension.ExtensionUserData.push_back({.EventID = id, .ExtensionIsBought = true});
  _saving.RequestSave();
  Begin();
}

void EventExtension::Begin() const {
  if (!_clock.IsCertain().Get()) return;
  for (auto& days : _data.GetData().Extension.ExtensionUserData) {
    if (!days.ExtensionIsBought || days.BoughtDate.IsSet()) continue;
    days.BoughtDate = _clock.GetServerTime();
    const auto* event = _events.TryGetEvent(days.EventID);
    for (auto* active : _events.GetActiveEvents()) {
      if (!event || active->Name != event->Name || active->Term.StartDate < event->Term.StartDate) continue;
      days.EventID = active->ID;
      days.BoughtDate = active->Term.EndDate;
    }
    _saving.RequestSave();
  }
}

}  // namespace game::events
