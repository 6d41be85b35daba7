#pragma once
#include "game/game.hpp"

namespace game::devtools {

/// The menu that developers have at hand during the whole game.
struct IDevMenuService {
  virtual ~IDevMenuService() = default;
  virtual void CreateDevMenu() = 0;
};

/// The panel that saves and loads the player's progress.
struct IProgressDumpContainerViewFactory {
  virtual ~IProgressDumpContainerViewFactory() = default;
  virtual void Create() = 0;
};

}  // namespace game::devtools
