#pragma once
#include "engine/async/task.hpp"
#include "engine/container/container.hpp"
#include "game/game.hpp"

namespace game::core {

// The stages of the start-up, in the order in which they run. The first one settles remote values and tables, so that
// the player's progress can be read from the next one on.
struct RemoteFetchedInitializeState {};
struct PostRemoteFetchedInitializeState {};
struct PreloaderInitializeState {};
struct PostPreloaderInitializeState {};
struct LoadProgressInitializeState {};
struct PostLoadProgressInitializeState {};

/// What a service does in one stage. `engine::IInitializable` comes before all of them, and is for subscriptions.
template <class Stage>
struct IInitializable {
  virtual ~IInitializable() = default;
  virtual void Initialization() = 0;
};

/// Everybody who takes part in the stage does their work, in binding order. Who fails is logged and stops nobody else.
template <class Stage>
void RunStage(Container& container) {
  for (auto* member : container.GetAll<IInitializable<Stage>>()) CallGuarded([&] { member->Initialization(); });
}

/// What a service does once the preloader has fetched everything, in binding order.
struct IManualInitialization {
  virtual ~IManualInitialization() = default;
  virtual void ManualInitialization() = 0;
};

/// What the preloader waits for before the manual initialisations. An error is logged, and the start goes on.
struct IFetchable {
  virtual ~IFetchable() = default;
  virtual Task<> Fetch() = 0;
  /// Whether it may run together with others, after those that run alone.
  virtual bool IsParallel() const { return false; }
};

}  // namespace game::core
