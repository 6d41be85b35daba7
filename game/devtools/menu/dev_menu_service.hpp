#pragma once
#include "engine/container/implements.hpp"
#include "game/devtools/api/dev_menu.hpp"

namespace engine {
class World;
}

namespace game::devtools {

class DevMenuService final : public Implements<IDevMenuService> {
 public:
  explicit DevMenuService(World& world) : _world(world) {}
  void CreateDevMenu() override;
  void Open() override;

 private:
  World& _world;
};

}  // namespace game::devtools
