#include "game/assets/api/content.hpp"

namespace game::assets {

AssetLoadStatus::AssetLoadStatus(std::int64_t downloadSize, std::string errorMessage)
    : DownloadSize(downloadSize), ErrorMessage(std::move(errorMessage)) {
  SetStatus(DownloadSize == 0 ? Status::Loaded : Status::NotLoaded);
}

void AssetLoadStatus::SetStatus(Status status) {
  LoadStatus.Set(status);
  if (status != Status::Loading) Progress.Set(status == Status::Loaded ? 1 : 0);
}

void AssetLoadStatus::Update(const AssetLoadStatus& newest) {
  DownloadSize = newest.DownloadSize;
  ErrorMessage = newest.ErrorMessage;
  SetStatus(newest.LoadStatus.Get());
}

float AssetLoadStatus::GetDownloadSizeMegabytes() const { return std::nearbyint(float(DownloadSize) / 1'000'000); }

}  // namespace game::assets
