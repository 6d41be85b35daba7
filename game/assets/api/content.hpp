#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/assets/api/load_request.hpp"
#include "services/content_server/download_error.hpp"

namespace game::assets {

/// Hears why a download failed.
using OnError = std::function<void(DownloadError)>;

/// How much of some content is there. Who may only read gets a const reference.
struct AssetLoadStatus {
  enum class Status { NotLoaded, Loading, Loaded };

  /// Nothing that is missing means that it is loaded.
  explicit AssetLoadStatus(std::int64_t downloadSize = -1, std::string errorMessage = {});
  /// The progress goes with it: to 0 or 1, or stays where it is while loading.
  void SetStatus(Status status);
  /// The new size and message, and the status that follows from them.
  void Update(const AssetLoadStatus& newest);
  /// Whole ones, of a million bytes.
  float GetDownloadSizeMegabytes() const;

  Property<Status> LoadStatus;
  Property<float> Progress;
  /// Bytes that are missing, -1 when unknown.
  std::int64_t DownloadSize;
  /// Why it is unknown.
  std::string ErrorMessage;
};

struct ContentChangeStatus {
  std::string ContentID;
  AssetLoadStatus::Status Status;
};
struct ContentLoadingProcess {
  std::string ContentID;
  float Progress;
};

/// A set of assets, by their keys.
struct ContentKeys {
  std::vector<std::string> Keys;
  assets::MergeMode MergeMode = assets::MergeMode::Intersection;
  bool IsSpriteSheet = false;
};

/// Something that is downloaded as a whole: a season, an event.
struct ContentEntity {
  std::string ContentID;
  std::vector<assets::ContentKeys> ContentKeys;
  /// Others are left alone.
  bool InGame = true;
};

/// Downloads content, and knows what is there.
struct IContentDownloader {
  virtual ~IContentDownloader() = default;
  /// One for each content, for the whole run.
  virtual const AssetLoadStatus& GetLoadStatus(std::string_view contentId) = 0;
  /// Looks what is there.
  virtual Task<> UpdateLoadStatuses(std::vector<ContentEntity> entities, Token token = {}) = 0;
  /// Ends in any case; what is being downloaded already is left out.
  virtual Task<> LoadContentAssets(std::vector<ContentEntity> entities, OnError onError = {}, Token token = {}) = 0;
  virtual const Signal<ContentChangeStatus>& OnContentStatusChanged() const = 0;
  virtual const Signal<ContentLoadingProcess>& LoadingProcess() const = 0;
};

/// Keeps a feature's downloaded content up to date; all are asked during the start.
struct IContentStatusLoader {
  virtual ~IContentStatusLoader() = default;
  virtual Task<> UpdateLoadStatuses() = 0;
};

/// Asks every `IContentStatusLoader`.
struct IContentLoadStatusService {
  virtual ~IContentLoadStatusService() = default;
  virtual Task<> UpdateContentLoadStatuses() = 0;
};

/// Tells the player of a failed download.
struct IDownloadErrorHandler {
  virtual ~IDownloadErrorHandler() = default;
  virtual void HandleError(DownloadError error) = 0;
};

}  // namespace game::assets
