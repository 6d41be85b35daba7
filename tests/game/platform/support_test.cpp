#include <gtest/gtest.h>

#include "engine/net/crypto.hpp"
#include "game/platform/support/feedback_config.hpp"
#include "game/platform/support/symmetric_encryptor.hpp"
#include "services/device/local_device.hpp"
#include "services/publisher/local_publisher.hpp"
#include "services/uploads/local_uploads.hpp"
#include "services/uploads/web_uploads.hpp"
#include "tests/services/local_world.hpp"
#include "tests/support/local_server.hpp"

namespace game::platform {
namespace {

void SetKey(const LocalWorldFixture& test, char key, const std::string& address = "") {
  UploadSettings settings{.Address = address, .Region = "us-east-1", .Credentials = {"ID", "secret"}};
  settings.EncryptionKey.assign(32, key);
  settings.EncryptionStart.assign(16, 's');
  test.data.Write("uploads.json", WriteJson(settings));
}

TEST(Support, OnlyWhoHasTheKeyCanReadADocument) {
  LocalWorldFixture test;
  const std::string text = R"({"Containers":[{"UniqKey":"Grüße"}]})";
  const SymmetricEncryptor without(test.data);
  EXPECT_EQ(without.Encrypt(text), text);
  EXPECT_FALSE(without.Decrypt(text));

  SetKey(test, 'a');
  const SymmetricEncryptor encryptor(test.data);
  const std::string encrypted = encryptor.Encrypt(text);
  EXPECT_EQ(encrypted.find("Containers"), std::string::npos);
  EXPECT_EQ(encryptor.Encrypt(text), encrypted);
  EXPECT_EQ(encryptor.Decrypt(encrypted), text);
  EXPECT_EQ(encryptor.Encrypt("").size(), 24u);
  EXPECT_FALSE(encryptor.Decrypt(text)) << "a plain document is told from an encrypted one";

  SetKey(test, 'b');
  EXPECT_NE(SymmetricEncryptor(test.data).Decrypt(encrypted), text);
}

std::string GetAnswer(std::string_view status) {
  return fmt::format("HTTP/1.1 {}\r\nContent-Length: 0\r\nConnection: close\r\n\r\n", status);
}

TEST(Support, UploadsAreSignedAndTheirFailuresAreSeen) {
  for (const bool works : {true, false}) {
    LocalWorldFixture test;
    LocalServer server(GetAnswer(works ? "200 OK" : "403 Forbidden"));
    SetKey(test, 'a', fmt::format("http://127.0.0.1:{}", server.port));
    LocalDevice device(test.world, "Game", "1.0");
    MainQueue queue;
    Container container;
    container.BindInstance(test.data).Self();
    container.BindInstance(test.world).Self();
    container.BindInstance(queue).Self();
    container.BindInstance(device).Interfaces();
    container.Bind<LocalUploads>().Interfaces();
    container.Decorate<IUploads, WebUploads>();
    auto& uploads = container.Get<IUploads>();

    const Task<void> upload = uploads.Upload("device/progress.zelmor", "text");
    for (int i = 0; i < 500 && !upload.IsDone(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(10));
      queue.Drain();
      StepFrame();
    }
    if (works)
      EXPECT_NO_THROW(upload.GetResult());
    else
      EXPECT_THROW(upload.GetResult(), WebError);
    EXPECT_TRUE(server.request.starts_with("PUT /device/progress.zelmor?X-Amz-Algorithm=")) << server.request;
    EXPECT_EQ(server.request.find("public"), std::string::npos);
    EXPECT_NE(uploads.GetLink("device/progress.zelmor").find("X-Amz-Expires=604800"), std::string::npos);
  }
}

TEST(Support, TheHelpDeskLearnsWhatThePlayerHasBroughtIn) {
  LocalWorldFixture test;
  {
    const LocalPublisher publisher(test.world);
    test.world.earned.Emit({"Rewarded", "lens", 0.25});
    test.world.earned.Emit({"Rewarded", "wheel", 0.25});
    test.world.earned.Emit({"Purchase", "coins_1", 2.5});
  }
  const LocalPublisher publisher(test.world);
  PlayerFacts facts{.deviceId = "d1", .history = publisher.GetHistory(), .valuables = {.Hint = 2, .Coins = 50}};
  facts.utcNow = facts.history.installed.AddDays(3.5);
  const auto config = GetFeedbackConfig(facts);
  const auto& fields = config.at("cifs").as_object();
  EXPECT_EQ(fields.at("player_ltv").at("value").as_string(), "3");
  EXPECT_EQ(fields.at("player_30d").at("value").as_string(), "3");
  EXPECT_EQ(fields.at("is_payer").at("value").as_string(), "True");
  const std::pair<std::string_view, std::string_view> metadata[]{
      {"PlayerTenure", "3"},
      {"AdRevenue", "0.5"},
      {"IapRevenue", "2.5"},
      {"LastPurchasedPackage", "coins_1"},
      {"experimentName", "not in experiment"},
      {"experimentCohort", "have no cohort"},
      {"remove_ads_purchased", "False"},
      {"LastRewardedList", "lens,wheel"},
      {"LastSeenRewarded", "wheel"},
      {"LastSeenBanner", ""},
      {"Valuables", R"({"Hint":2,"Pointer":0,"Magnet":0,"Coins":50})"},
      {"PaidUserType", "non_paid"}};
  for (auto& [name, value] : metadata) EXPECT_EQ(config.at("customMetadata").at(name).as_string(), value) << name;
}

}  // namespace
}  // namespace game::platform
