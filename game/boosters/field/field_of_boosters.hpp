#pragma once
#include "engine/scene/object.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::boosters {

/// Holds what boosters put in front of the level's picture, and hides it while a close-up is open.
class FieldOfBoosters final
    : public Extends<Component, level::ILevelStartListener, level::IInternalLocationOpenedListener,
                     level::IInternalLocationClosedListener> {
 public:
  void OnLevelStarted() override { GetObject().SetActive(true); }
  void OnInternalLocationOpened(level::IInternalLocation&) override { GetObject().SetActive(false); }
  void OnInternalLocationClosed(level::IInternalLocation&) override { GetObject().SetActive(true); }
};

/// Keeps its object at one place of the screen, and at one size: a pixel of its pictures is a unit of canvases.
class StaysOnScreen final : public Component {
 public:
  void OnEnabled() override { OnLateUpdate(); }
  void OnLateUpdate() override;

  /// From (0, 0) lower left to (1, 1) upper right.
  Vec2 place;

 private:
  BOOST_DESCRIBE_CLASS(StaysOnScreen, (), (place), (), ())
};

}  // namespace game::boosters
