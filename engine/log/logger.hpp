#pragma once
#include "engine/records/format.hpp"

namespace engine {

enum class LogLevel { Debug, Information, Warning, Error, Exception, Assertion };

struct LogEntry {
  LogLevel level;
  std::string text;
  std::exception_ptr exception;  ///< only with `LogLevel::Exception`
};

/// Gets every entry, on the thread that logs, one at a time.
using LogReceiver = std::function<void(const LogEntry&)>;

/// Puts another receiver in place and returns the one before. The first one writes to the error output and the log
/// file.
LogReceiver SetLogReceiver(LogReceiver receiver);

/// Begins the log file anew.
void StartLogFile(const std::filesystem::path& file);

void Log(LogLevel level, std::string text);

/// What an error says of itself.
std::string GetErrorText(std::exception_ptr exception);

/// Logs an error without throwing it. `where` says what failed and may be empty.
void LogException(std::exception_ptr exception, std::string_view where = {});
template <std::derived_from<std::exception> E>
void LogException(const E& exception) {
  LogException(std::make_exception_ptr(exception));
}

/// An expected problem that is reported with `LogException` and never thrown at the player.
class InformationException : public std::runtime_error {
 public:
  explicit InformationException(const std::string& text, std::exception_ptr cause = nullptr)
      : std::runtime_error("[INFO] " + text), cause(std::move(cause)) {}
  std::exception_ptr cause;
};

/// Writes lines of one category, as "[Category] message". The values fill the placeholders of the message, which go by
/// position or name. An empty category writes nothing: it is "no logger".
class Logger {
 public:
  Logger() = default;
  explicit Logger(std::string category) : _category(std::move(category)) {}

  template <class... T>
  void Debug(std::string_view message, const T&... values) const {
    Write(LogLevel::Debug, message, {FormatValue(values)...});
  }
  template <class... T>
  void Information(std::string_view message, const T&... values) const {
    Write(LogLevel::Information, message, {FormatValue(values)...});
  }
  template <class... T>
  void Warning(std::string_view message, const T&... values) const {
    Write(LogLevel::Warning, message, {FormatValue(values)...});
  }
  template <class... T>
  void Error(std::string_view message, const T&... values) const {
    Write(LogLevel::Error, message, {FormatValue(values)...});
  }
  void Exception(std::exception_ptr exception) const;
  /// Logs the message when the condition doesn't hold, and goes on.
  template <class... T>
  void Assert(bool condition, std::string_view message, const T&... values) const {
    if (!condition) Write(LogLevel::Assertion, message, {FormatValue(values)...});
  }

 private:
  void Write(LogLevel level, std::string_view message, std::initializer_list<FormatValue> values) const;

  std::string _category;
};

}  // namespace engine
