#include "game/assets/content/event_content.hpp"

#include "game/assets/api/addressables_label.hpp"

namespace game::assets {

ContentEntity EventContentLoader::Describe(const data::ISeasonConfig& event) {
  return {.ContentID = event.GetID(),
          .ContentKeys = {{{AddressablesLabel::GetEventLabel(event.GetID())}}},
          .InGame = event.IsContentInGame()};
}

Task<> EventContentLoader::LoadEventContent(std::string eventId, bool handleErrors) {
  OnError onError;
  if (handleErrors) onError = [this](AddressableErrorType error) { _errors.HandleError(error); };
  co_await _downloader.LoadContentAssets({Describe(_seasons.GetSeasonConfig(eventId))}, std::move(onError));
}

Task<> EventContentLoader::UpdateLoadStatuses() {
  std::vector<ContentEntity> events;
  for (auto* event : _seasons.GetSeasonConfigs(level::GameModeType::Event)) events.push_back(Describe(*event));
  return _downloader.UpdateLoadStatuses(std::move(events));
}

}  // namespace game::assets
