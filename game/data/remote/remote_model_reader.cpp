#include "game/data/remote/remote_model_reader.hpp"

#include "engine/files/content.hpp"
#include "engine/files/disk.hpp"
#include "engine/files/preferences.hpp"
#include "game/data/remote/cautious_configuration.hpp"
#include "game/data/remote/version.hpp"
#include "services/configuration/remote_configuration.hpp"

namespace game::data {
namespace {

const Logger kLogger("RemoteModelProvider"), kCacheLogger("CachedRemoteModel");

std::string GetCacheKey(std::string_view key) { return fmt::format("games.zelmor.cache.{}", key); }

bool HasValue(std::string_view json) { return !json.empty() && json != "null"; }

struct Versioned {
  std::string Version;
  BOOST_DESCRIBE_CLASS(Versioned, (), (Version), (), ())
};

std::string GetVersion(std::string_view json) { return FromJson<Versioned>(json).Version; }

/// {"daysAfterFirstStart": 3} stands for a date: something always runs when somebody begins to play.
void SetDates(Json& value, DateTime firstStart) {
  if (auto* list = value.if_array())
    for (auto& element : *list) SetDates(element, firstStart);
  auto* object = value.if_object();
  if (!object) return;
  if (const auto* days = object->if_contains("daysAfterFirstStart"))
    value = Json(firstStart.AddDays(days->to_number<double>()).ToString("dd.MM.yyyy"));
  else
    for (auto& member : *object) SetDates(member.value(), firstStart);
}

}  // namespace

RemoteModelReader::RemoteModelReader(IRemoteConfiguration& configuration, IGenericKeyFactory& keys,
                                     Preferences& preferences, core::ILastStart& lastStart)
    : _configuration(configuration), _keys(keys), _preferences(preferences), _lastStart(lastStart) {
  CallGuarded([&] {
    Json settings = boost::json::parse(Disk::Real().Read(GetContentFolder() / "settings.json").value());
    SetDates(settings, configuration.GetFirstStart());
    _defaults = std::move(settings.as_object());
  });
}

std::string RemoteModelReader::Read(std::string_view key, bool isCached,
                                    std::string (*complete)(std::string_view json)) {
  auto tryComplete = [&](const std::string& json, std::string_view origin) -> std::string {
    if (!HasValue(json)) return {};
    try {
      return complete(json);
    } catch (const std::exception& error) {
      kLogger.Error("{0}: the {1} value is ignored: {2}", key, origin, error.what());
      return {};
    }
  };
  const std::string cacheKey = GetCacheKey(key);
  if (_lastStart.CountCrashes() > 1) _preferences.Delete(cacheKey);  // it may be to blame, too
  const auto readKept = [&] { return tryComplete(_preferences.GetText(cacheKey), "kept"); };
  std::string model;
  if (const std::string json = _configuration.GetText(_keys.Create(key)); HasValue(json)) {
    model = tryComplete(json, "remote");
    if (isCached) model = ChooseNewest(key, std::move(model), readKept());
  } else if (isCached && CautiousConfiguration::IsRefusing(_preferences)) {
    model = readKept();
  }
  const bool isDefault = model.empty();
  if (const Json* ofThisGame = _defaults.if_contains(key); isDefault && ofThisGame)
    model = tryComplete(WriteJson(*ofThisGame), "default");
  if (model.empty()) model = complete("{}");
  kLogger.Information(isDefault ? "{0}: Default model: {1}" : "{0}: {1}", key, Indented(model));
  return model;
}

std::string RemoteModelReader::ChooseNewest(std::string_view key, std::string remote, std::string kept) {
  if (remote.empty()) return kept;
  if (!kept.empty()) {
    const std::string remoteVersion = GetVersion(remote), keptVersion = GetVersion(kept);
    Log(LogLevel::Information, "External version: " + remoteVersion);
    Log(LogLevel::Information, "Cached version: " + keptVersion);
    if (!keptVersion.empty() && ParseVersion(remoteVersion) <= ParseVersion(keptVersion)) {
      kCacheLogger.Information("Using cached model {0}", key);
      return kept;
    }
  }
  kCacheLogger.Information("Overriden by remote model {0}", key);
  _preferences.SetText(GetCacheKey(key), remote);
  return remote;
}

}  // namespace game::data
