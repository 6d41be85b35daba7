#pragma once
#include <gtest/gtest.h>

#include "tests/engine/async/frames.hpp"

namespace engine {

/// What happened since the last question, in order.
inline std::string happened;
inline void Say(std::string_view text) { happened += text; }
inline std::string Happened() { return std::exchange(happened, {}); }

/// Says its text when it goes.
class Guard {
 public:
  explicit Guard(std::string text) : _text(std::move(text)) {}
  Guard(const Guard&) = delete;
  ~Guard() { Say(_text); }

 private:
  std::string _text;
};

/// Collects the errors that nobody catches as "text in flow".
class AsyncTest : public testing::Test {
 protected:
  AsyncTest() { happened.clear(), errors.clear(); }
  ~AsyncTest() override {
    OnUnhandledError(_before);
    EXPECT_EQ(happened, "");
  }

  static inline std::vector<std::string> errors;

 private:
  static void Keep(std::exception_ptr error, std::string_view flow) {
    try {
      std::rethrow_exception(error);
    } catch (const std::exception& e) {
      errors.push_back(fmt::format("{} in {}", e.what(), flow));
    }
  }
  ErrorHandler _before = OnUnhandledError(Keep);
};

}  // namespace engine
