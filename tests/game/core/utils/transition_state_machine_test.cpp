#include "game/core/api/transition_state_machine.hpp"

#include <gtest/gtest.h>

#include "engine/container/implements.hpp"

namespace game::core {
namespace {

struct TransitionTest : testing::Test {
  struct State final : Implements<ITransitionState> {
    State(std::string& heard, char name) : heard(heard), name(name) {}
    void OnEnter() override { heard += {'>', name}; }
    void OnStay() override { heard += {'=', name}; }
    void OnExit() override { heard += {'<', name}; }
    std::string& heard;
    char name;
  };

  std::string Execute() {
    machine.Execute();
    return std::exchange(heard, {});
  }

  std::string heard;
  State a{heard, 'a'}, b{heard, 'b'}, c{heard, 'c'};
  TransitionStateMachine machine;
};

TEST_F(TransitionTest, GoesOnUntilNothingHolds) {
  bool isOpen = false, isLost = false;
  machine.AddTransition(a, b, [&] { return isOpen; });
  machine.AddTransition(b, c, [] { return true; });
  machine.AddAnyTransition(a, [&] { return isLost; });
  EXPECT_EQ(Execute(), "");
  machine.SetState(a);
  machine.SetState(a);
  EXPECT_EQ(Execute(), ">a=a");
  isOpen = true;
  EXPECT_EQ(Execute(), "<a>b<b>c=c");
  isOpen = false;
  isLost = true;
  EXPECT_EQ(Execute(), "<c>a=a");
}

TEST_F(TransitionTest, EndsWhereConditionsGoRoundInCircles) {
  machine.AddTransition(a, b, [] { return true; });
  machine.AddTransition(b, a, [] { return true; });
  machine.SetState(a);
  EXPECT_THROW(machine.Execute(), std::logic_error);
}

}  // namespace
}  // namespace game::core
