#include "game/events/stages/event_pass.hpp"

namespace game::events {

void EventPass::Grant(const data::RewardEventPass& reward) {
  _data.GetData().Rewards.WaitingEvents.push_back(reward.EventID);
  _saving.RequestSave();
  GiveToEvents();
}

void EventPass::GiveToEvents() {
  auto& [owned, waiting] = _data.GetData().Rewards;
  const auto given = std::erase_if(waiting, [&](const std::string& name) {
    const auto* event = _events.TryGetPlayed(name);
    if (!event || _events.IsPassBought(*event)) return false;
    owned.push_back(event->ID);
    auto& paid =
        _paid[event->ID] = {.Stages = _stages.GetPassRewards(*event), .HasPass = true, .Podium = event->GetPodium()};
    for (auto& stage : paid.Stages) _receiver->Receive(stage.Platinum);
    HoldBack(paid.Stages, *_flights);
    if (!paid.Stages.empty()) paid.Progress = paid.Stages.front().Size;
    return true;
  });
  if (!given) return;
  _saving.RequestSave();
  _bought.Emit();
  // What nobody has taken to show it at once is counted now: it may take long until the player sees it.
  for (auto& [event, paid] : _paid)
    for (auto& stage : paid.Stages) stage.Unseen = nullptr;
}

currencies::ShownTrack EventPass::Show(const EventConfigData& event) {
  const int found = _events.GetProgress(event).TotalFoundItemCount;
  GiveToEvents();  // nobody buys it anew who still has one
  currencies::ShownTrack shown{.Track = _stages.GetTrack(event),
                               .Points = found,
                               .SeenPoints = found,
                               .End = _extension.GetLastMoment(event),
                               .Offer = {"event_pass_offer", {_events.GetVariables().TicketPass}},
                               .HasPass = [this, &event] { return _events.IsPassBought(event); },
                               .Bought = &_bought,
                               .Podium = event.GetPodium(),
                               .Ground = event.GetColor()};
  if (_extension.IsRunning(event)) shown.Offer = {"event_pass_offer_extended"};  // without tickets and points
  for (auto& [id, product] : _products.GetSheetData())
    if (product.EventID == event.Name) shown.ProductID = product.GetStoreProductId();
  return shown;
}

}  // namespace game::events
