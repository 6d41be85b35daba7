#include "game/data/remote/remote_balance_service.hpp"

#include "engine/files/preferences.hpp"
#include "game/data/remote/version.hpp"
#include "services/configuration/remote_configuration.hpp"

namespace game::data {
namespace {

const Logger kLogger("RemoteBalanceLogger");

std::optional<BalanceModel> ReadModel(std::string_view origin, const std::string& json) {
  if (json.empty()) return std::nullopt;
  try {
    return FromJson<BalanceModel>(json);
  } catch (const std::exception& error) {
    kLogger.Error("{0} is no balance: {1}", origin, error.what());
    return std::nullopt;
  }
}

Version GetVersion(const BalanceModel& model) {
  const auto version = ParseVersion(model.Version);
  if (!version) kLogger.Error("\"{0}\" is no version", model.Version);
  return version.value_or(Version{0, 0, 0, -1});
}

}  // namespace

void RemoteBalanceService::Initialization() {
  for (auto* sheet : _sheets) Replace(*sheet);
}

void RemoteBalanceService::Replace(ISheetDataContainer& sheet) {
  const std::string key = GetKey(sheet.GetSheet()), remoteKey = GetRemoteKey(key),
                    keptKey = "games.zelmor.balance.cache." + key;
  if (_lastStart.CountCrashes() > 1) _preferences.Delete(keptKey);  // it may be to blame, too
  const auto remote = ReadModel(remoteKey, _configuration.GetText(remoteKey));
  const auto kept = ReadModel(keptKey, _preferences.GetText(keptKey));
  const bool isNewer = remote && (!kept || GetVersion(*remote) > GetVersion(*kept));
  for (auto* model : isNewer ? std::array{&remote, &kept} : std::array{&kept, &remote}) {
    if (!*model || !TryApply(sheet, key, **model)) continue;
    // Nothing is kept before it has been read.
    if (model == &remote) {
      _preferences.SetRecord(keptKey, *remote);
      Logger("CachedBalanceProvider").Information("Cached balance {0}", keptKey);
    }
    return;
  }
}

bool RemoteBalanceService::TryApply(ISheetDataContainer& sheet, const std::string& key, const BalanceModel& model) {
  if (!model.SheetData) return true;
  if (!sheet.TryInsertData(*model.SheetData)) return false;
  kLogger.Debug("Remote balance for {0} with key (RemoteKey: {1}) is set up. Version: {2}, SheetData: {3}",
                sheet.GetSheet().File, GetRemoteKey(key), model.Version, *model.SheetData);
  _models.try_emplace(key, model);
  return true;
}

std::string RemoteBalanceService::GetKey(const Sheet& sheet) const {
  const auto& versions = _versions.GetModel().SheetsVersions;
  const auto version = versions.find(sheet.SheetName);
  return version == versions.end() ? std::string(sheet.SheetName)
                                   : fmt::format("{}_{}", sheet.SheetName, version->second);
}

std::string RemoteBalanceService::GetRemoteKey(std::string_view key) const {
  std::string name(key);
  std::erase(name, '[');
  std::ranges::replace(name, ']', '_');
  return _keys.Create(name);
}

}  // namespace game::data
