#pragma once
#include "game/game.hpp"

namespace game::devtools {

/// The menu that developers have at hand during the whole game. `BindPage` adds a page.
struct IDevMenuService {
  virtual ~IDevMenuService() = default;
  virtual void CreateDevMenu() = 0;
  /// At the page that was open last.
  virtual void Open() = 0;
};

}  // namespace game::devtools
