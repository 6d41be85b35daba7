#pragma once
#include "engine/container/installer.hpp"
#include "game/game.hpp"

namespace game::daily {

/// The tasks of the day and of the week.
class TasksServicesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::daily
