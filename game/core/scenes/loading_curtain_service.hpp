#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "game/core/api/loading_curtain.hpp"

namespace engine {
class World;
}

namespace game::core {

/// There is one curtain, of the template "LoadingCurtain", which is kept for the next time.
class LoadingCurtainService final : public Implements<ILoadingCurtainService> {
 public:
  explicit LoadingCurtainService(World& world) : _world(world) {}

  Task<> ShowWith(Task<> task) override;
  void Show() override;
  void Hide() override;

 private:
  World& _world;
  Ref<CanvasGroup> _curtain;
  Tween _fade;

 public:
  Scope scope;
};

}  // namespace game::core
