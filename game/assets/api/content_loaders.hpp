#pragma once
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/json.hpp"
#include "game/assets/api/content.hpp"

// The downloads of single features. With `handleErrors` the player is told of a failure.
namespace game::assets {

/// Downloads classic and premium seasons.
struct ISeasonLoader : Implements<IContentStatusLoader> {
  virtual Task<> LoadSeason(std::string seasonId, bool handleErrors) = 0;
  virtual Task<> LoadSeasons(std::vector<std::string> seasonIds, bool handleErrors) = 0;
  virtual const AssetLoadStatus& GetSeasonLoadStatus(std::string_view seasonId) = 0;
  virtual const Signal<ContentChangeStatus>& OnSeasonLoadStatusChange() const = 0;
  virtual const Signal<ContentLoadingProcess>& LoadingProcess() const = 0;
};

/// Downloads the journey.
struct IJourneyContentLoader : Implements<IContentStatusLoader> {
  virtual Task<> LoadJourneyMode(bool handleErrors) = 0;
  /// Single regions, by their ids.
  virtual Task<> LoadJourneyRegion(std::vector<std::string> regionIds) = 0;
  virtual const AssetLoadStatus& GetJourneyLoadStatus() = 0;
  virtual const Signal<ContentLoadingProcess>& LoadingProcess() const = 0;
};

/// Downloads bundles of daily levels.
struct IDailyLevelsContentLoader : Implements<IContentStatusLoader> {
  virtual void LoadDailyLevelBundle(std::string bundleId, bool handleErrors) = 0;
  virtual AssetLoadStatus::Status GetContentLoadStatus(std::string_view bundleId) = 0;
  virtual const Signal<ContentChangeStatus>& OnContentStatusChanged() const = 0;
  virtual const Signal<ContentLoadingProcess>& Progress() const = 0;
};

/// Downloads the levels of live events, by the name that all runs of one have in common.
struct IEventContentLoader : Implements<IContentStatusLoader> {
  virtual Task<> LoadEventContent(std::string eventName, bool handleErrors) = 0;
  virtual const AssetLoadStatus& GetEventLoadStatus(std::string_view eventName) = 0;
};

/// Downloads again, in the background, what the player had begun to play.
struct IAdditionalDownloadingLoadedSeasons {
  virtual ~IAdditionalDownloadingLoadedSeasons() = default;
  virtual Task<> DownloadingLoadedSeasons() = 0;
  virtual const Property<bool>& IsDownloading() const = 0;
  virtual const Signal<float>& LoadProgress() const = 0;
};

/// Asks whether a season is to be downloaded.
struct UIWindowDownloadVerification {
  static constexpr std::string_view kName = "UIWindowDownloadVerification";
  struct Payload {
    /// A key.
    std::string SeasonName;
    std::string SeasonID;
    /// In megabytes.
    float DownloadSize = 0;
    std::function<void()> OnDownloadSeason;
    /// The player's choice to have such downloads begin by themselves. Changed in place.
    Property<bool>* AutoDownload = nullptr;
  };
};

/// Offers a premium season for sale.
struct UIWindowSeasonPurchaseRequest {
  static constexpr std::string_view kName = "UIWindowSeasonPurchaseRequest";
  struct Payload {
    std::string SeasonID;
    /// The live event that the season was made of.
    std::string EventID;
  };
};

struct SeasonModel {
  /// The season's old number where it had one, else its id.
  std::string SeasonNumber;
  bool IsLoaded = false;
  bool operator==(const SeasonModel&) const = default;
  BOOST_DESCRIBE_CLASS(SeasonModel, (), (SeasonNumber, IsLoaded), (), ())
};

/// The seasons that the player chose to download.
struct SeasonsModelContainer {
  Property<bool> IsAutoDownload;
  std::vector<SeasonModel> SeasonModels;

  /// Made when it is first asked for.
  SeasonModel& GetSeasonModel(std::string_view seasonNumber);

  BOOST_DESCRIBE_CLASS(SeasonsModelContainer, (), (IsAutoDownload, SeasonModels), (), ())
};

/// Keeps them on this device. Change them in place.
struct IRemoteContentUserDataProvider {
  virtual ~IRemoteContentUserDataProvider() = default;
  virtual SeasonsModelContainer& GetSeasonsModelContainer() = 0;
};

}  // namespace game::assets
