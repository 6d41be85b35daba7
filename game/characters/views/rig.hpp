#pragma once
#include "engine/math/vec.hpp"
#include "game/characters/api/character_part.hpp"

namespace game::characters {

/// How a face's owner is built: what its figure is longer or wider than the pictures.
struct Build {
  float body = 1, leg = 0.8f, arm = 1, wide = 1, head = 1, tall = 1;
};
BOOST_DESCRIBE_STRUCT(Build, (), (body, leg, arm, wide, head, tall))

/// What a body does at one moment. Angles are in degrees, clockwise: more brings a limb backwards. A limb has three:
/// shoulder, elbow and wrist, or hip, knee and ankle.
struct Pose {
  float lean = 0, head = 0;
  float breath = 0;   ///< from -1 to 1
  float sway = 0;     ///< how far long hair swings behind the head
  float profile = 0;  ///< 1 for who walks, and so turns a little to the side
  float hop = 0;      ///< how high above the ground
  Vec3 armFar{-9, -14, 0}, armClose{9, -14, 0}, legFar{-9, 9, 0}, legClose{4, 0, -4};
};
BOOST_DESCRIBE_STRUCT(Pose, (), (lean, head, breath, sway, profile, hop, armFar, armClose, legFar, legClose))

/// Tells where every point of every layer is. A tall figure is 2000 units high; it stands on the origin.
class Rig {
 public:
  static constexpr float kHeight = 2000;

  Rig(const Build& build, const Pose& pose);

  /// `point` is in the picture's own frame, whose origin is the joint that it hangs on.
  Vec2 Place(CharacterDetail detail, Vec2 point) const;
  /// The same point, or one beside it where the inside of a bent joint would fold over itself.
  Vec2 Trim(CharacterDetail detail, Vec2 point) const;
  /// How much light is left there beside the near arm.
  float GetLight(CharacterDetail detail, Vec2 place) const;

  /// The heights, in the picture's frame, at which a layer bends, from above.
  static std::span<const float> GetCuts(CharacterDetail detail);

 private:
  /// A limb as a line that bends softly at two joints.
  class Limb {
   public:
    struct Joint {
      float at, softness;
    };
    Limb() = default;
    Limb(Vec2 root, const std::array<Joint, 2>& joints, Vec3 angles, float width, float length);
    Vec2 operator()(Vec2 point) const;
    Vec2 Trim(Vec2 point) const;
    float GetDistance(Vec2 place) const;

   private:
    static constexpr float kStep = 20;
    struct Node {
      Vec2 place;
      float angle = 0;
    };
    std::array<Node, 48> _line;
    float _width = 1, _length = 1;
  };

  /// Null for what isn't one.
  const Limb* FindLimb(CharacterDetail detail) const;
  Vec2 PlaceTorso(Vec2 point) const;
  Vec2 PlaceHead(Vec2 point) const;
  Vec2 PlacePelvis(Vec2 point) const;

  Build _build;
  Pose _pose;
  float _hips;
  float _swing, _spread;  // what the legs do to a skirt
  Limb _armFar, _armClose, _legFar, _legClose;
  Vec2 _hand;
  float _lift = 0;
};

}  // namespace game::characters
