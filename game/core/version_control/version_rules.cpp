#include "game/core/version_control/version_rules.hpp"

namespace game::core {
namespace {

bool Contains(const Versions& versions, const Version& version) {
  return std::ranges::find(versions.Values, version) != versions.Values.end();
}

bool IsDue(const IsNotVersion& rule, const Versions& versions, const Version& version) {
  return rule.Enabled ? rule.Version != version : Contains(versions, version);
}

}  // namespace

UpdateNeed GetUpdateNeed(const VersionControlModel& rules, const std::string& text) {
  const Version version{text};
  if (Contains(rules.Ignored, version)) return UpdateNeed::None;
  if (IsDue(rules.ForcedIsNotVersion, rules.Banned, version)) return UpdateNeed::Forced;
  if (IsDue(rules.OptionalIsNotVersion, rules.OptionalUpdate, version)) return UpdateNeed::Optional;
  return UpdateNeed::None;
}

}  // namespace game::core
