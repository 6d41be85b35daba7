#pragma once
#include "engine/container/implements.hpp"
#include "game/ui/api/vfx_player.hpp"

namespace engine {
class World;
}

namespace game::ui {

/// Puts the effects into the open scene, and takes them away when they are over.
class VFXPlayer final : public Implements<IVFXPlayer> {
 public:
  explicit VFXPlayer(World& world) : _world(world) {}

  void Play(VFXEffect effect, Vec2 position, Vec2 size) override;

 private:
  World& _world;
};

}  // namespace game::ui
