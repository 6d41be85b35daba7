#pragma once
#include "engine/container/container.hpp"
#include "engine/motion/tween.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/hud/level_goals.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace engine {
class Input;
class MessageBroker;
class Preferences;
}  // namespace engine

namespace game::level {

/// Says for a moment what kinds of goals the level has, and how far the player is. It shows by itself when a level
/// begins, but only to players who are new to it.
class GoalTooltipView final : public Extends<Component, ILevelPart, ICorrectItemFoundListener> {
 public:
  void Inject(MessageBroker& broker, Input& input, Preferences& preferences, tutorials::ITutorialEvents& tutorials,
              ui::IQuietMoment& quiet);
  void OnCreated() override;
  void SetLevelMediator(ILevelMediator& mediator) override { _mediator = mediator; }
  /// It counts along.
  void OnCorrectFound(IHiddenObject&) override;

  void UpdateGoals(Goals goals) { _goals = std::move(goals); }
  /// Not if there are no goals.
  void EnableForSeconds(float seconds);

 private:
  Task<> ShowWhenLevelBegins(Goals goals);
  void ShowGoals();
  void Hide();

  Ref<Object> _container, _rows, _timers;
  BOOST_DESCRIBE_CLASS(GoalTooltipView, (), (), (), (_container, _rows, _timers))

  MessageBroker* _broker = nullptr;
  Input* _input = nullptr;
  Preferences* _preferences = nullptr;
  tutorials::ITutorialEvents* _tutorials = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  std::shared_ptr<void> _undisturbed;
  Ref<ILevelMediator> _mediator;
  Goals _goals;
  Task<> _beginning;
  Tween _timer;
};

}  // namespace game::level
