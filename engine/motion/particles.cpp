#include "engine/motion/particles.hpp"

#include "engine/async/time.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"

namespace engine {

COMPONENT(Particles);

namespace {

constexpr float kFadeInShare = 0.1f, kFadeOutShare = 0.4f;

float Pick(const Limits& limits) { return Random::Shared().Between(limits.min, limits.max); }

}  // namespace

void Particles::OnEnabled() {
  _particles.clear();
  _due = 0;
  Burst(_burst);
}

void Particles::Burst(int count) {
  for (int i = 0; i < count; ++i) Add();
}

void Particles::Add() {
  if (_sprites.empty()) return;
  auto& random = Random::Shared();
  const Affine& place = GetTransform().GetWorld();
  float scale = std::sqrt(std::abs(place.Determinant()));
  float angle = Radians(GetTransform().GetRotation() + _direction + random.Between(-0.5f, 0.5f) * _spread);
  _particles.push_back({
      .sprite = random.Pick(_sprites),
      .color = _colors.empty() ? Color() : random.Pick(_colors),
      .position = place(_area * Vec2{random.Between(-0.5f, 0.5f), random.Between(-0.5f, 0.5f)}),
      .velocity = Vec2{std::cos(angle), std::sin(angle)} * (Pick(_speed) * scale),
      .life = std::max(Pick(_life), 0.01f),
      .size = Pick(_size),
      .rotation = _spin.max == 0 ? 0 : random.Between(0.0f, 360.0f),
      .spin = Pick(_spin),
      .scale = scale,
  });
}

void Particles::OnUpdate() {
  float seconds = float(Now().frame);
  for (Particle& particle : _particles) {
    particle.age += seconds;
    particle.velocity += _gravity * (particle.scale * seconds);
    particle.velocity *= std::pow(1 - std::min(_drag, 0.999f), seconds);
    particle.position += particle.velocity * seconds;
    particle.rotation += particle.spin * seconds;
  }
  std::erase_if(_particles, [](const Particle& particle) { return particle.age >= particle.life; });
  for (_due += _rate * seconds; _due >= 1; --_due) Add();
}

void Particles::Draw(Painter& painter) {
  for (const Particle& particle : _particles) {
    float share = particle.age / particle.life;
    float alpha = std::min({share / kFadeInShare, (1 - share) / kFadeOutShare, 1.0f});
    float width = particle.size * particle.scale * (1 + (_endSize - 1) * share);
    Vec2 size = particle.sprite.GetSize() * (width / particle.sprite.GetSize().x);
    painter.Draw(particle.sprite, Affine::Make(particle.position, particle.rotation, {1, 1}), Rect::Around({}, size),
                 {.color = particle.color.WithAlpha(particle.color.a * alpha), .blend = _blend});
  }
}

Rect Particles::GetWorldBounds() const {
  Rect bounds{GetTransform().GetPosition(), GetTransform().GetPosition()};
  for (const Particle& particle : _particles)
    bounds = bounds.With(Rect::Around(particle.position, Vec2{3, 3} * (particle.size * particle.scale)));
  return bounds;
}

}  // namespace engine
