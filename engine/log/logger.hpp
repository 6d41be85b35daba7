#pragma once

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

/// Writes lines of one category, as "[Category] message". An empty category writes nothing: it is "no logger".
class Logger {
 public:
  Logger() = default;
  explicit Logger(std::string category) : _category(std::move(category)) {}

  void Debug(std::string_view message) const { Write(LogLevel::Debug, message); }
  void Information(std::string_view message) const { Write(LogLevel::Information, message); }
  void Warning(std::string_view message) const { Write(LogLevel::Warning, message); }
  void Error(std::string_view message) const { Write(LogLevel::Error, message); }
  void Exception(std::exception_ptr exception) const;
  /// Logs the message when the condition doesn't hold, and goes on.
  void Assert(bool condition, std::string_view message) const {
    if (!condition) Write(LogLevel::Assertion, message);
  }

 private:
  void Write(LogLevel level, std::string_view message) const;

  std::string _category;
};

}  // namespace engine
