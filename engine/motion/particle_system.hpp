#pragma once
#include "engine/records/random.hpp"
#include "engine/render/drawable.hpp"

namespace engine {

/// A number drawn anew for each particle; written as "2" or "0.5 2".
struct NumberRange {
  float min = 0, max = 0;
};

template <>
struct Codec<NumberRange> {
  static bool SetText(NumberRange& range, std::string_view text);
};

/// Where particles begin: everywhere in a box or an ellipse of a size.
enum class EmitterShape { Point, Ellipse, Box };
BOOST_DESCRIBE_ENUM(EmitterShape, Point, Ellipse, Box)

/// Throws out sprites that fly, turn, fade and vanish. It starts whenever its object becomes active. Particles stay
/// where they are when the object moves on, so they trail.
///
/// All lengths count in pixels of pictures: the same effect works in the world and on a canvas.
class ParticleSystem final : public Drawable {
 public:
  void OnEnabled() override;
  void Draw(Painter& painter) override;
  Rect GetWorldBounds() const override { return _bounds; }

  /// Begins anew, without the particles that still fly.
  void Play();
  /// No new ones; those that fly go on.
  void Stop() { _isEmitting = false; }
  bool IsEmitting() const { return _isEmitting; }
  std::size_t GetCount() const { return _particles.size(); }
  /// How long it is to be seen when it doesn't loop.
  float GetLength() const { return _delay + _duration + _life.max; }

  void SetSize(NumberRange size) { _size = size; }
  /// So many times as many at once.
  void MultiplyBurst(float by) { _burst = int(float(_burst) * by); }
  /// 1 is normal, 2 twice as fast.
  void SetPlayRate(float rate) { _playRate = rate; }
  /// In place of all its sprites.
  void SetSprite(Sprite sprite) { _sprites = {std::move(sprite)}; }

 private:
  struct Particle {
    Vec2 position, velocity;
    float age, life, size, angle, spin, phase;
    Color color;
    std::size_t sprite;
  };

  void Step(float seconds);
  void Emit(float seconds);
  void Add(Vec2 place, float age);
  void Move(Particle& particle, float seconds) const;
  void Measure();
  /// From its lengths to those of its surroundings.
  float GetUnit() const;
  const Sprite& GetSprite(const Particle& particle) const;

  // ---- when
  float _delay = 0;     ///< before the first one
  float _duration = 1;  ///< of throwing them out
  bool _loop = false;
  float _rate = 0;          ///< how many a second
  int _burst = 0;           ///< how many at once when it starts, and when a loop starts again
  float _warmUp = 0;        ///< how long it seems to have run already when it starts
  float _playRate = 1;      ///< how fast all of it goes
  std::uint32_t _seed = 0;  ///< 0 gives another picture each time
  // ---- where from and where to
  EmitterShape _shape = EmitterShape::Point;
  Vec2 _shapeSize;
  NumberRange _speed{100, 100};
  float _direction = 0;  ///< degrees, counter-clockwise; 0 is up
  float _spread = 360;   ///< how many degrees around that
  float _gravity = 0;    ///< pulls down, in pixels a second, each second
  float _drag = 0;       ///< slows them down; at 1 a third of the speed is left after a second, at 2 a ninth
  float _sway = 0;       ///< how far to either side it drifts
  bool _followScale = true;
  // ---- what
  std::vector<Sprite> _sprites;
  NumberRange _life{1, 1}, _size{50, 50};  ///< seconds; length of the longer side
  std::vector<float> _sizeOverLife{1};
  std::vector<Color> _colors{Color()};  ///< one of them for each particle
  std::vector<Color> _colorOverLife{Color()};
  NumberRange _angle, _spin;  ///< degrees, and degrees a second
  bool _alongFlight = false;  ///< its upper end points where it flies, as a streak of light does
  float _flips = 0;           ///< how often a second it shows its edge, as paper in the air does
  bool _additive = false;
  BOOST_DESCRIBE_CLASS(ParticleSystem, (Drawable), (), (),
                       (_delay, _duration, _loop, _rate, _burst, _warmUp, _playRate, _seed, _shape, _shapeSize, _speed,
                        _direction, _spread, _gravity, _drag, _sway, _followScale, _sprites, _life, _size,
                        _sizeOverLife, _colors, _colorOverLife, _angle, _spin, _alongFlight, _flips, _additive))

  std::vector<Particle> _particles;
  Random _random{1};
  Rect _bounds;
  std::optional<Vec2> _lastPlace;
  float _time = 0, _nextBurst = 0, _due = 0;
  bool _isEmitting = false;
};

}  // namespace engine
