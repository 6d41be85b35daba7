#include "game/characters/views/clips.hpp"

#include "game/characters/views/gestures.hpp"

namespace game::characters {
namespace {

constexpr float kBreathSeconds = 3.4f;
/// Of two steps.
constexpr float kWalkSeconds = 1.12f;
constexpr float kHappinessSeconds = 1.5f;
/// The far arm with something in its hand.
constexpr Vec3 kHolding{-16, -84, 0};

float Wave(float turns) { return std::sin(2 * kPi * turns); }

/// A hill around a place in a cycle of two pi.
float Bump(float x, float at, float width) {
  const float d = std::remainder(x - at, 2 * kPi) / width;
  return std::exp(-d * d);
}

/// Hands and head come a little later than the chest, and nothing repeats with each breath.
Pose Idle(float seconds, const Manner& manner) {
  const float t = seconds / kBreathSeconds, late = Wave(t - 0.12f), slow = Wave(t * 0.37f);
  const Stance& stance = manner.stance;
  Pose pose;
  pose.breath = Wave(t);
  pose.sway = 4 * Wave(t - 0.3f) + 3 * slow;
  pose.lean = stance.lean + 0.5f * late + 0.6f * slow;
  pose.head = stance.head + 1.5f * Wave(t - 0.2f) + 2 * Wave(t * 0.37f - 0.1f);
  const Vec3 far = manner.holdsItem ? kHolding : stance.far;
  pose.armClose = {stance.close.x + 1.6f * late, stance.close.y - 2 * late, stance.close.z + 2 * late};
  pose.armFar = {far.x - 1.6f * late, far.y - 2 * late, far.z - 2 * late};
  return pose;
}

/// At 0 the heel touches in front, at pi the toe leaves behind.
Vec3 Step(float f, float stride) {
  const float hip = -4 - (25 * std::cos(f) + 7 * Bump(f, 5.1f, 0.8f)) * stride;
  const float knee = 5 + (13 * Bump(f, 0.75f, 0.5f) + 56 * Bump(f, 4.25f, 0.72f)) * stride;
  const float foot =
      (-17 * Bump(f, 0, 0.4f) + 40 * Bump(f, 3.45f, 0.55f) + 16 * Bump(f, 4.4f, 0.6f) - 8 * Bump(f, 5.7f, 0.5f)) *
      stride;
  return {hip, knee, foot - hip - knee};
}

Pose Walk(float seconds, const Manner& manner) {
  const float f = 2 * kPi * seconds / kWalkSeconds, swing = std::cos(f), stride = manner.stride;
  auto arm = [&](float s) { return Vec3{3 + 25 * s * (0.4f + 0.6f * stride), -20 - 13 * std::max(0.f, -s), -4 * s}; };
  Pose pose;
  pose.legClose = Step(f, stride);
  pose.legFar = Step(f + kPi, stride);
  pose.armClose = arm(swing);
  pose.armFar = manner.holdsItem ? Vec3{kHolding.x - 5 * swing, kHolding.y - 4 * std::sin(2 * f), 0} : arm(-swing);
  pose.profile = 1;
  pose.sway = 9 + 13 * std::sin(2 * f - 0.9f);
  pose.lean = 2.5f;
  pose.head = -1.5f + 1.6f * std::cos(2 * f + 0.6f);
  pose.breath = 0.3f;
  return pose;
}

/// Down, up with both arms and a little hop, and down again.
Pose Happiness(float seconds, const Manner& manner) {
  const float t = std::clamp(seconds / kHappinessSeconds, 0.f, 1.f);
  const float up = std::pow(std::max(0.f, std::sin(kPi * std::clamp((t - 0.15f) / 0.7f, 0.f, 1.f))), 0.7f);
  const float crouch = Bump(2 * kPi * t, 0.75f, 0.5f) + 0.7f * Bump(2 * kPi * t, 5.6f, 0.45f);
  auto leg = [&](float side) {
    return Vec3{-26 * crouch + side * 5 + 6 * up * side, 50 * crouch + 14 * up, -24 * crouch - 8 * up};
  };
  Pose pose = Idle(0, manner);
  auto raise = [&](Vec3& arm, Vec3 raised) { arm = engine::Lerp(arm, raised, up); };
  raise(pose.armClose, {138, 30, 0});
  raise(pose.armFar, {-140, -24, 0});
  pose.legClose = leg(1);
  pose.legFar = leg(-1);
  pose.lean = std::lerp(pose.lean, 0.f, up) + 3 * crouch;
  pose.head += 4 * crouch - 5 * up;
  pose.hop = 70 * up * up;
  pose.breath = up;
  return pose;
}

}  // namespace

Pose GetPose(CharacterClip clip, float seconds, const Manner& manner) {
  switch (clip) {
    case CharacterClip::Walk:
      return Walk(seconds, manner);
    case CharacterClip::Happiness:
      return Happiness(seconds, manner);
    default:
      if (const auto* gesture = FindGesture(clip)) return GetPose(*gesture, seconds, Idle(seconds, manner));
      return Idle(seconds, manner);
  }
}

float GetLength(CharacterClip clip) {
  if (const auto* gesture = FindGesture(clip)) return gesture->keys.back().at;
  return clip == CharacterClip::Happiness ? kHappinessSeconds : 0;
}

float GetMoment(CharacterClip clip) {
  const auto* gesture = FindGesture(clip);
  return gesture ? gesture->moment : 0;
}

Pose Lerp(const Pose& a, const Pose& b, float share) {
  Pose pose;
  boost::mp11::mp_for_each<boost::describe::describe_members<Pose, boost::describe::mod_public>>(
      [&](auto member) { pose.*member.pointer = engine::Lerp(a.*member.pointer, b.*member.pointer, share); });
  return pose;
}

}  // namespace game::characters
