#include "game/core/version_control/version_rules.hpp"

namespace game::core {
namespace {

bool Contains(const Versions& versions, const Version& version) {
  return std::ranges::find(versions.Values, version) != versions.Values.end();
}

/// Says why, by the names that the rule and its list have on the server.
bool IsDue(std::string_view ruleName, const IsNotVersion& rule, std::string_view listName, const Versions& versions,
           const Version& version, const Logger& log) {
  if (rule.Enabled) log.Debug("{0}.Enabled", ruleName);
  const bool isDue = rule.Enabled ? rule.Version != version : Contains(versions, version);
  if (isDue && rule.Enabled)
    log.Debug("{0}.Version != appVersion {1} != {2}", ruleName, rule.Version.GetText(), version.GetText());
  else if (isDue)
    log.Debug("{0} contains appVersion: {1}", listName, version.GetText());
  return isDue;
}

}  // namespace

UpdateNeed GetUpdateNeed(const VersionControlModel& rules, const std::string& text, const Logger& log) {
  const Version version{text};
  if (Contains(rules.Ignored, version)) {
    log.Debug("Version {0} Ignored", version.GetText());
    return UpdateNeed::None;
  }
  const bool isForced = IsDue("ForcedIsNotVersion", rules.ForcedIsNotVersion, "Banned", rules.Banned, version, log);
  const bool isOptional =
      IsDue("OptionalIsNotVersion", rules.OptionalIsNotVersion, "OptionalUpdate", rules.OptionalUpdate, version, log);
  log.Debug("isForceUpdateRequired: {0}, isOptionalUpdateRequired: {1}", isForced, isOptional);
  return isForced ? UpdateNeed::Forced : isOptional ? UpdateNeed::Optional : UpdateNeed::None;
}

}  // namespace game::core
