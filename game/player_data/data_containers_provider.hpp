#pragma once
#include "engine/files/preferences.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::player_data {

/// Loads the progress once from the preferences, hands it to its containers, and saves what has become of it.
class DataContainersProvider final : public Implements<IDataContainersProvider, IUserDataContainerBinder> {
 public:
  DataContainersProvider(Preferences& preferences, IUserDataSerializationService& serialization)
      : _preferences(preferences), _serialization(serialization) {}

  void Add(IDataContainer& container) override;
  void Remove(IDataContainer& container) override;
  void Read(IDataContainer& container) override;
  SavedProgress GetProgress() const override;
  void Check(const SavedProgress& progress) const override;
  void OnDataChange() override;
  void Close() override { _isClosed = true; }

  void OverrideProviders(const SavedProgress& progress) override;
  void ResetProviders() override;
  const Signal<>& OverrideCompleted() const override { return _overrideCompleted; }

 private:
  struct Reader {
    IDataContainer* container;
    bool hasRead = false;
  };
  struct Loaded {
    std::string text;
    SavedProgress progress;
  };

  void LoadOnce() const;
  SavedProgress Load() const;
  SavedProgress LoadKept() const;
  /// Makes what was loaded the kept copy, if each part of it can be read.
  void KeepLoaded();
  /// False, and what the progress says is set aside, if it is unreadable.
  bool TryOverride(IDataContainer& container, const SavedProgress& progress);
  void TellOverridden();

  Preferences& _preferences;
  IUserDataSerializationService& _serialization;
  OrderedMap<std::string, Reader> _readers;
  /// As it was loaded. What a reader has read is out of date here.
  mutable std::optional<SavedProgress> _saved;
  /// What it was loaded from, until that is the kept copy.
  mutable Loaded _loaded;
  Signal<> _overrideCompleted;
  bool _isClosed = false;
};

}  // namespace game::player_data
