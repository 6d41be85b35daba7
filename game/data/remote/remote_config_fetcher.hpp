#pragma once
#include "engine/container/implements.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace engine {
class Preferences;
}
namespace services {
class IRemoteConfiguration;
}

namespace game::data {

/// Waits a few seconds for the server. Without an answer, the values of the last run stay; a late one is there for the
/// next.
class RemoteConfigFetcher final : public Implements<IRemoteConfigFetcher> {
 public:
  RemoteConfigFetcher(IRemoteConfiguration& configuration, Preferences& preferences)
      : _configuration(configuration), _preferences(preferences) {}

  Task<> FetchAsync() override;

  // Values from before there were remote models. They lie in the preferences under the keys that they have remotely.
  std::string GetRemoteValueRVMonetization() const;
  std::string GetRemoteFreeBoosters() const;

 private:
  Task<> FetchAndActivate();
  void KeepOldValues();
  void KeepOldDefaults();

  IRemoteConfiguration& _configuration;
  Preferences& _preferences;
  Task<> _fetch;
  bool _isFetched = false;

 public:
  Scope scope;
};

}  // namespace game::data
