#include "engine/motion/particle_system.hpp"

#include "engine/motion/motion.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(ParticleSystem);

namespace {

/// The value at a share of the way through evenly spaced ones.
template <class T>
T Along(const std::vector<T>& values, float share) {
  if (values.empty()) return T{1};
  float place = std::clamp(share, 0.f, 1.f) * float(values.size() - 1);
  auto first = std::min(std::size_t(place), values.size() - 1);
  return Lerp(values[first], values[std::min(first + 1, values.size() - 1)], place - float(first));
}

}  // namespace

bool Codec<NumberRange>::SetText(NumberRange& range, std::string_view text) {
  auto parts = detail::Split(text, ' ');
  if (parts.empty() || parts.size() > 2) return false;
  return Codec<float>::SetText(range.min, parts.front()) && Codec<float>::SetText(range.max, parts.back());
}

void ParticleSystem::OnEnabled() {
  Play();
  activeScope.Add(GetMotionSteps().particles.Subscribe([this](float seconds) { Step(seconds * _playRate); }));
}

void ParticleSystem::Play() {
  // Apart from the game's own draws, which effects must not disturb.
  static std::uint32_t another = 0;
  _random = Random(_seed ? _seed : ++another);
  _particles.clear();
  _isEmitting = true;
  _time = -_delay;
  _nextBurst = _due = 0;
  constexpr float kStep = 0.05f;
  for (float passed = 0; passed < _warmUp; passed += kStep) Step(kStep);
  // Whoever made it may still put it in its place.
  _lastPlace.reset();
  Measure();
}

void ParticleSystem::Step(float seconds) {
  for (Particle& particle : _particles) Move(particle, seconds);
  std::erase_if(_particles, [](const Particle& p) { return p.age >= p.life; });
  if (_isEmitting) Emit(seconds);
  _lastPlace = GetTransform().GetPosition();
  Measure();
}

void ParticleSystem::Emit(float seconds) {
  float before = std::max(_time, 0.f);
  _time += seconds;
  if (_time < 0) return;

  // Those that were due within the step begin where the object was then.
  Vec2 place = GetTransform().GetPosition();
  auto add = [&](float age) {
    Add(Lerp(place, _lastPlace.value_or(place), seconds > 0 ? std::min(age / seconds, 1.f) : 0), age);
  };
  constexpr float kShortestLoop = 0.05f;
  while (_nextBurst <= _time && (_loop || _nextBurst == 0)) {
    for (int i = 0; i < _burst; ++i) add(_time - _nextBurst);
    _nextBurst += std::max(_duration, kShortestLoop);
  }
  float end = _loop ? _time : std::min(_time, _duration);
  for (_due += _rate * (end - before); _due >= 1; --_due) add((_due - 1) / _rate);
  if (!_loop && _time >= _duration) _isEmitting = false;
}

void ParticleSystem::Add(Vec2 place, float age) {
  auto draw = [this](NumberRange range) { return _random.Between(range.min, range.max); };
  float turn = GetTransform().GetRotation(), unit = GetUnit();
  Vec2 offset;
  if (_shape == EmitterShape::Box) {
    offset = Vec2{_random.Share() - 0.5f, _random.Share() - 0.5f};
  } else if (_shape == EmitterShape::Ellipse) {
    offset = Vec2{0, std::sqrt(_random.Share()) / 2}.Rotated(_random.Between(0.f, 360.f));
  }

  Particle particle;
  particle.position = place + (offset * _shapeSize * unit).Rotated(turn);
  particle.velocity = Vec2{0, draw(_speed) * unit}.Rotated(turn + _direction + _spread * (_random.Share() - 0.5f));
  particle.age = 0;
  particle.life = draw(_life);
  particle.size = draw(_size) * unit;
  particle.angle = turn + draw(_angle);
  particle.spin = draw(_spin);
  particle.phase = _random.Share();
  particle.color = _colors.empty() ? Color() : _random.Pick(_colors);
  particle.sprite = std::size_t(_random.Below(int(_sprites.size())));
  Move(particle, age);
  if (particle.age < particle.life) _particles.push_back(particle);
}

void ParticleSystem::Move(Particle& particle, float seconds) const {
  particle.age += seconds;
  particle.velocity.y -= _gravity * GetUnit() * seconds;
  particle.velocity *= std::exp(-_drag * seconds);
  particle.position += particle.velocity * seconds;
  particle.angle += particle.spin * seconds;
}

void ParticleSystem::Measure() {
  Vec2 place = GetTransform().GetPosition();
  _bounds = {place, place};
  for (const Particle& particle : _particles) _bounds = _bounds.With(particle.position);
  // Too large does no harm, and leaves room for sprites that are longer than wide.
  float largest = _sizeOverLife.empty() ? 1 : std::ranges::max(_sizeOverLife);
  _bounds = _bounds.Grown((_size.max * largest * 2 + _sway) * GetUnit());
}

float ParticleSystem::GetUnit() const {
  float unit = GetObject().FindAbove<Canvas>() ? 1 : 1 / kPixelsPerUnit;
  return _followScale ? unit * std::abs(GetTransform().GetScale().y) : unit;
}

const Sprite& ParticleSystem::GetSprite(const Particle& particle) const {
  if (GetMaterial() && GetMaterial()->sprite) return GetMaterial()->sprite;
  return _sprites.at(std::min(particle.sprite, _sprites.size() - 1));
}

void ParticleSystem::Draw(Painter& painter) {
  if (_sprites.empty()) return;
  float unit = GetUnit();
  for (const Particle& particle : _particles) {
    const Sprite& sprite = GetSprite(particle);
    if (!sprite) continue;
    float share = particle.age / particle.life, turn = 2 * kPi * particle.phase;
    Vec2 place = particle.position;
    place.x += _sway * unit * std::sin(turn + particle.age * 2);
    Vec2 scale{1, 1};
    float angle = _alongFlight ? Degrees(std::atan2(-particle.velocity.x, particle.velocity.y)) : particle.angle;
    if (_flips > 0) scale.y = std::cos(turn + particle.age * 2 * kPi * _flips);
    Vec2 size = sprite.GetSize();
    size = size * (particle.size * Along(_sizeOverLife, share) / std::max(size.x, size.y));
    painter.Draw(
        sprite, Affine::Make(place, angle, scale), Rect::Around({}, size),
        {.color = particle.color * Along(_colorOverLife, share), .blend = _additive ? Blend::Additive : Blend::Normal});
  }
}

}  // namespace engine
