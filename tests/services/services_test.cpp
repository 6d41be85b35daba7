#include <gtest/gtest.h>

#include "engine/net/web.hpp"
#include "services/configuration/local_configuration.hpp"
#include "services/content_server/local_content_server.hpp"
#include "services/device/local_device.hpp"
#include "services/local/installer.hpp"
#include "services/notifications/local_notifications.hpp"
#include "services/publisher/local_publisher.hpp"
#include "services/saved_games/local_saved_games.hpp"
#include "services/time/local_time_server.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/local_server.hpp"

using namespace services;

TEST(LocalWorld, FollowsItsFiles) {
  CapturedLog log;
  LocalWorldFixture test(R"({"store": {"answer": "Decline"}})");
  std::ofstream(test.folder / "shipped.json") << R"({"store": {"answer": "Cancel", "currency": "EUR"}, "unknown": 1})";
  EXPECT_EQ(test.world.GetSettings().store.answer, PaymentChoice::Decline);
  EXPECT_EQ(test.world.GetSettings().store.currency, "EUR");
  test.world.GetSettings().store.answer = PaymentChoice::LeavePending;
  EXPECT_EQ(test.world.GetSettings().store.answer, PaymentChoice::LeavePending);

  test.Change("{\"store\": ");
  EXPECT_EQ(test.world.GetSettings().store.answer, PaymentChoice::Cancel);
  EXPECT_EQ(test.world.GetSettings().store.currency, "EUR");
  EXPECT_EQ(log.entries.size(), 1u) << log.GetText();
}

TEST(LocalWorld, IsFoundByTheContainer) {
  LocalWorldFixture test;
  engine::Container container;
  container.BindInstance(test.world).Self();
  const LocalGame game{"Game", "1.0", test.folder / "content", [](const std::string&) { return 99; }};
  container.Install<LocalServicesInstaller>(game);
  container.Start();
  EXPECT_EQ(container.Get<IDevice>().GetVersion(), "1.0");
  EXPECT_TRUE(container.Get<IPublisher>().IsStarted());
  test.Finish(container.Get<ISavedGames>().SignIn());
}

TEST(LocalPublisher, WritesNothingOverWhatItCouldntRead) {
  CapturedLog log;
  LocalWorldFixture test;
  const std::string player = LocalPublisher(test.world).GetIdentity().userId;
  const auto file = test.folder / "data/services/publisher", aside = test.folder / "aside";
  std::filesystem::rename(file, aside);
  std::filesystem::create_directory(file);  // which can't be read
  {
    LocalPublisher publisher(test.world);
    std::filesystem::remove(file);
    std::filesystem::rename(aside, file);
  }
  EXPECT_EQ(LocalPublisher(test.world).GetIdentity().userId, player);
}

TEST(LocalTimeServer, TellsTheTimeOrFails) {
  LocalWorldFixture test(R"({"time": {"offset": 86400}})");
  LocalTimeServer server(test.world);
  const int64_t now = test.world.GetUtcNow().ToUnixSeconds();
  const std::string body = test.Finish(server.Fetch({}));
  ASSERT_TRUE(body.starts_with("{\"timestamp\":") && body.ends_with("}")) << body;
  EXPECT_NEAR(double(std::stoll(body.substr(13))), double(now + 86400), 2);

  for (auto settings : {R"({"time": {"fails": true}})", R"({"device": {"isOnline": false}})"}) {
    test.Change(settings);
    EXPECT_THROW(test.Finish(server.Fetch({})), engine::WebError) << settings;
  }
}

TEST(WebTimeServer, AsksTheAddressInTheSettings) {
  LocalServer server("HTTP/1.1 200 OK\r\nContent-Length: 16\r\nConnection: close\r\n\r\n{\"timestamp\":90}");
  LocalWorldFixture test(fmt::format(R"({{"time": {{"address": "{}"}}}})", server.GetAddress()));
  engine::MainQueue queue;
  engine::Container container;
  container.BindInstance(test.world).Self();
  container.BindInstance(queue).Self();
  const LocalGame game;
  container.Install<LocalServicesInstaller>(game);
  const auto body = container.Get<ITimeServer>().Fetch();
  for (int i = 0; i < 500 && !body.IsDone(); ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(10));
    queue.Drain();
    test.Step(1);
  }
  EXPECT_EQ(body.GetResult(), R"({"timestamp":90})");
}

TEST(LocalConfiguration, ActivatedValuesLast) {
  LocalWorldFixture test(
      R"({"configuration": {"values": {"text": "a", "number": 2.5, "model": {"IsEnabled": true}}}})");
  {
    LocalConfiguration configuration(test.world);
    configuration.SetDefaults({{"text", "default"}, {"other", 1}});
    test.Finish(configuration.Fetch(0));
    EXPECT_EQ(configuration.GetLastStatus(), FetchStatus::Success);
    EXPECT_EQ(configuration.GetText("text"), "default") << "not in force yet";
    EXPECT_TRUE(test.Finish(configuration.Activate()));
    EXPECT_FALSE(test.Finish(configuration.Activate()));
  }
  test.Change(R"({"configuration": {"fails": true, "values": {"text": "b"}}})");
  LocalConfiguration configuration(test.world);
  configuration.SetDefaults({{"text", "default"}, {"other", 1}});
  test.Finish(configuration.Fetch(0));
  test.Finish(configuration.Activate());
  EXPECT_EQ(configuration.GetLastStatus(), FetchStatus::Failure);
  EXPECT_EQ(configuration.GetText("text"), "a");
  EXPECT_EQ(configuration.GetText("model"), R"({"IsEnabled":true})");
  EXPECT_EQ(configuration.GetNumber("number"), 2.5);
  EXPECT_EQ(configuration.GetNumber("other"), 1);
  EXPECT_EQ(configuration.GetText("missing"), "");
  EXPECT_EQ(configuration.GetNumber("missing"), std::nullopt);
  EXPECT_EQ(configuration.GetNumber("text"), std::nullopt);
}

