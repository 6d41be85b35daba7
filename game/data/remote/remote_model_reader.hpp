#pragma once
#include "game/core/api/last_start.hpp"
#include "game/data/api/bind_remote_model.hpp"

namespace engine {
class Preferences;
}
namespace services {
class IRemoteConfiguration;
}

namespace game::data {

class RemoteModelReader final : public Implements<IRemoteModelReader> {
 public:
  RemoteModelReader(IRemoteConfiguration& configuration, IGenericKeyFactory& keys, Preferences& preferences,
                    core::ILastStart& lastStart);

  std::string Read(std::string_view key, bool isCached, std::string (*complete)(std::string_view json)) override;

 private:
  /// The remote model if its version is higher than that of the kept one, which it replaces. Empty ones can't be read.
  std::string ChooseNewest(std::string_view key, std::string remote, std::string kept);

  IRemoteConfiguration& _configuration;
  IGenericKeyFactory& _keys;
  Preferences& _preferences;
  core::ILastStart& _lastStart;
  /// Of this game, by key. They are never kept, so that the server's first word counts whatever its version is.
  boost::json::object _defaults;
};

}  // namespace game::data
