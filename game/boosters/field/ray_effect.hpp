#pragma once
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::boosters {

/// Light on a thing: its picture again, in front of whatever covers it. It goes when the thing is found.
class RayEffect final : public Component {
 public:
  void Setup(const level::IHiddenObject& thing);

 private:
  Ref<SpriteRenderer> _picture, _glow;
  BOOST_DESCRIBE_CLASS(RayEffect, (), (), (), (_picture, _glow))
};

}  // namespace game::boosters
