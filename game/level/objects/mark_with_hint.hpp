#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/object.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

/// Shows the hint circle around one thing.
class MarkWithHintBehaviour final : public IMarkedWithHintBehaviour {
 public:
  /// The circle becomes a child of `parent`.
  MarkWithHintBehaviour(ITransformPoint& thing, Object& parent, boosters::ICircleHintFactory& circles)
      : _thing(thing), _parent(parent), _circles(circles) {}

  Task<> MarkWithHint(std::string sortingLayer) override;
  bool IsMarkedWithHint() const override { return _isMarked; }
  bool WasMarkedWithHintBeforeFound() const override { return _wasMarked; }
  void HideMark() override;

 private:
  ITransformPoint& _thing;
  Ref<Object> _parent, _circle;
  boosters::ICircleHintFactory& _circles;
  bool _isMarked = false, _wasMarked = false;

 public:
  Scope scope;
};

}  // namespace game::level
