#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "game/core/api/last_start.hpp"
#include "game/game.hpp"

namespace engine {
class Application;
class Preferences;
}  // namespace engine

namespace game::core {

struct ILoadTimerProvider;

/// Leaves a mark in the preferences until the start is over, and another one if there is one already.
class LastStart final : public Implements<ILastStart> {
 public:
  LastStart(Preferences& preferences, Application& application, ILoadTimerProvider& start);
  ~LastStart();
  int CountCrashes() const override { return _crashes; }

 private:
  void Finish();

  Preferences& _preferences;
  int _crashes;
  Subscription _onStarted, _onFocus;
};

}  // namespace game::core
