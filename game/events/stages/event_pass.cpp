#include "game/events/stages/event_pass.hpp"

namespace game::events {

void EventPass::Grant(const data::RewardEventPass& reward) {
  auto& owned = _data.GetData().Rewards.EventIDs;
  if (std::ranges::count(owned, reward.EventID)) return;  // a purchase that was restored
  owned.push_back(reward.EventID);
  if (auto* event = _events.TryGetEvent(reward.EventID)) {
    auto& paid = _paid[event->ID] = {.Stages = _stages.GetPassRewards(*event), .HasPass = true};
    for (auto& stage : paid.Stages) _receiver->Receive(stage.Platinum);
    if (!paid.Stages.empty()) paid.Progress = paid.Stages.front().Size;
  }
  _saving.RequestSave();
  _bought.Emit();
}

currencies::ShownTrack EventPass::Show(const EventConfigData& event) {
  const int found = _events.GetProgress(event).TotalFoundItemCount;
  currencies::ShownTrack shown{.Track = _stages.GetTrack(event),
                               .Points = found,
                               .SeenPoints = found,
                               .End = _extension.GetLastMoment(event),
                               .Offer = "event_pass_offer",
                               .HasPass = [this, &event] { return _events.IsPassBought(event); },
                               .Bought = &_bought};
  for (auto& [id, product] : _products.GetSheetData())
    if (product.EventID == event.ID) shown.ProductID = product.GetStoreProductId();
  return shown;
}

}  // namespace game::events
