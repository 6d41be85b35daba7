#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::assets {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// What loads assets, on request and with scenes.
struct AssetsInstaller final : Installer {
  void Install(Container& container) override;
};

/// The content server, what is downloaded from it, and the seasons among that.
struct RemoteContentDistributionServicesInstaller final : Installer {
  void Install(Container& container) override;
};

struct ContentDownloaderInstaller final : Installer {
  void Install(Container& container) override;
};

struct JourneyContentDownloadInstaller final : Installer {
  void Install(Container& container) override;
};

struct DailyLevelLoaderInstaller final : Installer {
  void Install(Container& container) override;
};

/// What the journey's scene loads. It lives there.
struct JourneySceneInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::assets
