#pragma once
#include "engine/container/container.hpp"
#include "engine/records/json.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace game::data {

/// A remote model, whatever its class is.
struct IRemoteModel {
  virtual ~IRemoteModel() = default;
  virtual std::string_view GetKey() const = 0;
  virtual std::string GetJson() const = 0;
};

/// Chooses between the value on the server and the one that the device has kept.
struct IRemoteModelReader {
  virtual ~IRemoteModelReader() = default;
  /// `complete` gives the JSON of the whole model and throws for what it can't read. Without a value it is the default.
  virtual std::string Read(std::string_view key, bool isCached, std::string (*complete)(std::string_view json)) = 0;
};

template <class Model>
class RemoteModelProvider final : public Implements<IRemoteModelProvider<Model>, IRemoteModel,
                                                    core::IInitializable<core::RemoteFetchedInitializeState>> {
 public:
  explicit RemoteModelProvider(IRemoteModelReader& reader) : _reader(reader) {}

  const Model& GetModel() const override { return _model ? *_model : _default; }
  std::string_view GetKey() const override { return Model::kKey; }
  std::string GetJson() const override { return WriteJson(GetModel()); }

  void Initialization() override {
    constexpr bool isCached = requires(Model model) { model.Version; };
    _model.emplace();
    ReadJson(*_model, _reader.Read(Model::kKey, isCached,
                                   [](std::string_view json) { return WriteJson(FromJson<Model>(json)); }));
  }

 private:
  IRemoteModelReader& _reader;
  /// Stays for those who asked too early.
  const Model _default{};
  std::optional<Model> _model;
};

/// Makes a model known, as `IRemoteModelProvider<Model>`. The installer of the feature that owns it calls this.
template <class Model>
void BindRemoteModel(Container& container) {
  container.Bind<RemoteModelProvider<Model>>().Interfaces();
}

}  // namespace game::data
