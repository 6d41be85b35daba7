#include "game/characters/views/gestures.hpp"

#include "engine/motion/ease.hpp"

namespace game::characters {
namespace {

/// Angles as in `Pose`: an arm at -90 points forward, at -180 up.
const std::map<CharacterClip, Gesture> kGestures{
    // The arm swings back, then forward and up, and stays there.
    {CharacterClip::TransmitStart,
     {0.42f,
      {{.at = 0.26f, .lean = -7, .head = -2, .crouch = 0.35f, .far = {{34, -70, 0}}, .close = {{-14, -26, 0}}},
       {.at = 0.42f, .lean = 8, .head = 3, .far = {{-112, -14, -10}}, .close = {{34, -20, 0}}},
       {.at = 0.6f, .lean = 5, .head = 2, .far = {{-96, -20, 14}}, .close = {{24, -22, 0}}}}}},
    // It gives way under what it catches, and brings it to the chest.
    {CharacterClip::TransmitFinish,
     {0.14f,
      {{.at = 0.14f, .lean = 4, .head = -3, .far = {{-88, -22, 0}}, .close = {{-50, -52, 0}}},
       {.at = 0.3f, .lean = 3, .head = 5, .crouch = 0.4f, .far = {{-42, -66, 0}}, .close = {{-24, -58, 0}}},
       {.at = 0.6f}}}},
    // Arms crossed and small, then up and wide in something new.
    {CharacterClip::ClothesChange,
     {0.42f,
      {{.at = 0.36f, .lean = 5, .head = 9, .crouch = 0.9f, .far = {{-22, -92, 0}}, .close = {{-24, -96, 0}}},
       {.at = 0.62f, .lean = -2, .head = -6, .hop = 60, .far = {{-104, -12, 0}}, .close = {{104, 12, 0}}},
       {.at = 0.78f, .head = -3, .crouch = 0.3f, .far = {{-74, -16, 0}}, .close = {{74, 16, 0}}},
       {.at = 1}}}},
    // Lifted high, and stamped on the ground.
    {CharacterClip::Staff,
     {0.84f,
      {{.at = 0.4f, .lean = -5, .head = -8, .far = {{-142, -14, 0}}, .close = {{26, -24, 0}}},
       {.at = 0.66f, .lean = -6, .head = -10, .hop = 24, .far = {{-150, -10, 0}}, .close = {{34, -24, 0}}},
       {.at = 0.84f, .lean = 7, .head = 6, .crouch = 0.7f, .far = {{-46, -46, 0}}, .close = {{58, -16, 0}}},
       {.at = 1.2f, .lean = 5, .head = 2, .crouch = 0.45f, .far = {{-50, -50, 0}}, .close = {{50, -18, 0}}},
       {.at = 1.6f}}}},
    // Carried up on a hand, and followed with the eyes.
    {CharacterClip::Fairy,
     {0.8f,
      {{.at = 0.34f, .lean = 3, .head = 7, .crouch = 0.4f, .far = {{-20, -84, 0}}, .close = {{-30, -76, 0}}},
       {.at = 0.8f, .lean = -3, .head = -9, .hop = 10, .far = {{-128, -16, 20}}, .close = {{-6, -30, 0}}},
       {.at = 1.25f, .lean = -4, .head = -11, .far = {{-118, -16, 34}}, .close = {{4, -26, 0}}},
       {.at = 1.7f}}}},
    // Both hands open like wings.
    {CharacterClip::Butterfly,
     {0.62f,
      {{.at = 0.38f, .lean = 4, .head = 10, .crouch = 0.25f, .far = {{-26, -88, 0}}, .close = {{-34, -86, 0}}},
       {.at = 0.62f, .lean = -2, .head = -5, .far = {{-96, -24, 0}}, .close = {{84, 22, 0}}},
       {.at = 0.84f, .lean = -1, .head = -7, .far = {{-66, -22, 0}}, .close = {{58, 18, 0}}},
       {.at = 1.06f, .lean = -3, .head = -9, .far = {{-104, -22, 0}}, .close = {{92, 22, 0}}},
       {.at = 1.6f}}}},
    // Held before the eyes, while the other hand circles around it.
    {CharacterClip::Crystal,
     {1.1f,
      {{.at = 0.35f, .lean = 3, .head = 6, .far = {{-56, -68, 0}}, .close = {{-44, -40, 0}}},
       {.at = 0.6f, .lean = 4, .head = 7, .far = {{-60, -66, 0}}, .close = {{-72, -52, 0}}},
       {.at = 0.85f, .lean = 4, .head = 7, .far = {{-60, -66, 0}}, .close = {{-46, -34, 0}}},
       {.at = 1.1f, .lean = -4, .head = -5, .far = {{-112, -26, 0}}, .close = {{66, 10, 0}}},
       {.at = 1.45f, .lean = -3, .head = -4, .far = {{-108, -28, 0}}, .close = {{58, 8, 0}}},
       {.at = 1.9f}}}},
    // A deep breath, and all of it into the horn.
    {CharacterClip::Windhorn,
     {0.7f,
      {{.at = 0.5f, .lean = -9, .head = -9, .far = {{-58, -122, 0}}, .close = {{34, -60, 0}}},
       {.at = 0.7f, .lean = 6, .head = 3, .crouch = 0.3f, .far = {{-62, -134, 0}}, .close = {{46, -54, 0}}},
       {.at = 1.5f, .lean = 9, .head = 2, .crouch = 0.4f, .far = {{-64, -133, 0}}, .close = {{48, -52, 0}}},
       {.at = 2}}}},
    // Held out with both hands, and everything pulls.
    {CharacterClip::Magnet,
     {0.5f,
      {{.at = 0.34f, .lean = 9, .head = -2, .crouch = 0.2f, .far = {{-92, -8, 0}}, .close = {{-78, -14, 0}}},
       {.at = 0.5f, .lean = 12, .head = -4, .crouch = 0.4f, .far = {{-90, -4, 0}}, .close = {{-80, -8, 0}}},
       {.at = 0.8f, .lean = -11, .head = 4, .crouch = 0.8f, .far = {{-66, -30, 0}}, .close = {{-52, -44, 0}}},
       {.at = 1.0f, .lean = -7, .head = 2, .crouch = 0.6f, .far = {{-74, -22, 0}}, .close = {{-62, -34, 0}}},
       {.at = 1.25f, .lean = -13, .head = 5, .crouch = 0.85f, .far = {{-62, -36, 0}}, .close = {{-48, -50, 0}}},
       {.at = 1.7f}}}},
};

Pose GetPose(const GestureKey& key, const Pose& ease) {
  const auto leg = [&](float side) { return Vec3{-26 * key.crouch + side * 5, 50 * key.crouch, -24 * key.crouch}; };
  Pose pose = ease;
  pose.lean += key.lean;
  pose.head += key.head;
  pose.hop = key.hop;
  if (key.far) pose.armFar = *key.far;
  if (key.close) pose.armClose = *key.close;
  if (key.crouch > 0 || key.hop > 0) pose.legClose = leg(1), pose.legFar = leg(-1);
  return pose;
}

}  // namespace

const Gesture* FindGesture(CharacterClip clip) {
  const auto found = kGestures.find(clip);
  return found == kGestures.end() ? nullptr : &found->second;
}

Pose GetPose(const Gesture& gesture, float seconds, const Pose& ease) {
  const auto next = std::ranges::find_if(gesture.keys, [&](auto& key) { return key.at > seconds; });
  if (next == gesture.keys.end()) return GetPose(gesture.keys.back(), ease);
  const bool isFirst = next == gesture.keys.begin();
  const float from = isFirst ? 0 : std::prev(next)->at;
  const Pose before = isFirst ? ease : GetPose(*std::prev(next), ease);
  return Lerp(before, GetPose(*next, ease), ApplyEase(Ease::InOutSine, (seconds - from) / (next->at - from)));
}

bool HoldsItem(CharacterClip clip, float seconds) {
  switch (clip) {
    case CharacterClip::TransmitStart:
    case CharacterClip::Fairy:
    case CharacterClip::Butterfly:
      return seconds < GetMoment(clip);
    case CharacterClip::TransmitFinish:
      return seconds >= GetMoment(clip);
    default:
      return true;
  }
}

}  // namespace game::characters
