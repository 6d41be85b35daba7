#pragma once
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/progress_store.hpp"

namespace game::player_data {

/// Loads the progress once, hands it to its containers, and saves what has become of it.
class DataContainersProvider final : public Implements<IDataContainersProvider, IUserDataContainerBinder> {
 public:
  DataContainersProvider(IProgressStore& store, IUserDataSerializationService& serialization);

  void Add(IDataContainer& container) override;
  SavedProgress GetProgress() const override;
  void OnDataChange() override;

  void OverrideProviders(const SavedProgress& progress) override;
  void ResetProviders() override;
  const Signal<>& OverrideCompleted() const override { return _overrideCompleted; }

 private:
  /// What is in the saved game; its text is only kept until a container reads it.
  struct Part {
    explicit Part(std::string text = {}, IDataContainer* reader = nullptr)
        : unread(std::move(text)), container(reader) {}
    std::string unread;
    IDataContainer* container;
  };

  SavedProgress Load();
  SavedProgress LoadKept();
  void Replace(const SavedProgress& progress);

  IProgressStore& _store;
  IUserDataSerializationService& _serialization;
  OrderedMap<std::string, Part> _parts;
  Signal<> _overrideCompleted;
};

}  // namespace game::player_data
