#include "game/assets/content/journey_content.hpp"

#include "game/assets/api/content_label.hpp"

namespace game::assets {
namespace {

std::vector<ContentEntity> GetJourneyContent() {
  return {{.ContentID = JourneyContentLoader::kContentID,
           .ContentKeys = {{{ContentLabel::kJourney}}, {{ContentLabel::kAbility}}}}};
}

}  // namespace

Task<> JourneyContentLoader::LoadJourneyMode(bool handleErrors) {
  return _group.Load(GetJourneyContent(), handleErrors);
}

Task<> JourneyContentLoader::LoadJourneyRegion(std::vector<std::string> regionIds) {
  std::vector<ContentEntity> regions;
  for (auto& [key, row] : _regions.GetSheetData())
    if (row.Status == data::ContentStatus::InGame && std::ranges::count(regionIds, row.RegionID) > 0)
      regions.push_back(
          {.ContentID = row.RegionID, .ContentKeys = {{ContentLabel::GetJourneyRegionLabels(row.RegionID)}}});
  co_await _downloader.UpdateLoadStatuses(regions);
  co_await _group.Load(std::move(regions), false);
}

Task<> JourneyContentLoader::UpdateLoadStatuses() { return _downloader.UpdateLoadStatuses(GetJourneyContent()); }

void JourneyContentAutoDownloader::ManualInitialization() {
  const auto unlock = _features.GetUnlockCondition(tutorials::FeatureType::Journey);
  if (!unlock) return;
  scope.Add(_events.OnEpisodeComplete().Subscribe([this, unlock = *unlock](const level::EpisodeSettings& episode) {
    if (IsJourneyOpenAfter(episode, unlock)) scope.Start([this] { return _journey.LoadJourneyMode(false); });
  }));
  scope.Add(_journey.GetJourneyLoadStatus().LoadStatus.Changed().Subscribe([this](AssetLoadStatus::Status status) {
    if (status == AssetLoadStatus::Status::Loaded) _notifications.RegistrationNotification({{"Journey"}, {"Lobby"}});
  }));
}

bool JourneyContentAutoDownloader::IsJourneyOpenAfter(const level::EpisodeSettings& episode,
                                                      const data::SeasonEpisode& unlock) const {
  auto getIndex = [this](const std::string& season) {
    return _seasons.GetSeasonIndex(level::GameModeType::Classic, season);
  };
  return getIndex(episode.SeasonID) > getIndex(unlock.SeasonID) ||
         (episode.SeasonID == unlock.SeasonID && episode.EpisodeNumber >= unlock.Episode);
}

}  // namespace game::assets
