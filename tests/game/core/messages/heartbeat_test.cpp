#include <gtest/gtest.h>

#include "engine/container/message_broker.hpp"
#include "engine/loop/application.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/messages/heartbeat_message_manager.hpp"
#include "tests/engine/async/frames.hpp"

namespace game::core {
namespace {

TEST(Heartbeat, BeatsFromTheLastReturnOn) {
  MessageBroker broker;
  Application application;
  HeartbeatMessageManager heartbeat(broker, application);
  std::vector<double> beats;
  const auto subscription = broker.Receive<IMessageTimeSpanTick>().Subscribe(
      [&](const IMessageTimeSpanTick& tick) { beats.push_back(tick.GetDuration().TotalSeconds()); });
  const auto pass = [&](int seconds) {
    beats.clear();
    for (int i = 0; i < seconds * 4; ++i) StepFrame(0.25);
  };

  heartbeat.Initialize();
  pass(5);
  EXPECT_EQ(beats, (std::vector<double>{1, 1, 1, 1, 1, 5}));
  pass(54);
  pass(1);
  EXPECT_EQ(beats, (std::vector<double>{1, 60, 5}));

  pass(59);
  application.SetVisible(false);
  application.SetVisible(true);
  pass(59);
  EXPECT_EQ(std::ranges::count(beats, 60), 0);
  pass(1);
  EXPECT_EQ(std::ranges::count(beats, 60), 1);
}

}  // namespace
}  // namespace game::core
