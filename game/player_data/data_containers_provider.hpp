#pragma once
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/progress_store.hpp"

namespace game::player_data {

/// Loads the progress once, hands it to its containers, and saves what has become of it.
class DataContainersProvider final : public Implements<IDataContainersProvider, IUserDataContainerBinder> {
 public:
  DataContainersProvider(IProgressStore& store, IUserDataSerializationService& serialization)
      : _store(store), _serialization(serialization) {}

  void Add(IDataContainer& container) override;
  void Read(IDataContainer& container) override;
  SavedProgress GetProgress() const override;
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

  void LoadOnce() const;
  SavedProgress Load() const;
  SavedProgress LoadKept() const;
  void Replace(const SavedProgress& progress);

  IProgressStore& _store;
  IUserDataSerializationService& _serialization;
  OrderedMap<std::string, Reader> _readers;
  /// As it was loaded. What a reader has read is out of date here.
  mutable std::optional<SavedProgress> _saved;
  Signal<> _overrideCompleted;
  bool _isClosed = false;
};

}  // namespace game::player_data
