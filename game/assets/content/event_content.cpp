#include "game/assets/content/event_content.hpp"

#include <set>

#include "game/assets/api/content_label.hpp"

namespace game::assets {

std::vector<ContentEntity> EventContentLoader::GetContents() const {
  std::vector<ContentEntity> contents;
  std::set<std::string> names;
  for (auto* event : _seasons.GetSeasonConfigs(level::GameModeType::Event))
    if (const std::string& name = event->GetContentID(); names.insert(name).second)
      contents.push_back({.ContentID = name,
                          .ContentKeys = {{{ContentLabel::GetEventLabel(name)}}},
                          .InGame = event->IsContentInGame()});
  return contents;
}

Task<> EventContentLoader::LoadEventContent(std::string eventName, bool handleErrors) {
  OnError onError;
  if (handleErrors) onError = [this](DownloadError error) { _errors.HandleError(error); };
  auto contents = GetContents();
  std::erase_if(contents, [&](auto& content) { return content.ContentID != eventName; });
  co_await _downloader.LoadContentAssets(std::move(contents), std::move(onError));
}

}  // namespace game::assets
