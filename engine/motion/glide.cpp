#include "engine/motion/glide.hpp"

namespace engine {
namespace {

constexpr float kGlide = 0.13f;   // the share of the speed that is left after a second
constexpr float kSpring = 12;     // how hard the ends pull back
constexpr float kStandstill = 4;  // units a second

void GlideAlong(float& position, float& velocity, float wayBack, float seconds) {
  if (wayBack == 0) {
    position += velocity * seconds;
    velocity *= std::pow(kGlide, seconds);
    if (std::abs(velocity) < kStandstill) velocity = 0;
  } else if (std::abs(wayBack) < 0.5f && velocity * wayBack >= 0) {
    position += wayBack;
    velocity = 0;
  } else {  // a critically damped spring
    float away = -wayBack, push = velocity + kSpring * away, fade = std::exp(-kSpring * seconds);
    position += wayBack + (away + push * seconds) * fade;
    velocity = (velocity - kSpring * push * seconds) * fade;
  }
}

float GiveWayAlong(float distance, float room) {
  return room * (1 - 1 / (std::abs(distance) * 0.55f / room + 1)) * (distance < 0 ? -1.f : 1.f);
}

}  // namespace

void Glide(Vec2& position, Vec2& velocity, Vec2 wayBack, float seconds) {
  GlideAlong(position.x, velocity.x, wayBack.x, seconds);
  GlideAlong(position.y, velocity.y, wayBack.y, seconds);
}

Vec2 GiveWay(Vec2 distance, Vec2 room) { return {GiveWayAlong(distance.x, room.x), GiveWayAlong(distance.y, room.y)}; }

}  // namespace engine
