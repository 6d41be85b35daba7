#pragma once
#include "game/assets/api/content_loaders.hpp"
#include "game/assets/content/content_group.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/seasons.hpp"
#include "game/journey/api/journey.hpp"
#include "game/level/api/game_mode.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::assets {

/// Downloads the whole journey at once, its regions and the abilities, or single regions.
class JourneyContentLoader final : public Implements<IJourneyContentLoader> {
 public:
  static constexpr const char* kContentID = "JourneyAll";

  JourneyContentLoader(IContentDownloader& downloader, IDownloadErrorHandler& errors,
                       const data::ISheetDataProvider<journey::RegionSheetData>& regions)
      : _downloader(downloader),
        _regions(regions),
        _group(downloader, errors, [](auto& id) { return id == kContentID; }) {}

  Task<> LoadJourneyMode(bool handleErrors) override;
  /// Those that are in the game, in the order of their table.
  Task<> LoadJourneyRegion(std::vector<std::string> regionIds) override;
  const AssetLoadStatus& GetJourneyLoadStatus() override { return _downloader.GetLoadStatus(kContentID); }
  const Signal<ContentLoadingProcess>& LoadingProcess() const override { return _group.loadingProcess; }
  Task<> UpdateLoadStatuses() override;

 private:
  IContentDownloader& _downloader;
  const data::ISheetDataProvider<journey::RegionSheetData>& _regions;
  ContentGroup _group;

 public:
  Scope scope;
};

/// Downloads the journey as soon as the player has come to it, and marks it as new in the lobby.
class JourneyContentAutoDownloader final : public Implements<core::IManualInitialization> {
 public:
  JourneyContentAutoDownloader(IJourneyContentLoader& journey, level::IGameEvents& events,
                               data::ISeasonConfigsProvider& seasons, tutorials::IFeatureUnlockProvider& features,
                               ui::INotificationService& notifications)
      : _journey(journey), _events(events), _seasons(seasons), _features(features), _notifications(notifications) {}

  void ManualInitialization() override;

 private:
  /// The episode opens the journey, or comes after the one that does.
  bool IsJourneyOpenAfter(const level::EpisodeSettings& episode, const data::SeasonEpisode& unlock) const;

  IJourneyContentLoader& _journey;
  level::IGameEvents& _events;
  data::ISeasonConfigsProvider& _seasons;
  tutorials::IFeatureUnlockProvider& _features;
  ui::INotificationService& _notifications;

 public:
  Scope scope;
};

}  // namespace game::assets
