#pragma once
#include "engine/container/implements.hpp"
#include "game/boosters/api/boosters.hpp"

namespace engine {
class World;
}

namespace game::boosters {

/// Makes the circles from one template.
class CircleHintFactory final : public Implements<ICircleHintFactory> {
 public:
  explicit CircleHintFactory(World& world) : _world(world) {}
  Ref<Object> CreateCircleHint(level::ITransformPoint& at, Object& parent, std::string_view sortingLayer) override;

 private:
  World& _world;
};

}  // namespace game::boosters
