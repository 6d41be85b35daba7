#pragma once

namespace services {

/// Collects what led to an error.
class ICrashReports {
 public:
  virtual ~ICrashReports() = default;
  virtual void Log(std::string_view line) = 0;
  /// An exception that ended nothing.
  virtual void Report(std::exception_ptr exception) = 0;
  /// Throws when the service refuses the value.
  virtual void SetValue(std::string_view name, std::string_view value) = 0;
};

}  // namespace services
