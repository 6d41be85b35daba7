#include "game/core/logging/engine_log_handler.hpp"

#include <gtest/gtest.h>

#include "game/core/api/build_settings.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "tests/support/captured_log.hpp"

namespace game::core {
namespace {

struct CountedReports final : Implements<ICrashReports> {
  void Log(std::string_view) override {}
  void Report(std::exception_ptr) override { ++reports; }
  void SetValue(std::string_view, std::string_view) override {}
  int reports = 0;
};

TEST(EngineLogHandler, KeepsAPlayersLogShort) {
  const std::string all = "debug\ninformation\nwarning\nerror\nexception\n", important = "warning\nerror\nexception\n";
  // Developer features, on a developer's device, of the players' game.
  const std::pair<BuildSettings, std::string> cases[]{{{}, important},
                                                      {{{}, true}, all},
                                                      {{{}, true, true, true}, important},
                                                      {{{.EnableLogging = true}, true, true, true}, all}};
  for (auto [settings, expected] : cases) {
    CapturedLog log;
    CountedReports crashReports;
    {
      const EngineLogHandler handler(crashReports, settings);
      Log(LogLevel::Debug, "debug");
      Log(LogLevel::Information, "information");
      Log(LogLevel::Warning, "warning");
      Log(LogLevel::Error, "error");
      LogException(std::runtime_error("exception"));
    }
    EXPECT_EQ(log.GetText(), expected);
    EXPECT_EQ(crashReports.reports, 1);
  }
}

TEST(EngineLogHandler, SurvivesAServiceThatFails) {
  struct BrokenReports final : Implements<ICrashReports> {
    void Log(std::string_view) override {}
    void Report(std::exception_ptr) override { throw std::runtime_error("no room"); }
    void SetValue(std::string_view, std::string_view) override {}
  } crashReports;
  CapturedLog log;
  BuildSettings settings;
  const EngineLogHandler handler(crashReports, settings);
  LogException(std::runtime_error("exception"));
  EXPECT_EQ(log.GetText(), "No crash report: no room\nexception\n");
}

}  // namespace
}  // namespace game::core
