#include "game/events/extension/event_extension.hpp"

namespace game::events {

const EventExtensionSheetData* EventExtension::TryGetProduct(const EventConfigData& event) const {
  for (auto& [id, product] : _products.GetSheetData())
    if (product.EventID == event.Name) return &product;
  return nullptr;
}

bool EventExtension::IsOffered(const EventConfigData& event) const {
  const auto* product = TryGetProduct(event);
  if (!product || !event.IsContentInGame() || !_clock.IsCertain().Get() || Find(event.ID)) return false;
  const DateTime now = _clock.GetServerTime();
  if (!event.Term.IsOver(now) || event.Term.EndDate.Date().AddDays(product->EventExtensionDayLimit) < now) return false;
  const int found = _events.ReadProgress(event).TotalFoundItemCount;
  return found > 0 && !(_stages.GetTrack(event).IsComplete(found) && _events.IsPassBought(event));
}

DateTime EventExtension::GetEnd(const EventConfigData& event) const {
  const auto* product = TryGetProduct(event);
  auto* extension = Find(event.ID);
  if (!product || !extension || !_clock.IsSynced().Get()) return {};
  const DateTime now = _clock.GetServerTime();
  if (!extension->BoughtDate.IsSet() && _clock.IsCertain().Get()) {
    extension->BoughtDate = now;
    _saving.RequestSave();
  }
  return (extension->BoughtDate.IsSet() ? extension->BoughtDate : now).AddDays(product->ExtensionDays);
}

bool EventExtension::IsRunning(const EventConfigData& event) const {
  const DateTime end = GetEnd(event);
  return end.IsSet() && event.IsContentInGame() && _events.IsOver(event) && _clock.GetServerTime() <= end;
}

void EventExtension::Grant(const data::RewardEventExtension& reward) {
  const auto* event = _events.TryGetPlayed(reward.EventID);
  const std::string id = event ? event->ID : reward.EventID;
  if (id.empty() || Find(id)) return;
  auto& all = _data.GetData().Extension.ExtensionUserData;
  std::erase_if(all, [&](auto& each) { return each.EventID == id; });
  all.push_back({.EventID = id, .ExtensionIsBought = true});
  if (_clock.IsCertain().Get()) all.back().BoughtDate = _clock.GetServerTime();
  _saving.RequestSave();
}

EventExtensionUserData* EventExtension::Find(std::string_view eventId) const {
  for (auto& each : _data.GetData().Extension.ExtensionUserData)
    if (each.EventID == eventId && each.ExtensionIsBought) return &each;
  return nullptr;
}

}  // namespace game::events
