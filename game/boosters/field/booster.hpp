#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/scene/object.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/platform/api/audio.hpp"

namespace game::analytics {
struct ILevelEventsTracker;
}

namespace game::boosters {

/// What a booster does in a level. Its button, on the same object, decides when.
class Booster : public Extends<Component, level::ILevelPart, level::ILevelStartListener, level::IBoosterApplyListener,
                               level::IBoosterTimeOutListener> {
 public:
  void Inject(platform::IAudioEvents& audio, MessageBroker& broker, analytics::ILevelEventsTracker& tracker);

  virtual BoosterType GetType() const = 0;
  /// Would it find anything to do now?
  virtual bool CanBeUsed() const = 0;
  /// Whether levels like this one have it at all.
  virtual bool IsInPlay() const { return true; }
  /// How long it works; 0 for one that is done when its use ends.
  float GetSeconds() const { return _seconds; }
  /// It keeps its time, and does nothing meanwhile.
  void SetPaused(bool isPaused) { _isPaused = isPaused; }

  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = &mediator; }
  void OnLevelStarted() override { End(); }
  Task<> OnBoosterApplyAsync(BoosterType booster, Token token) override;
  void OnBoosterTimeOut(BoosterType booster) override;

 protected:
  /// Ends when it has done its work, or begun it if it takes its time. Throws if it can't.
  virtual Task<> Apply(Token token) = 0;
  /// Takes away what is left of it.
  virtual void End() {}

  level::ILevelMediator& GetLevel() const { return *_level; }
  level::ILevelAllHiddenObjects& GetThings() const { return _level->GetAllHiddenObjects(); }
  /// Something can be seen that is still to be found.
  bool HasThingsInSight() const { return !GetThings().GetCurrentStaticOrProducedActiveObjects().empty(); }
  bool IsPaused() const { return _isPaused; }
  /// A copy of the template, in front of the level's picture; it hides while a close-up is open.
  Object& PutOnField(const std::string& name);

 private:
  std::string _sound;
  float _seconds = 0;
  BOOST_DESCRIBE_CLASS(Booster, (), (), (), (_sound, _seconds))

  platform::IAudioEvents* _audio = nullptr;
  MessageBroker* _broker = nullptr;
  analytics::ILevelEventsTracker* _tracker = nullptr;
  level::ILevelMediator* _level = nullptr;
  bool _isPaused = false;
};

/// Shrinks the picture, its first child, and takes the whole off the field.
void Leave(Ref<Object> object);
/// Turns the hand of a compass a little further towards a point of the world.
void TurnTowards(Object& hand, Vec2 point);

}  // namespace game::boosters
