#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/last_start.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/data/api/remote_balance.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace engine {
class Preferences;
}
namespace services {
class IRemoteConfiguration;
}

namespace game::data {

/// Gives tables versions, each of which has a remote value of its own.
struct RemoteBalanceVersionsRemoteModel {
  static constexpr std::string_view kKey = "remote_balance_versions";
  std::string Version = "0.0.1";
  /// By the name of the sheet.
  OrderedMap<std::string, std::string> SheetsVersions;
  BOOST_DESCRIBE_CLASS(RemoteBalanceVersionsRemoteModel, (), (Version, SheetsVersions), (), ())
};

/// Replaces tables by newer ones from the server. The device keeps the newest it has seen.
class RemoteBalanceService final
    : public Implements<IRemoteOverriddenBalanceProvider, core::IInitializable<core::RemoteFetchedInitializeState>> {
 public:
  RemoteBalanceService(All<ISheetDataContainer> sheets,
                       IRemoteModelProvider<RemoteBalanceVersionsRemoteModel>& versions, IGenericKeyFactory& keys,
                       IRemoteConfiguration& configuration, Preferences& preferences, core::ILastStart& lastStart)
      : _sheets(std::move(sheets)),
        _versions(versions),
        _keys(keys),
        _configuration(configuration),
        _preferences(preferences),
        _lastStart(lastStart) {}

  void Initialization() override;
  const OrderedMap<std::string, BalanceModel>& GetBalanceModels() const override { return _models; }

 private:
  /// The name of the sheet, with its version if it has one.
  std::string GetKey(const Sheet& sheet) const;
  std::string GetRemoteKey(std::string_view key) const;
  void Replace(ISheetDataContainer& sheet);
  bool TryApply(ISheetDataContainer& sheet, const std::string& key, const BalanceModel& model);

  All<ISheetDataContainer> _sheets;
  IRemoteModelProvider<RemoteBalanceVersionsRemoteModel>& _versions;
  IGenericKeyFactory& _keys;
  IRemoteConfiguration& _configuration;
  Preferences& _preferences;
  core::ILastStart& _lastStart;
  OrderedMap<std::string, BalanceModel> _models;
};

}  // namespace game::data
