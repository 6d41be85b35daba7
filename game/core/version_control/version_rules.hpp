#pragma once
#include "engine/log/logger.hpp"
#include "engine/records/fields.hpp"
#include "game/game.hpp"

namespace game::core {

/// A version's text; an empty one means "0.0.0". Versions are only compared for being the same: "1.2" is not "1.2.0".
struct Version {
  std::string Value;
  std::string_view GetText() const { return Value.empty() ? "0.0.0" : std::string_view(Value); }
  bool operator==(const Version& other) const { return GetText() == other.GetText(); }
  BOOST_DESCRIBE_CLASS(Version, (), (Value), (), ())
};

struct Versions {
  std::vector<Version> Values;
  BOOST_DESCRIBE_CLASS(Versions, (), (Values), (), ())
};

/// Asks everybody for an update who doesn't have this version.
struct IsNotVersion {
  bool Enabled = false;
  core::Version Version;
  BOOST_DESCRIBE_CLASS(IsNotVersion, (), (Enabled, Version), (), ())
};

/// Which versions of the program are too old. A rule that is enabled counts instead of the list of the same kind.
struct VersionControlModel {
  static constexpr std::string_view kKey = "version_control";
  /// These are never asked.
  Versions Ignored;
  IsNotVersion ForcedIsNotVersion, OptionalIsNotVersion;
  Versions Banned, OptionalUpdate;
  BOOST_DESCRIBE_CLASS(VersionControlModel, (),
                       (Ignored, ForcedIsNotVersion, OptionalIsNotVersion, Banned, OptionalUpdate), (), ())
};

enum class UpdateNeed { None, Optional, Forced };

/// Logs what has led to the answer.
UpdateNeed GetUpdateNeed(const VersionControlModel& rules, const std::string& version, const Logger& log = {});

}  // namespace game::core
