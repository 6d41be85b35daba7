#include "game/ui/api/view_state_machine.hpp"

#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/stage.hpp"

namespace game::ui {
namespace {

/// Two states that take as long as the test wants.
struct ViewStates : testing::Test {
  std::function<Task<>(bool)> Step(std::string name, Completion<>& wait) {
    return [this, &wait, name](bool instantly) -> Task<> {
      steps += name;
      if (!instantly) co_await wait.GetTask();
      steps += name + "! ";
    };
  }
  std::string steps;
  Completion<> waits[4];
  const ViewState open{Step("+a", waits[0]), Step("-a", waits[1])}, closed{Step("+b", waits[2]), Step("-b", waits[3])};
};

TEST_F(ViewStates, EndTheChangeUnderWay) {
  ViewStateMachine states;
  states.SetState(open);
  states.SetState(closed, true);
  EXPECT_EQ(steps, "+a-a-a! +b+b! ") << "the first never came to its end";
  EXPECT_EQ(states.GetCurrent(), &closed);
  states.SetState(open);
  EXPECT_TRUE(states.IsChanging());
  EXPECT_EQ(states.GetCurrent(), &closed);
}

TEST_F(ViewStates, ChangeTogetherOrToNone) {
  ViewStateMachine states(open);
  EXPECT_EQ(steps, "") << "it is there already";
  states.SetStateParallel(closed);
  EXPECT_EQ(steps, "-a+b");
  EXPECT_EQ(states.GetCurrent(), &closed);
  states.Leave(true);
  EXPECT_EQ(states.GetCurrent(), nullptr);
  steps.clear();
  states.SetState(open, true);
  EXPECT_EQ(steps, "+a+a! ") << "nothing was left";
}

TEST_F(ViewStates, AreFoundByTheirNames) {
  struct Open;
  struct Closed;
  const CapturedLog log;
  UiStateMachine states;
  EXPECT_TRUE(states.Add<Open>(open));
  EXPECT_FALSE(states.Add<Open>(closed));
  states.Enter<Open>(true);
  states.Enter<Closed>(true);
  EXPECT_EQ(steps, "+a+a! ");
  EXPECT_EQ(states.GetCurrent(), states.GetState<Open>());
  EXPECT_EQ(log.entries.size(), 1u);
}

}  // namespace
}  // namespace game::ui
