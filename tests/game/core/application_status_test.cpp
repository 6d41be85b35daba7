#include <gtest/gtest.h>

#include "engine/loop/application.hpp"
#include "game/core/start/application_status_service.hpp"
#include "services/ads/local_ads.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/unheard_services.hpp"

namespace game::core {
namespace {

struct Publisher final : UnheardServices {
  bool IsStarted() const override { return isStarted; }
  void Track(std::string_view event, const boost::json::object&) override { told += fmt::format("{} ", event); }

  bool isStarted = false;
  std::string told;
};

struct ApplicationStatusTest : testing::Test, LocalWorldFixture {
  /// The ads start at once, and the publisher so many seconds later.
  std::string Start(int seconds) {
    publisher.isStarted = false;
    publisher.told.clear();
    ApplicationStatusService status(application, publisher, ads);
    const Task<> started = ads.Start({});
    Step(20);
    for (int i = 0; i < seconds; ++i) StepFrame(1);
    publisher.isStarted = true;
    Step(3);
    return publisher.told;
  }

  CapturedLog log;
  Application application;
  Publisher publisher;
  LocalAds ads{world, consent};
};

TEST_F(ApplicationStatusTest, TellsThePublisherOfEachStartOnce) {
  EXPECT_EQ(Start(100), "game_ended game_start ");
  application.hasRestarted = true;
  EXPECT_EQ(Start(1), "");
}

TEST_F(ApplicationStatusTest, GivesUpOnAPublisherThatDoesNotStart) {
  EXPECT_EQ(Start(121), "game_ended ");
  EXPECT_NE(log.GetText().find("TrackGameStarted "), std::string::npos);
}

}  // namespace
}  // namespace game::core
