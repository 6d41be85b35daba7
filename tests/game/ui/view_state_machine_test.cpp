#include "game/ui/api/view_state_machine.hpp"

#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "tests/support/stage.hpp"

namespace game::ui {
namespace {

TEST(ViewStateMachine, EndsTheChangeUnderWay) {
  std::string steps;
  Completion<> waits[4];
  const auto step = [&](std::string name, Completion<>& wait) {
    return [&steps, &wait, name](bool instantly) -> Task<> {
      steps += name;
      if (!instantly) co_await wait.GetTask();
      steps += name + "! ";
    };
  };
  const ViewState open{step("+a", waits[0]), step("-a", waits[1])}, closed{step("+b", waits[2]), step("-b", waits[3])};
  ViewStateMachine states;
  states.SetState(open);
  states.SetState(closed, true);
  EXPECT_EQ(steps, "+a-a-a! +b+b! ") << "the first never came to its end";
  EXPECT_EQ(states.GetCurrent(), &closed);
  states.SetState(open);
  EXPECT_TRUE(states.IsChanging());
  EXPECT_EQ(states.GetCurrent(), &closed);
}

}  // namespace
}  // namespace game::ui
