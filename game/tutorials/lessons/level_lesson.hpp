#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/component.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::analytics {
struct ILevelEventsTracker;
}

namespace game::tutorials {

/// A lesson in a level: one flow, which ends with the level at the latest. It hears what the player does meanwhile.
class LevelLesson
    : public Extends<Component, level::ILevelPart, level::ILevelStartListener, level::ILevelCompleteListener,
                     level::ICorrectItemFoundListener, level::IObjectProducedByProducerListener> {
 public:
  struct Services {
    Services(ui::IQuietMoment& quiet, analytics::ILevelEventsTracker& tracker) : quiet(quiet), tracker(tracker) {}

    ui::IQuietMoment& quiet;
    analytics::ILevelEventsTracker& tracker;
  };
  void Inject(const Services& services) { _services = &services; }
  void OnUpdate() override;

  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = mediator; }
  void OnLevelStarted() override;
  void OnLevelComplete() override { End(); }
  void OnCorrectFound(level::IHiddenObject& item) override;
  void OnProduced(level::IHiddenObject& item) override;

  /// Whether the level, and what the player knows, call for it.
  virtual bool IsDue() const = 0;
  /// Now, in any level, and without waiting for somebody who is stuck.
  void Begin();
  void End() { _teaching = {}; }

 protected:
  /// Begins with each level in which it is due.
  virtual Task<> Teach() = 0;

  level::ILevelMediator& GetLevel() const { return *_level; }
  /// The classic seasons count from 1.
  bool IsClassic(int season, int episode) const;
  /// Nothing has been found in it, also not the day before.
  bool IsUntouched() const;
  ui::IQuietMoment& GetQuiet() const { return _services->quiet; }
  /// So long without a find. Only moments count in which the player was free to look.
  bool IsIdleFor(double seconds) const { return _isHurried || _idleSeconds >= seconds; }
  /// A level is open.
  bool IsTakingPart() const { return _level && _level->HasLevel(); }
  /// It was begun out of turn, and nothing has happened since.
  bool IsHurried() const { return _isHurried; }
  /// The turn to help somebody who doesn't go on: all that can be seen is found, and what is left lies inside of things
  /// and close-ups.
  Task<std::shared_ptr<void>> WaitUntilStuck();

  ITutorialStage& GetStage() const;
  /// Of something in the picture, which comes into the middle.
  ITutorialStage::Shown Show(std::string text, const level::ITransformPoint& thing) const;
  void Report(std::string_view step) const;

  /// Something was found, or came out of a thing.
  Signal<> found;
  Signal<level::IHiddenObject*> produced;

 private:
  const Services* _services = nullptr;
  Ref<level::ILevelMediator> _level;
  double _idleSeconds = 0;
  bool _isHurried = false;
  Task<> _teaching;
};

}  // namespace game::tutorials
