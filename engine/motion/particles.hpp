#pragma once
#include "engine/render/drawable.hpp"

namespace engine {

/// From the least to the most; each particle draws a value of its own.
struct Limits {
  float min = 0, max = 0;
};
BOOST_DESCRIBE_STRUCT(Limits, (), (min, max))

/// Throws small pictures into the air: sparks, confetti, leaves. It begins anew each time it becomes active. What has
/// left it flies on by itself, so it leaves a trail when it is moved. Lengths are in the units of its object.
class Particles final : public Drawable {
 public:
  /// Throws so many at once.
  void Burst(int count);
  /// True while any can be seen.
  bool IsAlive() const { return !_particles.empty(); }

  void OnEnabled() override;
  void OnUpdate() override;
  void Draw(Painter& painter) override;
  Rect GetWorldBounds() const override;

  void SetSprites(std::vector<Sprite> sprites) { _sprites = std::move(sprites); }
  /// In place of the settings "burst" and "rate".
  void SetRate(float perSecond) { _rate = perSecond; }

 private:
  /// Everything in the world's coordinates.
  struct Particle {
    Sprite sprite;
    Color color;
    Vec2 position, velocity;
    float age = 0, life, size, rotation, spin, scale;
  };
  void Add();

  std::vector<Sprite> _sprites;
  /// Each particle has one of them.
  std::vector<Color> _colors;
  Blend _blend = Blend::Normal;
  int _burst = 0;
  float _rate = 0;
  /// Where they begin: a box around the object.
  Vec2 _area;
  Limits _life{0.5f, 1}, _speed{1, 2}, _size{0.2f, 0.4f}, _spin;
  /// Degrees: where to, and how far to both sides together.
  float _direction = 90, _spread = 360;
  Vec2 _gravity;
  /// The share of its speed that it loses in a second.
  float _drag = 0;
  /// Its size in the end, as a share of that at the start.
  float _endSize = 1;
  BOOST_DESCRIBE_CLASS(Particles, (Drawable), (), (),
                       (_sprites, _colors, _blend, _burst, _rate, _area, _life, _speed, _size, _spin, _direction,
                        _spread, _gravity, _drag, _endSize))

  std::vector<Particle> _particles;
  float _due = 0;
};

}  // namespace engine
