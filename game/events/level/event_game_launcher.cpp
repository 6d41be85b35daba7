#include "game/events/level/event_game_launcher.hpp"

#include "engine/scene/world.hpp"
#include "game/analytics/api/live_events.hpp"
#include "game/core/api/level_payload.hpp"
#include "game/core/api/placements.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::events {

assets::AssetLoadStatus::Status EventGameLauncher::GetContentStatus(const EventConfigData& event) const {
  if (!event.IsContentInGame()) return assets::AssetLoadStatus::Status::NotLoaded;
  return _content.GetEventLoadStatus(event.Name).LoadStatus.Get();
}

void EventGameLauncher::Download(const EventConfigData& event, bool handleErrors) {
  scope.Start([this, name = event.Name, handleErrors] { return _content.LoadEventContent(name, handleErrors); });
}

bool EventGameLauncher::HasLevels(const EventConfigData& event) const {
  const auto mode = _modes.CreateGameModeFor(level::GameModeType::Event);
  for (int episode = 1; episode <= event.EpisodesCount; ++episode)
    if (!_world.templates.Has(mode->GetEpisodeAssetKey({level::GameModeType::Event, event.Name, episode})))
      return false;
  return true;
}

void EventGameLauncher::Launch(const std::string& eventId) {
  const EventConfigData& event = _events.GetEvents().at(eventId);
  if (!_extension.IsRunning(event)) SetPrice(_events.GetPrice(event));
  auto payload = std::make_shared<core::LoadGameSceneStatePayload>();
  payload->EpisodeSettings = {level::GameModeType::Event, event.Name, _events.GetActiveEventEpisode(event)};
  payload->WithCurtain = true;
  payload->EventLevelConfigSheetData = &_events.GetLevel(event);
  payload->OnLevelStarted = [this] { SetPrice({}); };
  _touches.Lock("EventGameLauncher");  // the level unlocks them when it has started, or could not
  _states.Enter<core::ILoadGameSceneState>(payload);
  _broker.Publish(MessageEventEpisodeStarted(payload->EpisodeSettings));
  _tracker.TrackEventEpisodeLaunch(event.ID);
  const std::string passStarted = fmt::format("games.zelmor.{}_pass_started", event.ID);
  if (_preferences.GetInt(passStarted) == 1) return;
  _preferences.SetInt(passStarted, 1);
  _tracker.TrackEventPassStart(event.ID, _events.IsPassBought(event));
}

void EventGameLauncher::SetPrice(std::optional<data::RewardTickets> price) {
  _data.GetData().Tickets.LevelPrice = price;
  _saving.RequestSave();
}

void EventGameLauncher::OnReceive(const core::IMessagePlacement& message) {
  if (message.GetPlacement() != core::placements::kLobbyEntered) return;
  if (const auto price = _data.GetData().Tickets.LevelPrice)
    scope.Start([this, price = *price] { return GiveBack(price); });
}

Task<> EventGameLauncher::GiveBack(data::RewardTickets price) {
  SetPrice({});
  _receiver->Receive(std::make_shared<data::RewardTickets>(price));
  const auto turn = co_await _quiet->Wait();  // the lobby has yet to open, and would take a window away
  co_await _windows.Show<ui::UIWindowWarning>(ui::WarningType::event_level_failed);
}

}  // namespace game::events
