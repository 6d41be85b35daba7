#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/object.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/game.hpp"

namespace game::level {

/// On an item in a producer, this does something more when it comes out.
struct IProducingDecorator {
  virtual ~IProducingDecorator() = default;
  virtual void OnProduce() = 0;
  /// It lies where it can be found.
  virtual void OnMovedToFinalPoint() {}
};

/// A way from the first of the children to the last.
class Path final : public Component {
 public:
  Tween MoveThroughPoints(Object& object) const;

 private:
  float _durationOneSegment = 0.2f;
  BOOST_DESCRIBE_CLASS(Path, (), (), (), (_durationOneSegment))
};

/// On an item in a producer, this takes it out along a path. The others jump to the place that they have.
class HiddenObjectProducerMovement final : public Component {
 public:
  Tween Move() const { return _path->MoveThroughPoints(GetObject()); }

 private:
  Ref<Path> _path;
  BOOST_DESCRIBE_CLASS(HiddenObjectProducerMovement, (), (), (), (_path))
};

}  // namespace game::level
