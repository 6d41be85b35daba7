#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::data {

/// All features of the subsystem, but for those that the composition of the game names itself.
struct Features final : Installer {
  void Install(Container& container) override;
};

/// The names of remote values.
struct RemoteKeyFactoryInstaller final : Installer {
  void Install(Container& container) override;
};

/// The remote values, and the models that are made of them.
struct RemoteModelsInstaller final : Installer {
  void Install(Container& container) override;
};

/// Tables that are replaced from afar. Comes after the remote models.
struct RemoteBalanceServicesInstaller final : Installer {
  void Install(Container& container) override;
};

/// Lets a remote setting choose the second versions of early classic levels.
struct SeasonsVersionsInstaller final : Installer {
  void Install(Container& container) override;
};

/// The tables, and the seasons that they list.
struct SpreadSheetProvidersInstaller final : Installer {
  void Install(Container& container) override;
};

}  // namespace game::data
