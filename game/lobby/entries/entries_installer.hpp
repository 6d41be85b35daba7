#pragma once
#include "engine/container/installer.hpp"
#include "game/lobby/api/feature_entry.hpp"

namespace game::lobby {

/// The buttons that lead to features. Each one binds its own `FeatureEntry`.
class EntriesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::lobby
