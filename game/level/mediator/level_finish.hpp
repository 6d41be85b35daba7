#pragma once
#include "engine/container/parameters.hpp"
#include "engine/scene/component.hpp"
#include "game/ads/api/ads.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::level {

class LevelMediator;

/// Completes the level when all its goals are reached, once for each start.
class LevelFinishHandler final : public Extends<Component, ILevelPart, ILevelStartListener, ICorrectItemFoundListener> {
 public:
  void Inject(Optional<ads::IIntersInGameLoopAllowService> inters) { _inters = inters; }

  void SetLevelMediator(ILevelMediator& mediator) override;
  void OnLevelStarted() override;
  void OnCorrectFound(IHiddenObject& hiddenObject) override { CheckIfAllFoundAndComplete(); }
  void CompleteLevel();

 private:
  void CheckIfAllFoundAndComplete();

  Optional<ads::IIntersInGameLoopAllowService> _inters;
  Ref<LevelMediator> _mediator;
  bool _isCompleted = false;
};

/// Classic and premium levels end with confetti, progress and a window.
void BindSeasonLevels(Container& container);

}  // namespace game::level
