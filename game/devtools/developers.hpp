#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/date_time.hpp"
#include "game/core/api/build_settings.hpp"

namespace game::devtools {

/// Opens the developer features of one device, see `tools/developer_password`.
struct Password {
  std::string alias;
  /// Both in base 64.
  std::string salt, hash;
};

/// How far one of the game's clocks is from the real one.
struct DateTimeOffset {
  Property<TimeSpan> Offset;
  /// It tells what the device's clock says, whatever the offset.
  Property<bool> UseDeviceTime;
};

/// The player's whole progress at one moment.
struct ProgressDump {
  std::string text;
  DateTime saveDate;
  Sprite preview;
};

/// What a program lets its developers do, and what they have chosen: that lasts until the program ends, however often
/// the game begins anew. The released program has no such object, so that nothing in a profile can open anything.
class Developers {
 public:
  /// `debug_settings.json` in the profile switches developer features on.
  Developers() = default;
  /// Only a device on which somebody has typed one of these passwords has them.
  explicit Developers(std::vector<Password> passwords) : passwords(std::move(passwords)) {}

  bool HasLogin() const { return !passwords.empty(); }

  const std::vector<Password> passwords;

  /// None before the first run.
  std::optional<core::BuildSettings> settings;
  /// The screen before the start has been seen.
  bool haveChosen = false;
  DateTimeOffset localTime, serverTime;
  /// The oldest first.
  std::vector<std::shared_ptr<const ProgressDump>> dumps;
  std::shared_ptr<const ProgressDump> chosenDump;
};

}  // namespace game::devtools
