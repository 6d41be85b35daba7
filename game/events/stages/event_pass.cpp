#include "game/events/stages/event_pass.hpp"

namespace game::events {

void EventPass::Grant(const data::RewardEventPass& reward) {
  if (*Has(reward)) return;  // a purchase that was restored
  auto& passes = _data.GetData().Rewards;
  passes.EventIDs.push_back(reward.EventID);
  passes.UnpaidEventIDs.push_back(reward.EventID);
  PayForReachedStages();
  _saving.RequestSave();
  _bought.Emit();
}

std::optional<bool> EventPass::Has(const data::IReward& reward) const {
  const auto& pass = dynamic_cast<const data::RewardEventPass&>(reward);
  return std::ranges::count(_data.GetData().Rewards.EventIDs, pass.EventID) > 0;
}

void EventPass::PayForReachedStages() {
  std::erase_if(_data.GetData().Rewards.UnpaidEventIDs, [this](const std::string& id) {
    const auto* event = _events.TryGetEvent(id);
    if (!event) return false;
    auto& paid = _paid[id] = {.Stages = _stages.GetPassRewards(*event), .HasPass = true};
    for (auto& stage : paid.Stages) _receiver->Receive(stage.Platinum);
    if (!paid.Stages.empty()) paid.Progress = paid.Stages.front().Size;
    return true;
  });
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
