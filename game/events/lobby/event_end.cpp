#include "game/events/lobby/event_end.hpp"

namespace game::events {

std::vector<const EventConfigData*> EventEnd::GetDue() const {
  std::vector<const EventConfigData*> due;
  if (!_clock.IsCertain().Get()) return due;
  const auto& model = _data.GetData();
  for (auto& progress : model.UserProgress.ProgressUserData) {
    const auto* event = _events.TryGetEvent(progress.EventID);
    if (event && event->Term.IsOver(_clock.GetServerTime()) && progress.TotalFoundItemCount > 0 &&
        !model.EventsHistory.CompletedEvents.contains(event->ID))
      due.push_back(event);
  }
  return due;
}

UIWindowEventFinish::Payload EventEnd::Finish(const EventConfigData& event) {
  UIWindowEventFinish::Payload end{
      .EventID = event.ID, .Place = _ranking.GetPlace(event), .Score = _ranking.GetPoints(event)};
  if (const auto* prize = _prizes.TryGet(event.Name, end.Place)) {
    end.Rewards = prize->rewards;
    if (prize->HasAsset()) end.Medal = prize->assetName;
  }
  const CompletedEventModel completed{event.ID, event.Name, end.Score, end.Place, _clock.GetServerTime()};
  if (!_data.GetData().EventsHistory.CompletedEvents.try_emplace(event.ID, completed).second) return end;
  _receiver->Receive(end.Rewards);
  end.Unseen = std::make_shared<currencies::NewGifts>(end.Rewards, _flights);
  _saving.RequestSave();
  return end;
}

Task<> EventEnd::Show(const EventConfigData& event) {
  co_await _windows.Show<UIWindowEventFinish>(Finish(event));
  co_await OfferExtension(event);
}

Task<> EventEnd::OfferExtension(const EventConfigData& event) {
  if (!_extension.IsOffered(event)) co_return;
  if (!_subscriptions.IsAnySubscriptionActive()) {
    co_await _windows.Show<UIWindowEventExtension>(event.ID);
    co_return;
  }
  _receiver->Receive(std::make_shared<data::RewardEventExtension>(event.Name));
  _broker.Publish(EventAutoExtensionMessage(event.LocalizationKey));
}

}  // namespace game::events
