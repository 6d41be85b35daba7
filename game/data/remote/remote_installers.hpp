#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::data {

/// The names of remote values.
class RemoteKeyFactoryInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// The remote values, and the models that are made of them.
class RemoteModelsInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

/// Tables that are replaced from afar. Comes after the remote models.
class RemoteBalanceServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::data
