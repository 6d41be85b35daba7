#pragma once
#include "engine/container/implements.hpp"
#include "engine/motion/animator.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::tutorials {

/// A hand that taps or drags, again and again, until it is destroyed.
class HandTutorial final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }

  /// A point of the screen. The hand goes once there is none.
  using FindPixel = std::function<std::optional<Vec2>()>;
  void PlayTapEndless(FindPixel findPixel);
  void PlayTapEndless(level::ITransformPoint& at);
  /// From the first point over all others. A loop that has begun doesn't mind if they move.
  void PlayDragEndless(std::vector<level::ITransformPoint*> path);

  void OnLateUpdate() override;

 private:
  using Point = Ref<level::ITransformPoint>;
  Task<> Tap();
  Task<> Drag(std::vector<Point> path);
  Vec2 GetPixel(const level::ITransformPoint& point) const;

  Ref<Animator> _animator;
  BOOST_DESCRIBE_CLASS(HandTutorial, (), (), (), (_animator))

  Screen* _screen = nullptr;
  FindPixel _findPixel;
};

class HandTutorialFactory final : public Implements<IHandTutorialFactory> {
 public:
  explicit HandTutorialFactory(World& world) : _world(world) {}

  Ref<Object> CreateEndlessTapHandAndFollow(level::ITransformPoint& at, Object& parent) override;
  Ref<Object> CreateHandAtAndMoveByPath(std::vector<level::ITransformPoint*> path, Object& parent) override;
  void DestroyHand() override;

 private:
  HandTutorial& Create(Object& parent);

  World& _world;
  Ref<Object> _hand;
};

}  // namespace game::tutorials
