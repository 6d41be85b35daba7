#pragma once
#include "game/characters/api/character_view.hpp"
#include "game/characters/views/rig.hpp"

namespace game::characters {

/// How somebody stands at ease.
struct Stance {
  float lean = 0, head = 0;
  Vec3 close{9, -14, 0}, far{-9, -14, 0};  ///< both arms
};
BOOST_DESCRIBE_STRUCT(Stance, (), (lean, head, close, far))

/// What differs from one to the other in all that they do.
struct Manner {
  Stance stance;
  float stride = 1;  ///< the share of a full step; a long skirt takes smaller ones
  bool holdsItem = false;
};

/// A clip is a few curves over its seconds. Those of `Walk` and `Idle` have no end.
Pose GetPose(CharacterClip clip, float seconds, const Manner& manner);

Pose Lerp(const Pose& a, const Pose& b, float share);

}  // namespace game::characters
