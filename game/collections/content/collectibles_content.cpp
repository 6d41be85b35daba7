#include "game/collections/content/collectibles_content.hpp"

#include "engine/async/waits.hpp"
#include "game/assets/api/content_label.hpp"

namespace game::collections {
namespace {

std::vector<assets::ContentEntity> GetContent() {
  using Label = assets::ContentLabel;
  return {{.ContentID = "Collection", .ContentKeys = {{{Label::kCollectibles, Label::kItem}}}}};
}

}  // namespace

const assets::AssetLoadStatus& CollectiblesContentLoader::GetLoadStatus() const {
  return _downloader.GetLoadStatus(GetContent().front().ContentID);
}

bool CollectiblesContentLoader::IsLoaded() const {
  return GetLoadStatus().LoadStatus.Get() == assets::AssetLoadStatus::Status::Loaded;
}

Task<> CollectiblesContentLoader::Load(bool handleErrors, Token token) {
  // One that runs already keeps its errors to itself: after them it is tried once more.
  co_await Until(GetLoadStatus().LoadStatus,
                 [](auto status) { return status != assets::AssetLoadStatus::Status::Loading; });
  assets::OnError onError;
  if (handleErrors) onError = [this](DownloadError error) { _errors.HandleError(error); };
  co_await _downloader.LoadContentAssets(GetContent(), std::move(onError), std::move(token));
}

Task<> CollectiblesContentLoader::UpdateLoadStatuses() { return _downloader.UpdateLoadStatuses(GetContent()); }

void CollectiblesAutoDownloader::Download(const level::EpisodeSettings& level) {
  constexpr auto kFeature = tutorials::FeatureType::Collection;
  const auto condition = _features.GetUnlockCondition(kFeature);
  const bool opensNow = condition && level.GameModeType == level::GameModeType::Classic &&
                        condition->SeasonID == level.SeasonID && condition->Episode == level.EpisodeNumber;
  if (opensNow || _features.IsUnlocked(kFeature)) scope.Start([this] { return _content.Load(false); });
}

}  // namespace game::collections
