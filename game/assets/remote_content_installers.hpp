#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::assets {

/// The content server, what is downloaded from it, and the seasons among that.
class RemoteContentDistributionServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

class ContentDownloaderInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

class JourneyContentDownloadInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

class DailyLevelLoaderInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::assets
