#include "game/core/logging/engine_log_handler.hpp"

#include "game/core/api/build_settings.hpp"
#include "services/crash_reports/crash_reports.hpp"

namespace game::core {

EngineLogHandler::EngineLogHandler(ICrashReports& crashReports, BuildSettings& settings)
    : _crashReports(crashReports), _settings(settings) {
  _before = SetLogReceiver([this](const LogEntry& entry) {
    if (entry.exception) Report(entry.exception);
    if (IsWanted(entry)) _before(entry);
  });
}

EngineLogHandler::~EngineLogHandler() { SetLogReceiver(_before); }

/// What the service itself throws is a line and no report, or there would be no end to it.
void EngineLogHandler::Report(std::exception_ptr exception) const {
  try {
    _crashReports.Report(exception);
  } catch (...) {
    _before({LogLevel::Warning, "No crash report: " + GetErrorText(std::current_exception()), nullptr});
  }
}

bool EngineLogHandler::IsWanted(const LogEntry& entry) const {
  if (entry.level >= LogLevel::Warning) return true;
  return _settings.IsDebugRunningOnProduction ? _settings.EnableLogging : _settings.WithDebugFeat;
}

}  // namespace game::core
