#include "game/assets/content/daily_levels_content.hpp"

#include "game/assets/api/content_label.hpp"

namespace game::assets {

DailyLevelsContentLoader::DailyLevelsContentLoader(IContentDownloader& downloader,
                                                   daily::IDailyLevelBundleProvider& levels,
                                                   IDownloadErrorHandler& errors)
    : _downloader(downloader), _levels(levels), _group(downloader, errors, [this](auto& id) { return Find(id); }) {}

const std::vector<ContentEntity>& DailyLevelsContentLoader::GetBundles() {
  if (_bundles) return *_bundles;
  _bundles.emplace();
  for (auto& [bundle, levels] : _levels.GetLevelIDsByBundleID()) {
    ContentEntity& content = _bundles->emplace_back(ContentEntity{.ContentID = bundle});
    for (auto& level : levels) content.ContentKeys.push_back({{level}});
    content.ContentKeys.push_back({{ContentLabel::kDailyLevels, ContentLabel::kSounds}});
  }
  return *_bundles;
}

const ContentEntity* DailyLevelsContentLoader::Find(std::string_view bundleId) {
  auto& bundles = GetBundles();
  auto found = std::ranges::find(bundles, bundleId, &ContentEntity::ContentID);
  return found == bundles.end() ? nullptr : &*found;
}

void DailyLevelsContentLoader::LoadDailyLevelBundle(std::string bundleId, bool handleErrors) {
  auto* bundle = Find(bundleId);
  if (!bundle) throw std::invalid_argument(fmt::format("BundleID with ID {} not found", bundleId));
  scope.Start([this, bundle, handleErrors] { return _group.Load({*bundle}, handleErrors); });
}

AssetLoadStatus::Status DailyLevelsContentLoader::GetContentLoadStatus(std::string_view bundleId) {
  return _downloader.GetLoadStatus(bundleId).LoadStatus.Get();
}

Task<> DailyLevelsContentLoader::UpdateLoadStatuses() { return _downloader.UpdateLoadStatuses(GetBundles()); }

void DailyLevelsDownloadingTriggerHandler::Initialization() {
  scope.Add(_events.OnSeasonUnlock().Subscribe([this](const std::string& season) { LoadFor(season); }));
  // A wrong row must not keep the others from their levels.
  for (auto& season : _progress.GetData().SeasonsProgress.Seasons) CallGuarded([&] { LoadFor(season.GetSeasonID()); });
}

void DailyLevelsDownloadingTriggerHandler::LoadFor(const std::string& seasonId) {
  if (auto* config = _configs.TryGetConfigForSeason(seasonId))
    _levels.LoadDailyLevelBundle(config->LevelBundleID, false);
}

}  // namespace game::assets
