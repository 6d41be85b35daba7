#include <gtest/gtest.h>

#include "engine/files/disk.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

using namespace engine;

TEST(Logger, WritesExactTexts) {
  CapturedLog log;
  const Logger logger("TasksLogger");
  logger.Warning("x");
  logger.Assert(true, "fine");
  logger.Assert(false, "not fine");
  Logger().Error("nobody hears this");
  LogException(std::make_exception_ptr(std::runtime_error("boom")), "Loading");
  LogException(InformationException("StoreScreen not found in lobby"));
  EXPECT_EQ(log.GetText(),
            "[TasksLogger] x\n[TasksLogger] not fine\nLoading: boom\n[INFO] StoreScreen not found in lobby\n");
  EXPECT_EQ(log.entries[0].level, LogLevel::Warning);
  EXPECT_EQ(log.entries[1].level, LogLevel::Assertion);
  EXPECT_EQ(log.entries[3].level, LogLevel::Exception);
  EXPECT_TRUE(log.entries[3].exception);
}

TEST(Logger, BeginsTheFileAnewAtEachLaunch) {
  const TemporaryFolder folder;
  const auto file = folder / "log.txt";
  for (const char* text : {"first", "second"}) {
    StartLogFile(file);
    Log(LogLevel::Information, text);
  }
  const std::string written = Disk::Real().Read(file).value();
  EXPECT_TRUE(written.ends_with("I second\n")) << written;
  EXPECT_EQ(written.find("first"), std::string::npos);
  StartLogFile("/dev/null");
}
