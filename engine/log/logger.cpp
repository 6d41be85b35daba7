#include "engine/log/logger.hpp"

#include <mutex>
#include <spdlog/sinks/basic_file_sink.h>
#include <spdlog/sinks/stdout_color_sinks.h>
#include <spdlog/spdlog.h>

namespace engine {
namespace {

// Never destroyed: other static objects may log while the program ends.
struct Output {
  std::recursive_mutex mutex;
  spdlog::logger lines{"", std::make_shared<spdlog::sinks::stderr_color_sink_st>()};
  LogReceiver receiver = [this](const LogEntry& entry) {
    constexpr std::array levels = {spdlog::level::debug, spdlog::level::info, spdlog::level::warn,
                                   spdlog::level::err,   spdlog::level::err,  spdlog::level::critical};
    lines.log(levels.at(size_t(entry.level)), entry.text);
  };

  Output() {
    lines.set_level(spdlog::level::debug);
    lines.flush_on(spdlog::level::debug);
    lines.set_pattern("%H:%M:%S.%e %^%L%$ %v");
  }
};

Output& GetOutput() {
  static Output& output = *new Output;
  return output;
}

void Send(const LogEntry& entry) {
  Output& output = GetOutput();
  std::lock_guard lock(output.mutex);
  if (output.receiver) output.receiver(entry);
}

}  // namespace

LogReceiver SetLogReceiver(LogReceiver receiver) {
  Output& output = GetOutput();
  std::lock_guard lock(output.mutex);
  return std::exchange(output.receiver, std::move(receiver));
}

void StartLogFile(const std::filesystem::path& file) try {
  Output& output = GetOutput();
  std::lock_guard lock(output.mutex);
  output.lines.sinks().resize(1);  // only the error output remains
  output.lines.sinks().push_back(std::make_shared<spdlog::sinks::basic_file_sink_st>(file.string(), true));
  output.lines.set_pattern("%H:%M:%S.%e %^%L%$ %v");
} catch (const std::exception& error) {
  Log(LogLevel::Error, error.what());
}

void Log(LogLevel level, std::string text) { Send({level, std::move(text), nullptr}); }

std::string GetErrorText(std::exception_ptr exception) {
  try {
    std::rethrow_exception(exception);
  } catch (const std::exception& error) {
    return error.what();
  } catch (...) {
    return "an error without a text";
  }
}

void LogException(std::exception_ptr exception, std::string_view where) {
  Send({LogLevel::Exception, fmt::format("{}{}{}", where, where.empty() ? "" : ": ", GetErrorText(exception)),
        exception});
}

void Logger::Write(LogLevel level, std::string_view message, std::initializer_list<FormatValue> values) const {
  if (_category.empty()) return;
  const std::string text = values.size() ? Format(message, std::span(values)) : std::string(message);
  Log(level, fmt::format("[{}] {}", _category, text));
}

void Logger::Exception(std::exception_ptr exception) const {
  if (!_category.empty()) LogException(exception, fmt::format("[{}]", _category));
}

}  // namespace engine
