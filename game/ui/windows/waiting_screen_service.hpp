#pragma once
#include "engine/async/scope.hpp"
#include "engine/container/implements.hpp"
#include "engine/scene/ref.hpp"
#include "game/ui/api/common_windows.hpp"

namespace engine {
class Object;
class World;
}  // namespace engine

namespace game::ui {

/// Shows at most one waiting screen, above everything but the loading screen.
class WaitingScreenService final : public Implements<IWaitingScreenService> {
 public:
  explicit WaitingScreenService(World& world) : _world(world) {}

  bool IsOpen() const override { return bool(_screen); }
  void Open(WaitingScreenConfiguration configuration = {}) override;
  void Close() override;

 private:
  World& _world;
  Ref<Object> _screen;

 public:
  /// What may end the screen that is open.
  Scope scope;
};

}  // namespace game::ui
