#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace engine {
class Container;
}

namespace game::player_data {

/// A part of the player's progress. Change it in place, then ask for a save.
template <class Model>
struct IUserDataProvider {
  virtual ~IUserDataProvider() = default;
  /// The same object for the whole run.
  virtual Model& GetData() = 0;
  /// Another progress has taken its place: whatever was derived from it is out of date.
  virtual const Signal<>& OnDataOverride() const = 0;
};

/// Makes a described record part of the progress, as `IUserDataProvider<Model>`. `uniqKey` is its name in saved games.
/// A new player's record is `Model()`. The installer of the feature that owns the record calls this.
template <class Model>
void BindUserData(Container& container, std::string_view uniqKey);

/// Asks for the whole progress to be written, soon and once for many requests.
struct ISaveTriggerProvider {
  virtual ~ISaveTriggerProvider() = default;
  /// On the device and in the cloud.
  virtual void RequestSave() = 0;
  virtual void RequestSaveLocal() = 0;
};

/// Tells of each save.
struct ISaveTriggerObserver {
  virtual ~ISaveTriggerObserver() = default;
  virtual const Signal<>& OnSaveRequested() const = 0;
  virtual const Signal<>& OnSaveCloudRequested() const = 0;
};

/// Tells when another progress has taken the place of the whole.
struct IUserDataContainerBinder {
  virtual ~IUserDataContainerBinder() = default;
  virtual const Signal<>& OverrideCompleted() const = 0;
};

/// The published reset of an account: whatever lies outside the progress is to be forgotten too.
struct MessageAccountDeleted {};

}  // namespace game::player_data
