#pragma once
#include "engine/container/container.hpp"
#include "game/player_data/api/saved_progress.hpp"
#include "game/player_data/api/unknown_members.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::player_data {

/// A part of the progress as the whole sees it.
struct IDataContainer {
  virtual ~IDataContainer() = default;
  /// Its name in saved games.
  virtual std::string_view GetUniqKey() const = 0;
  virtual std::string SerializeData() const = 0;
  /// Throws if this isn't what a saved game may say.
  virtual void Check(std::string_view data) const = 0;
  /// Takes over what a saved game says; an empty text says nothing. Throws, and changes nothing, if it is unreadable.
  virtual void Override(std::string_view data) = 0;
  /// Becomes a new player's.
  virtual void Reset() = 0;
  /// Another progress is complete now, and this part of it too.
  virtual void TellOverridden() = 0;
};

/// All parts of the progress. They are saved together.
struct IDataContainersProvider {
  virtual ~IDataContainersProvider() = default;
  virtual void Add(IDataContainer& container) = 0;
  /// What it says last is kept.
  virtual void Remove(IDataContainer& container) = 0;
  /// Fills the container with what the saved game says of it. The first one to ask loads the saved game.
  virtual void Read(IDataContainer& container) = 0;
  /// As it is now. Parts that nobody has read stay as they were saved.
  virtual SavedProgress GetProgress() const = 0;
  /// Throws if any part of another progress can't be read.
  virtual void Check(const SavedProgress& progress) const = 0;
  /// Writes it to the device. Ask `ISaveTriggerProvider` instead, which does it once for many requests.
  virtual void OnDataChange() = 0;
  /// Nothing is written any more: another progress waits for the next run, and this one's services still work.
  virtual void Close() = 0;
};

/// Keeps one record of the progress, and reads it when it is first used. A record that keeps something of the player's
/// whichever progress is chosen has `void KeepFrom(const Model& before)`; one whose saved values may be impossible has
/// `void Repair()`.
template <class Model>
class DataContainer final : public Implements<IUserDataProvider<Model>, IDataContainer> {
 public:
  DataContainer(IDataContainersProvider& progress, std::string_view uniqKey) : _progress(progress), _uniqKey(uniqKey) {
    progress.Add(*this);
  }
  ~DataContainer() { _progress.Remove(*this); }

  Model& GetData() override {
    if (_models.empty()) _progress.Read(*this);
    return *_models.back();
  }
  const Signal<>& OnDataOverride() const override { return _overridden; }

  std::string_view GetUniqKey() const override { return _uniqKey; }
  std::string SerializeData() const override { return _unknown.AddTo(WriteJson(*_models.back())); }
  void Check(std::string_view data) const override { Parse(data); }
  void Override(std::string_view data) override {
    auto model = Parse(data);
    _unknown = UnknownMembers(data, WriteJson(*model));
    if constexpr (requires { model->Repair(); }) model->Repair();
    if constexpr (requires { model->KeepFrom(*model); })
      if (!_models.empty()) model->KeepFrom(GetData());
    _models.push_back(std::move(model));
  }
  void Reset() override {
    _unknown = {};
    _models.push_back(std::make_unique<Model>());
  }
  void TellOverridden() override { _overridden.Emit(); }

 private:
  static std::unique_ptr<Model> Parse(std::string_view data) {
    auto model = std::make_unique<Model>();
    if (!data.empty()) ReadJson(*model, data);
    return model;
  }

  IDataContainersProvider& _progress;
  std::string_view _uniqKey;
  /// The newest counts. Whoever still works with an older one must find it, and can't spoil the new one.
  std::vector<std::unique_ptr<Model>> _models;
  UnknownMembers _unknown;
  Signal<> _overridden;
};

/// Makes a described record part of the progress, as `IUserDataProvider<Model>`. `uniqKey` is its name in saved games.
/// A new player's record is `Model()`. The installer of the feature that owns the record calls this.
template <class Model>
void BindUserData(Container& container, std::string_view uniqKey) {
  auto& progress = container.Get<IDataContainersProvider>();
  container.BindInstance(std::make_unique<DataContainer<Model>>(progress, uniqKey))
      .template As<IUserDataProvider<Model>>();
}

}  // namespace game::player_data
