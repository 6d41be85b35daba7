#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/component.hpp"
#include "game/ads/api/ads.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::level {

class LevelMediator;

/// Completes the level when all its goals are reached, once for each start.
class LevelFinishHandler final : public Extends<Component, ILevelPart, ILevelStartListener, ICorrectItemFoundListener> {
 public:
  void Inject(All<ILevelFinishBehaviorFactory> behaviours, Optional<ads::IIntersInGameLoopAllowService> inters);

  void SetLevelMediator(ILevelMediator& mediator) override;
  void OnLevelStarted() override;
  void OnCorrectFound(IHiddenObject& hiddenObject) override { CheckIfAllFoundAndComplete(); }
  void OnDestroyed() override { _behaviour = nullptr; }
  void CompleteLevel();

 private:
  void CheckIfAllFoundAndComplete();

  All<ILevelFinishBehaviorFactory> _behaviours;
  Optional<ads::IIntersInGameLoopAllowService> _inters;
  Ref<LevelMediator> _mediator;
  bool _isCompleted = false;
  /// Works on until its window is open.
  std::unique_ptr<ILevelFinishBehaviour> _behaviour;
};

/// Makes what follows on classic and premium levels: confetti, progress and the window.
class LevelFinishBehaviorFactory final : public Implements<ILevelFinishBehaviorFactory> {
 public:
  explicit LevelFinishBehaviorFactory(Container& container) : _container(container) {}
  std::unique_ptr<ILevelFinishBehaviour> TryCreate(ILevelMediator& mediator) override;

 private:
  Container& _container;
};

}  // namespace game::level
