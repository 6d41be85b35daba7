#include <gtest/gtest.h>

#include "engine/async/collections.hpp"
#include "tests/engine/async/frames.hpp"

namespace engine {
namespace {

struct Window {
  Task<int> Show() {
    co_await Next(click);
    co_return 5;
  }
  Signal<> click;
  Scope scope;
};

TEST(Task, EndsWithItsObject) {
  Task<int> task;
  {
    Window window;
    task = window.Show();
    EXPECT_FALSE(task.IsDone());
  }
  EXPECT_TRUE(task.IsDone());
  EXPECT_THROW(task.GetResult(), Cancelled);
}

}  // namespace
}  // namespace engine
