#include "game/characters/views/rig.hpp"

namespace game::characters {
namespace {

constexpr float kWaist = 880;  // of a figure as it is painted; its legs are stretched below
constexpr Vec2 kNeck{0, 1372}, kShoulderClose{-118, 1288}, kShoulderFar{104, 1290};
constexpr float kHipClose = -52, kHipFar = 56;
constexpr Vec2 kFist{16, -470};
constexpr std::array<Vec2, 3> kSole{Vec2{-52, -888}, Vec2{30, -888}, Vec2{112, -888}};

Vec2 Turn(Vec2 v, float clockwise) { return v.Rotated(-clockwise); }

}  // namespace

// ---- a limb

Rig::Limb::Limb(Vec2 root, const std::array<Joint, 2>& joints, Vec3 angles, float width, float length)
    : _width(width), _length(length) {
  auto bend = [&](const Joint& joint, float at) {
    return std::clamp((at - joint.at + joint.softness) / (2 * joint.softness), 0.f, 1.f);
  };
  for (std::size_t i = 0; i < _line.size(); ++i) {
    const float at = float(i) * kStep;
    _line[i] = {root, angles.x + angles.y * bend(joints[0], at) + angles.z * bend(joints[1], at)};
    root = root + Turn({0, -kStep * length}, _line[i].angle);
  }
}

Vec2 Rig::Limb::operator()(Vec2 point) const {
  const float down = std::max(0.f, -point.y) / kStep;
  const std::size_t i = std::min(_line.size() - 2, std::size_t(down));
  const Node &from = _line[i], &to = _line[i + 1];
  const float share = down - float(i);
  const Vec2 across{point.x * _width, std::max(0.f, point.y) * _length};
  return Lerp(from.place, to.place, share) + Turn(across, Lerp(from.angle, to.angle, share));
}

Vec2 Rig::Limb::Trim(Vec2 point) const {
  constexpr float kSpared = 0.72f;  // nearer to the centre too little is left of the picture
  const std::size_t i = std::size_t(std::max(0.f, -point.y) / kStep);
  float turn = 0;  // the sharpest one nearby
  for (std::size_t k = i ? i - 1 : 0; k < std::min(_line.size() - 1, i + 2); ++k)
    if (const float next = _line[k + 1].angle - _line[k].angle; std::abs(next) > std::abs(turn)) turn = next;
  if (turn == 0) return point;
  const float centre = -kSpared * kStep * _length / (Radians(turn) * _width);
  return {centre > 0 ? std::min(point.x, centre) : std::max(point.x, centre), point.y};
}

float Rig::Limb::GetDistance(Vec2 place) const {
  float nearest = std::numeric_limits<float>::max();
  for (std::size_t i = 0; i < 26; i += 2) nearest = std::min(nearest, (_line[i].place - place).SquaredLength());
  return std::sqrt(nearest);
}

// ---- the figure

Rig::Rig(const Build& build, const Pose& pose) : _build(build), _pose(pose), _hips(kWaist * build.leg) {
  constexpr std::array<Limb::Joint, 2> kArm{{{208, 62}, {408, 30}}}, kLeg{{{430, 90}, {800, 34}}};
  auto leg = [&](float hip, Vec3 angles) {
    return Limb({hip * build.body * (1 - 0.32f * pose.profile), _hips}, kLeg, angles, build.wide, build.leg);
  };
  _legClose = leg(kHipClose, pose.legClose);
  _legFar = leg(kHipFar, pose.legFar);
  _armClose = Limb(PlaceTorso(kShoulderClose), kArm, pose.armClose, build.wide, build.arm);
  _armFar = Limb(PlaceTorso(kShoulderFar), kArm, pose.armFar, build.wide, build.arm);
  _hand = _armFar(kFist);
  _swing = (pose.legClose.x + pose.legFar.x) / 4;
  _spread = 0.1f * std::abs(pose.legClose.x - pose.legFar.x) / 30;

  float sole = std::numeric_limits<float>::max();  // the lower one stands on the ground
  for (Vec2 point : kSole) sole = std::min({sole, _legClose(point).y, _legFar(point).y});
  _lift = pose.hop - sole * build.tall;
}

Vec2 Rig::PlaceTorso(Vec2 point) const {
  const float up = std::clamp((point.y - kWaist) / 490, 0.f, 1.f);
  const Vec2 place{point.x * _build.body * (1 + 0.018f * _pose.breath * up),
                   (point.y - kWaist) * (1 + 0.01f * _pose.breath)};
  return Turn(place, _pose.lean) + Vec2{0, _hips};
}

Vec2 Rig::PlaceHead(Vec2 point) const { return PlaceTorso(kNeck) + Turn(point * _build.head, _pose.head); }

/// Below the hips it is as long as the legs, and a skirt follows them.
Vec2 Rig::PlacePelvis(Vec2 point) const {
  const float down = kWaist - point.y;
  if (down <= 0) return {point.x * _build.body, _hips - down};
  const Vec2 place{point.x * _build.body * (1 + _spread * std::min(1.f, down / 700)), -down * _build.leg};
  return Turn(place, _swing * std::min(1.f, down / 300)) + Vec2{0, _hips};
}

const Rig::Limb* Rig::FindLimb(CharacterDetail detail) const {
  switch (detail) {
    case CharacterDetail::arm_far:
    case CharacterDetail::body2:
      return &_armFar;
    case CharacterDetail::arm_close:
    case CharacterDetail::body3:
      return &_armClose;
    case CharacterDetail::leg_far:
      return &_legFar;
    case CharacterDetail::leg_close:
      return &_legClose;
    default:
      return nullptr;
  }
}

Vec2 Rig::Trim(CharacterDetail detail, Vec2 point) const {
  const Limb* limb = FindLimb(detail);
  return limb ? limb->Trim(point) : point;
}

Vec2 Rig::Place(CharacterDetail detail, Vec2 point) const {
  auto place = [&]() -> Vec2 {
    if (const Limb* limb = FindLimb(detail)) return (*limb)(point);
    switch (detail) {
      case CharacterDetail::item:
        return _hand + point;  // upright in every pose
      case CharacterDetail::pelvis:
        return PlacePelvis(point);
      case CharacterDetail::body:
        return PlaceTorso(point);
      case CharacterDetail::hair1:
      case CharacterDetail::hair2:
        return PlaceHead({point.x - _pose.sway * std::pow(std::max(0.f, 330 - point.y) / 400, 1.5f), point.y});
      default:
        return PlaceHead(point);
    }
  };
  return place() * _build.tall + Vec2{0, _lift};
}

float Rig::GetLight(CharacterDetail detail, Vec2 place) const {
  if (detail != CharacterDetail::body && detail != CharacterDetail::pelvis) return 1;
  const Vec2 there = (place - Vec2{14, _lift - 14}) * (1 / _build.tall);  // the sun shines from the upper left
  const float beside = std::max(0.f, _armClose.GetDistance(there) - 30 * _build.wide) / 36;
  return 1 - 0.42f * std::exp(-beside * beside);
}

std::span<const float> Rig::GetCuts(CharacterDetail detail) {
  static constexpr float kArm[]{-146, -167, -188, -208, -228, -249, -270, -378, -393, -408, -423, -438};
  static constexpr float kLeg[]{-340, -370, -400, -430, -460, -490, -520, -766, -783, -800, -817, -834};
  static constexpr float kHair[]{270, 210, 150, 90, 30, -30, -90, -150, -210, -270, -330};
  static constexpr float kBody[]{1340, 1260, 1180, 1100, 1020, 940, 860};
  static constexpr float kPelvis[]{960, 880, 800, 720, 580, 440, 300, 150};
  switch (detail) {
    case CharacterDetail::arm_far:
    case CharacterDetail::arm_close:
    case CharacterDetail::body2:
    case CharacterDetail::body3:
      return kArm;
    case CharacterDetail::leg_far:
    case CharacterDetail::leg_close:
      return kLeg;
    case CharacterDetail::hair1:
    case CharacterDetail::hair2:
      return kHair;
    case CharacterDetail::body:
      return kBody;
    case CharacterDetail::pelvis:
      return kPelvis;
    default:
      return {};
  }
}

}  // namespace game::characters
