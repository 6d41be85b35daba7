#include "game/core/api/enum_state_machine.hpp"

#include <gtest/gtest.h>

#include "tests/support/captured_log.hpp"

namespace game::core {
namespace {

enum class Light { Red, Green, Blue };
BOOST_DESCRIBE_ENUM(Light, Red, Green, Blue)

struct Lamp final : IEnumState<Light> {
  Lamp(Light light, std::string& heard, std::string name = {})
      : light(light), heard(heard), name(name.empty() ? std::string(EnumName(light)) : name) {}
  Light GetStateType() const override { return light; }
  void Enter() override { heard += "+" + name; }
  void Exit() override { heard += "-" + name; }
  Light light;
  std::string& heard;
  std::string name;
};

TEST(EnumStateMachine, GoesToTheFirstStateOfEachValue) {
  CapturedLog log;
  std::string heard;
  Lamp red(Light::Red, heard), green(Light::Green, heard), other(Light::Red, heard, "Other");
  EnumStateMachine<Light> machine;
  for (auto* lamp : {&red, &green, &other}) machine.AddState(*lamp);
  EXPECT_EQ(machine.GetCurrentState(), nullptr);
  for (auto light : {Light::Red, Light::Green, Light::Green, Light::Blue}) machine.Enter(light);
  EXPECT_EQ(heard, "+Red-Red+Green-Green+Green");
  EXPECT_EQ(machine.GetCurrentState(), &green);
  ASSERT_EQ(log.entries.size(), 1u);
  EXPECT_EQ(log.entries[0].text, "State Blue not found");
}

}  // namespace
}  // namespace game::core
