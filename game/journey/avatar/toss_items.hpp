#pragma once
#include "engine/scene/world.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/platform/api/audio.hpp"

namespace game::journey {

/// Lets pictures of things fly over the map, one after the other.
class TossItemsService final : public Implements<ITossItemsService> {
 public:
  TossItemsService(World& world, platform::IAudioEvents& audio) : _world(world), _audio(audio) {}
  Task<> Toss(std::vector<Sprite> things, Vec2 from, Vec2 to) override;

 private:
  World& _world;
  platform::IAudioEvents& _audio;

 public:
  Scope scope;
};

}  // namespace game::journey
