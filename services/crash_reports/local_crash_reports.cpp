#include "services/crash_reports/local_crash_reports.hpp"

#include "engine/log/logger.hpp"

namespace services {

void LocalCrashReports::Report(std::exception_ptr exception) {
  _world.Record("crash reports", "exception", engine::Json(engine::GetErrorText(exception)));
}

}  // namespace services
