#include "engine/container/message_broker.hpp"

#include <gtest/gtest.h>

namespace engine {
namespace {

struct IPlacement {
  virtual ~IPlacement() = default;
  virtual std::string GetPlacement() const = 0;
};
struct IButton : Implements<IPlacement> {};
struct Clicked final : Implements<IButton> {
  explicit Clicked(std::string placement) : placement(std::move(placement)) {}
  std::string GetPlacement() const override { return placement; }
  std::string placement;
};

class Listener final : public MessageReceiver<IPlacement, Clicked> {
 public:
  explicit Listener(MessageBroker& broker, std::string& heard) : MessageReceiver(broker), _heard(heard) {}

 private:
  void OnReceive(const IPlacement& message) override { _heard += "placement " + message.GetPlacement() + "; "; }
  void OnReceive(const Clicked& message) override { _heard += "click " + message.placement + "; "; }

  std::string& _heard;
};

TEST(MessageBroker, TellsInterfacesFirstAndPublishesInsideHandlers) {
  MessageBroker broker;
  std::string heard;
  Listener listener(broker, heard);
  broker.Publish(Clicked("early"));
  listener.Initialize();
  auto nested = broker.Receive<IButton>().Subscribe([&](const IButton& button) {
    heard += "button; ";
    if (button.GetPlacement() == "shop") broker.Publish(Clicked("coins"));
  });
  broker.Publish(Clicked("shop"));
  EXPECT_EQ(heard, "button; button; placement coins; click coins; placement shop; click shop; ");

  heard.clear();
  listener.Dispose();
  broker.Publish(Clicked("late"));
  EXPECT_EQ(heard, "button; ");
}

TEST(MessageBroker, AFailingHandlerIsReportedAndTheOthersAreServed) {
  static int errors;
  errors = 0;
  auto before = OnUnhandledError([](std::exception_ptr, std::string_view) { ++errors; });
  MessageBroker broker;
  int served = 0;
  auto bad = broker.Receive<int>().Subscribe([](int) { throw std::runtime_error("broken"); });
  auto good = broker.Receive<int>().Subscribe([&](int value) { served += value; });
  broker.Publish(3);
  broker.Publish(4);
  OnUnhandledError(before);
  EXPECT_EQ(served, 7);
  EXPECT_EQ(errors, 2);
}

TEST(MessageBroker, IsSilentOnceItIsDisposed) {
  MessageBroker broker;
  int heard = 0;
  auto last = broker.Receive<int>().Subscribe([&](int) {
    ++heard;
    broker.Dispose();
  });
  const auto sayGoodbye = [&] { broker.Publish(3); };
  auto later = broker.Receive<int>().Subscribe([&](int) { ++heard; }, sayGoodbye);
  auto other = broker.Receive<char>().Subscribe([](char) {}, sayGoodbye);
  for (int message : {1, 2}) broker.Publish(message);
  EXPECT_EQ(heard, 1);
  EXPECT_THROW(broker.Receive<int>(), std::logic_error);
}

}  // namespace
}  // namespace engine
