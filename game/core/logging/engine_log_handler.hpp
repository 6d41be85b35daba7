#pragma once
#include "engine/log/logger.hpp"
#include "game/game.hpp"

namespace services {
class ICrashReports;
}

namespace game::core {

struct BuildSettings;

/// Hands every exception that is logged to the crash reports. On a player's device the log itself, and so "log.txt" in
/// the data folder, gets nothing but warnings and errors.
class EngineLogHandler final {
 public:
  EngineLogHandler(ICrashReports& crashReports, BuildSettings& settings);
  ~EngineLogHandler();
  EngineLogHandler(const EngineLogHandler&) = delete;
  EngineLogHandler& operator=(const EngineLogHandler&) = delete;

 private:
  void Report(std::exception_ptr exception) const;
  bool IsWanted(const LogEntry& entry) const;

  ICrashReports& _crashReports;
  BuildSettings& _settings;
  LogReceiver _before;
};

}  // namespace game::core
