#pragma once
#include "engine/container/container.hpp"
#include "engine/render/drawable.hpp"
#include "engine/render/renderer.hpp"
#include "game/game.hpp"

namespace game::level {

/// Lets touches through to what the player looks for behind it.
class GoalsFirst final : public Extends<Component, ITouchFilter> {
 public:
  void Inject(const Screen& screen, Lazy<Renderer> renderer) { _screen = &screen, _renderer = renderer; }
  bool TakesTouch(Vec2 worldPoint) const override;

 private:
  BOOST_DESCRIBE_CLASS(GoalsFirst, (), (), (), ())
  const Screen* _screen = nullptr;
  std::optional<Lazy<Renderer>> _renderer;
  mutable bool _isAsking = false;
};

}  // namespace game::level
