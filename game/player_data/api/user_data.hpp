#pragma once
#include "engine/async/signal.hpp"
#include "game/game.hpp"

namespace game::player_data {

/// Where the preferences keep the player's progress. A new player has none.
constexpr std::string_view kProgressKey = "UserData";

/// A part of the player's progress. Change it in place, then ask for a save.
template <class Model>
struct IUserDataProvider {
  virtual ~IUserDataProvider() = default;
  /// The same object until another progress takes its place.
  virtual Model& GetData() = 0;
  /// Another progress has taken its place: ask for the data again.
  virtual const Signal<>& OnDataOverride() const = 0;
};

/// Calls `follow(data)` now, and again when another progress takes its place. Each time it returns a subscription to
/// what the data tells, which replaces the one before.
template <class Model, class F>
Subscription Follow(IUserDataProvider<Model>& provider, F follow) {
  auto following = std::make_shared<Subscription>(follow(provider.GetData()));
  return provider.OnDataOverride().Subscribe(
      [&provider, follow, following] { *following = follow(provider.GetData()); });
}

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

struct SavedProgress;

/// Puts another progress in the place of the whole, and tells when that was done.
struct IUserDataContainerBinder {
  virtual ~IUserDataContainerBinder() = default;
  /// What it says nothing of becomes a new player's. Nothing is saved yet.
  virtual void OverrideProviders(const SavedProgress& progress) = 0;
  /// Everything becomes a new player's.
  virtual void ResetProviders() = 0;
  virtual const Signal<>& OverrideCompleted() const = 0;
};

/// The published reset of an account: whatever lies outside the progress is to be forgotten too.
struct MessageAccountDeleted {};

}  // namespace game::player_data
