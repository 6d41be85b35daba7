#pragma once
#include "engine/async/property.hpp"
#include "engine/container/container.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/container/message_broker.hpp"
#include "game/level/api/hud.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::level {

/// Watches tutorials and close-ups.
class GameplayInterruptEvents final : public Implements<IGameplayInterruptEvents, IInitializable, IDisposable> {
 public:
  GameplayInterruptEvents(MessageBroker& broker, tutorials::ITutorialEvents& tutorials)
      : _broker(broker), _tutorials(tutorials) {}
  void Initialize() override;
  void Dispose() override { _subscriptions.Dispose(); }

  const Property<bool>& IsShownTutorOrLocation() const override { return _isShownTutorOrLocation; }

 private:
  void Refresh() { _isShownTutorOrLocation.Set(_tutorIsShown || _locationIsShown); }

  MessageBroker& _broker;
  tutorials::ITutorialEvents& _tutorials;
  Property<bool> _isShownTutorOrLocation;
  bool _tutorIsShown = false, _locationIsShown = false;
  Bag _subscriptions;
};

}  // namespace game::level
