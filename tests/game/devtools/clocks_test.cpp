#include "game/devtools/clocks/clocks.hpp"

#include <gtest/gtest.h>

#include "engine/loop/application.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/pages/pages.hpp"
#include "services/device/local_device.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::devtools {
namespace {

struct ClocksTest : testing::Test, LocalWorldFixture {
  ClocksTest() {
    container.BindInstance(clock).Interfaces();
    container.BindInstance(device).Interfaces();
    container.BindInstance(application).Self();
    container.BindInstance(developers).Self();
    container.Decorate<core::IServerTimeProvider, ServerTimeProviderDevDecorator>();
    container.Decorate<core::ILocalTimeProvider, LocalTimerProviderDevDecorator>();
    BindClocksPage(container, developers);
  }
  Row Find(std::string_view name) {
    for (auto& row : container.Get<IPage>().GetRows())
      if (row.name == name) return row;
    throw std::out_of_range(std::string(name));
  }
  TimeSpan GetShift(bool ofServer) {
    return (ofServer ? container.Get<core::IServerTimeProvider>().GetUtcTime()
                     : container.Get<core::ILocalTimeProvider>().GetUtcTime()) -
           clock.GetUtcTime();
  }

  core::ManualClock clock;
  LocalDevice device{world, "game", "1.0"};
  Application application;
  Developers developers;
  Container container;
};

TEST_F(ClocksTest, AreShiftedTogetherOrByThemselves) {
  EXPECT_TRUE(Find("Both: hours").set("30"));
  EXPECT_EQ(Find("Both: days").get() + " " + Find("Both: hours").get(), "1 6");
  EXPECT_FALSE(Find("Both: minutes").set("x"));
  EXPECT_EQ(GetShift(true), TimeSpan(30, 0, 0));
  EXPECT_EQ(GetShift(false), TimeSpan(30, 0, 0));

  Find("Both clocks together").set("false");
  EXPECT_EQ(GetShift(true), TimeSpan());
  EXPECT_TRUE(Find("Server: days").set("-2"));
  EXPECT_EQ(GetShift(true), TimeSpan(-2, 0, 0, 0));
  EXPECT_EQ(GetShift(false), TimeSpan());
  Find("Server: reset").press();
  EXPECT_EQ(GetShift(true), TimeSpan());
}

TEST_F(ClocksTest, TellEverybodyOfAShift) {
  std::string told;
  auto synced = container.Get<core::IServerTimeProvider>().IsSynced().Changed().Subscribe(
      [&](bool isSynced) { told += isSynced ? '+' : '-'; });
  container.Get<core::ILocalTimeProvider>();
  auto focus = application.focusChanged.Subscribe([&](bool hasFocus) { told += hasFocus ? 'f' : '_'; });
  Find("Both: days").set("1");
  EXPECT_EQ(told, "_f-+");
}

TEST_F(ClocksTest, BothHaveTheDevicesTimeIfWanted) {
  Find("Both: days").set("1");
  Find("Use device time").set("true");
  const double ahead = (container.Get<core::IServerTimeProvider>().GetUtcTime() - device.GetUtcTime()).TotalSeconds();
  EXPECT_LT(std::abs(ahead), 5);
  EXPECT_EQ(GetShift(false), TimeSpan());
  EXPECT_THROW(Find("Both: days"), std::out_of_range);
}

}  // namespace
}  // namespace game::devtools