TEST(LocalContentServer, SendsFilesAtItsSpeed) {
  LocalWorldFixture test(R"({"contentServer": {"bytesPerSecond": 1000}})");
  const std::string content(450, 'x');
  test.data.Write("content/season/pictures", content);
  test.data.Write("secret", "x");
  LocalContentServer server(test.world, test.folder / "data/content");
  for (const char* address : {"season/missing", "../secret"})
    EXPECT_THROW(test.Finish(server.Download(address, {}, {}, {})), DownloadFailed) << address;
  EXPECT_EQ(test.Finish(server.Download("season/pictures", {.from = 400}, {}, {})).size(), 50u);

  std::vector<int64_t> progress;
  const auto keepProgress = [&](int64_t bytes) { progress.push_back(bytes); };
  EXPECT_EQ(test.Finish(server.Download("season/pictures", {}, keepProgress, {})), content);
  EXPECT_EQ(progress.size(), 5u);
  EXPECT_EQ(progress.back(), 450);

  test.Change(R"({"contentServer": {"bytesPerSecond": 1000, "error": "OutOfMemory"}})");
  progress.clear();
  try {
    test.Finish(server.Download("season/pictures", {}, keepProgress, {}));
    FAIL();
  } catch (const DownloadFailed& failure) {
    EXPECT_EQ(failure.error, DownloadError::OutOfMemory);
    EXPECT_EQ(progress.size(), 2u);
  }

  engine::TokenSource source;
  const auto stopped = server.Download("season/pictures", {}, {}, source.GetToken());
  test.Step(2);
  source.Cancel();
  EXPECT_THROW(test.Finish(stopped), engine::Cancelled);
}

TEST(LocalSavedGames, KeepsOneFolderForEachAccount) {
  LocalWorldFixture test(R"({"savedGames": {"account": "../anna"}})");
  LocalSavedGames games(test.world);
  EXPECT_EQ(test.Finish(games.Open("save_0")).status, SavedGameStatus::AuthenticationError);
  EXPECT_TRUE(test.Finish(games.SignIn()));
  EXPECT_TRUE(games.IsSignedIn().Get());

  SavedGame game = test.Finish(games.Open("save_0")).game.value();
  EXPECT_EQ(test.Finish(games.Read(game)).bytes, "") << "never written";
  game.description = R"({"DeviceID":"x"})";
  game.playedSeconds = 90;
  const std::string bytes("\0\x01\xff", 3);
  EXPECT_EQ(test.Finish(games.Commit(game, bytes)), SavedGameStatus::Success);
  const OpenedGame opened = test.Finish(games.Open("save_0"));
  EXPECT_EQ(opened.game->description, game.description);
  EXPECT_EQ(opened.game->playedSeconds, 90);
  EXPECT_EQ(test.Finish(games.Read(*opened.game)).bytes, bytes);

  test.Change(R"({"savedGames": {"account": "bert"}})");
  EXPECT_EQ(test.Finish(games.Read(game)).bytes, "");
  test.Change(R"({"savedGames": {"account": "../anna"}})");
  EXPECT_EQ(test.Finish(games.Delete(game)), SavedGameStatus::Success);
  EXPECT_EQ(test.Finish(games.Read(game)).bytes, "");
}

TEST(LocalDevice, KeepsItsId) {
  LocalWorldFixture test;
  const std::string id = LocalDevice(test.world, "Game", "1.0").GetId();
  EXPECT_EQ(id.size(), 32u);
  EXPECT_EQ(LocalDevice(test.world, "Game", "1.1").GetId(), id);
}

TEST(LocalPublisher, CountsTheTimeOfAllRuns) {
  LocalWorldFixture test;
  std::string userId;
  for (int launch = 1; launch <= 3; ++launch) {
    LocalPublisher publisher(test.world);
    EXPECT_NEAR(publisher.GetIdentity().totalSeconds, (launch - 1) * 2.5, 1e-6);
    EXPECT_EQ(publisher.GetIdentity().launches, launch);
    if (launch > 1) EXPECT_EQ(publisher.GetIdentity().userId, userId);
    userId = publisher.GetIdentity().userId;
    test.Step(25);
  }
}

TEST(LocalNotifications, KeepsThePlan) {
  LocalWorldFixture test;
  const engine::DateTime now = test.world.GetUtcNow().ToLocal();
  {
    LocalNotifications notifications(test.world);
    notifications.Send({.id = 1, .title = "first", .time = now.AddHours(1)}, "channel");
    notifications.Send({.id = 1, .title = "second", .time = now.AddHours(1)}, "channel");
    notifications.Send({.id = 2, .title = "shown", .time = now.AddHours(-1)}, "channel");
  }
  const auto readPlan = [&] { return test.data.Read("services/notifications.json").value(); };
  EXPECT_EQ(readPlan().find("first"), std::string::npos);
  LocalNotifications notifications(test.world);
  notifications.CancelShown(1);
  notifications.CancelPlanned(2);
  EXPECT_NE(readPlan().find("second"), std::string::npos);
  EXPECT_NE(readPlan().find("shown"), std::string::npos);
  notifications.CancelPlanned(1);
  EXPECT_EQ(readPlan().find("second"), std::string::npos);
}
