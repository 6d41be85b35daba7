#pragma once
#include "game/characters/views/clips.hpp"

namespace game::characters {

/// One moment of a gesture. An arm without angles hangs as it does at ease.
struct GestureKey {
  float at;  ///< seconds after the start
  float lean = 0, head = 0;
  float crouch = 0;  ///< 1 bends both knees deeply
  float hop = 0;
  std::optional<Vec3> far, close;
};

/// What somebody does once, told by a few moments; the motion between them is smooth. It lasts until the last of them.
struct Gesture {
  float moment;  ///< when something comes of it
  std::vector<GestureKey> keys;
};

/// Null for clips that have no end, and for `Happiness`.
const Gesture* FindGesture(CharacterClip clip);
/// `ease` is how this figure stands otherwise.
Pose GetPose(const Gesture& gesture, float seconds, const Pose& ease);
/// Some let go of what they hold, and who catches has nothing yet.
bool HoldsItem(CharacterClip clip, float seconds);

}  // namespace game::characters
