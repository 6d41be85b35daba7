#pragma once
#include <span>

#include "engine/math/color.hpp"
#include "engine/motion/tween.hpp"

namespace engine {

enum class Space { World, Local, Anchored };

// ---- objects; components stand for theirs

Tween Move(TweenOwner target, Vec2 to, float seconds, Space space = Space::World);
Tween MoveX(TweenOwner target, float to, float seconds, Space space = Space::World);
Tween MoveY(TweenOwner target, float to, float seconds, Space space = Space::World);

enum class Curve { Straight, Smooth };
/// Through all points, at an even speed before easing. A smooth path is a Catmull-Rom curve.
Tween Path(TweenOwner target, std::vector<Vec2> points, float seconds, Curve curve = Curve::Smooth,
           Space space = Space::World);
/// In arcs of this height; linear, if no ease is set.
Tween Jump(TweenOwner target, Vec2 to, float height, int jumps, float seconds, Space space = Space::World);

Tween Scale(TweenOwner target, Vec2 to, float seconds);
Tween Scale(TweenOwner target, float to, float seconds);
/// Out of nothing to its natural size, and for a moment beyond.
Tween PopUp(TweenOwner target, float seconds = 0.35f);
/// To this angle, the short way round.
Tween Rotate(TweenOwner target, float degrees, float seconds);
/// By this angle, full turns included.
Tween Spin(TweenOwner target, float degrees, float seconds);
Tween Resize(TweenOwner target, Vec2 size, float seconds);

/// Swings away from the present scale, position or angle and back, so many times a second and each time a little less.
/// With elasticity 0 it never swings to the other side.
Tween Punch(TweenOwner target, Vec2 scale, float seconds, int vibrations = 10, float elasticity = 1);
Tween PunchPosition(TweenOwner target, Vec2 by, float seconds, int vibrations = 10, float elasticity = 1);
Tween PunchRotation(TweenOwner target, float degrees, float seconds, int vibrations = 10, float elasticity = 1);

// ---- values

/// What a changing value is made of: up to four numbers.
using Numbers = std::array<double, 4>;

template <class T>
Numbers ToNumbers(const T& value) {
  if constexpr (std::is_arithmetic_v<T>) {
    return {double(value)};
  } else if constexpr (std::is_same_v<T, Color>) {
    return {value.r, value.g, value.b, value.a};
  } else if constexpr (std::is_same_v<T, Vec3>) {
    return {value.x, value.y, value.z};
  } else {
    return {value.x, value.y};
  }
}
template <class T>
T FromNumbers(const Numbers& n) {
  if constexpr (std::is_integral_v<T>) {
    return T(std::llround(n[0]));
  } else if constexpr (std::is_floating_point_v<T>) {
    return T(n[0]);
  } else if constexpr (std::is_same_v<T, Color>) {
    return {float(n[0]), float(n[1]), float(n[2]), float(n[3])};
  } else if constexpr (std::is_same_v<T, Vec3>) {
    return {float(n[0]), float(n[1]), float(n[2])};
  } else {
    return {float(n[0]), float(n[1])};
  }
}

/// How a tween reads its start, shows a value, and gets from start to goal; straight, if `way` is empty.
struct Change {
  std::function<Numbers()> get;
  std::function<void(const Numbers&)> set;
  Numbers to{};
  std::function<Numbers(const Numbers& from, const Numbers& to, double share)> way = {};
};
Tween StartTween(TweenOwner owner, Change change, float seconds);

/// Any value of an object or component that can be read and set:
/// `Animate(*image, &Image::GetFill, &Image::SetFill, 1, 0.3f)`.
template <class C, class G, class S, class T = std::decay_t<std::invoke_result_t<G, C&>>>
Tween Animate(C& target, G get, S set, std::type_identity_t<T> to, float seconds) {
  Ref<C> ref(target);
  return StartTween(target,
                    {[=] { return ToNumbers<T>(std::invoke(get, *ref)); },
                     [=](const Numbers& n) { std::invoke(set, *ref, FromNumbers<T>(n)); }, ToNumbers<T>(to)},
                    seconds);
}

/// Counts from one number to another: `Counter(*this, 0, 250, 0.8f, [this](int coins) { Show(coins); })`.
template <class T, class F>
Tween Counter(TweenOwner owner, T from, std::type_identity_t<T> to, float seconds, F set) {
  return StartTween(
      owner,
      {[from] { return ToNumbers<T>(from); }, [set](const Numbers& n) { set(FromNumbers<T>(n)); }, ToNumbers<T>(to)},
      seconds);
}

/// The alpha of a component that has one, or has a colour.
template <class C>
Tween Fade(C& target, float alpha, float seconds) {
  if constexpr (requires { target.SetAlpha(alpha); }) {
    return Animate(target, &C::GetAlpha, &C::SetAlpha, alpha, seconds);
  } else {
    return Animate(
        target, [](C& c) { return c.GetColor().a; }, [](C& c, float a) { c.SetColor(c.GetColor().WithAlpha(a)); },
        alpha, seconds);
  }
}
template <class C>
Tween Tint(C& target, const Color& to, float seconds) {
  return Animate(
      target, [](C& c) { return Color(c.GetColor()); }, [](C& c, const Color& color) { c.SetColor(color); }, to,
      seconds);
}

}  // namespace engine
