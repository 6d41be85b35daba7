#pragma once
#include "engine/scene/world.hpp"
#include "game/journey/api/avatar.hpp"

namespace game::journey {

/// Lets pictures of things fly over the map, one after the other.
class TossItemsService final : public Implements<ITossItemsService> {
 public:
  explicit TossItemsService(World& world) : _world(world) {}
  Task<> Toss(std::vector<Sprite> things, Vec2 from, Vec2 to) override;

 private:
  World& _world;

 public:
  Scope scope;
};

}  // namespace game::journey
