#pragma once
#include <boost/describe.hpp>
#include <cmath>
#include <numbers>

namespace engine {

constexpr float kPi = std::numbers::pi_v<float>;
constexpr float Radians(float degrees) { return degrees * (kPi / 180); }
constexpr float Degrees(float radians) { return radians * (180 / kPi); }

/// A point or direction in the plane; y points up.
struct Vec2 {
  float x = 0, y = 0;

  constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
  constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
  constexpr Vec2 operator-() const { return {-x, -y}; }
  constexpr Vec2 operator*(float s) const { return {x * s, y * s}; }
  constexpr Vec2 operator*(Vec2 o) const { return {x * o.x, y * o.y}; }
  constexpr Vec2 operator/(float s) const { return {x / s, y / s}; }
  constexpr Vec2& operator+=(Vec2 o) { return *this = *this + o; }
  constexpr Vec2& operator-=(Vec2 o) { return *this = *this - o; }
  constexpr Vec2& operator*=(float s) { return *this = *this * s; }
  /// Equal when so near that no player could tell.
  constexpr bool operator==(Vec2 o) const { return (*this - o).SquaredLength() < 1e-10f; }

  constexpr float Dot(Vec2 o) const { return x * o.x + y * o.y; }
  constexpr float Cross(Vec2 o) const { return x * o.y - y * o.x; }
  constexpr float SquaredLength() const { return Dot(*this); }
  float Length() const { return std::hypot(x, y); }
  /// Length 1, or zero where there is no direction.
  Vec2 Normalized() const {
    float length = Length();
    return length > 1e-5f ? *this / length : Vec2{};
  }
  /// Counter-clockwise.
  Vec2 Rotated(float degrees) const {
    float c = std::cos(Radians(degrees)), s = std::sin(Radians(degrees));
    return {x * c - y * s, x * s + y * c};
  }
};
BOOST_DESCRIBE_STRUCT(Vec2, (), (x, y))

constexpr Vec2 operator*(float s, Vec2 v) { return v * s; }
constexpr Vec2 Lerp(Vec2 a, Vec2 b, float t) { return a + (b - a) * t; }
constexpr float Lerp(float a, float b, float t) { return a + (b - a) * t; }

/// Positions and scales of objects: z only rides along, nothing is ever turned out of the plane.
struct Vec3 {
  float x = 0, y = 0, z = 0;

  constexpr Vec3() = default;
  constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  constexpr Vec3(Vec2 v, float z = 0) : x(v.x), y(v.y), z(z) {}
  constexpr operator Vec2() const { return {x, y}; }
  constexpr bool operator==(Vec3 o) const { return Vec2{x, y} == Vec2{o.x, o.y} && (z - o.z) * (z - o.z) < 1e-10f; }
};
BOOST_DESCRIBE_STRUCT(Vec3, (), (x, y, z))

constexpr Vec3 Lerp(Vec3 a, Vec3 b, float t) { return {Lerp(a.x, b.x, t), Lerp(a.y, b.y, t), Lerp(a.z, b.z, t)}; }

}  // namespace engine
