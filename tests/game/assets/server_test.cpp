#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "game/assets/server/server_access.hpp"
#include "game/core/api/build_settings.hpp"
#include "services/content_server/content_server.hpp"
#include "services/content_server/web_content_server.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/local_server.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::assets {
namespace {

struct NoServer final : Implements<IContentServer> {
  Task<std::string> Download(std::string, ByteRange, std::function<void(int64_t)>, Token) override {
    throw DownloadFailed(DownloadError::UnknownError, "the folder was asked");
  }
  void SetRequestHook(std::function<void(WebRequest&)> newHook) override { hook = std::move(newHook); }
  std::function<void(WebRequest&)> hook;
};

using Mode = Remote<data::AssetDownloadRemoteModel>;

struct Server : testing::Test {
  /// The address that the start chooses.
  std::string Choose(const std::string& settings) {
    data.Write("content_server.json", settings);
    ServerRouteProvider routes(data, queue, build);
    DownloadSettings chosen;
    ServerAccessChecker checker(routes, server, chosen, mode);
    Finish(checker.CheckServerAccess());
    WebRequest request{.address = "https://any"};
    server.hook(request);
    EXPECT_EQ(request.asksFirst, mode.model.UseHttpContinue);
    region = routes.GetRoute().GetRegion();
    return chosen.RemoteLoadPath;
  }
  template <class T>
  T Finish(const Task<T>& task) {
    for (int i = 0; i < 500 && !task.IsDone(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      queue.Drain();
      Pump();
    }
    return task.GetResult();
  }
  static std::string GetSettings(const std::string& host) {
    return fmt::format(R"({{"DevelopmentHost": "https://dev", "MultiRegionHost": "{}", "BaseBucket": "clover",
                            "Domain": "storage.example", "RegionSuffixes": {{"eu-west-2": "west", "us-east-2": "us"}},
                            "Credentials": {{"AccessKeyId": "ID", "SecretAccessKey": "SECRET"}}}})",
                       host);
  }

  TemporaryFolder folder;
  DataFolder data{folder.GetPath()};
  MainQueue queue;
  core::BuildSettings build;
  NoServer server;
  Mode mode;
  std::string region;
  CapturedLog log;
};

constexpr const char* kRefusal =
    "HTTP/1.1 400 Bad Request\r\nContent-Length: 65\r\nConnection: close\r\n\r\n"
    "<Error><Region>eu-west-2</Region><Region>moon</Region></Error>   ";

TEST_F(Server, TheNearestRegionIsLearntFromARefusal) {
  LocalServer nearest(kRefusal);
  const std::string host = nearest.GetAddress().substr(0, nearest.GetAddress().find("/time"));
  EXPECT_EQ(Choose(GetSettings(host)), "https://clover-west.s3.eu-west-2.storage.example");
  EXPECT_EQ(region, "eu-west-2");
  EXPECT_TRUE(nearest.request.starts_with("GET /access.json"));
  EXPECT_NE(nearest.request.find("Authorization: AWS4-HMAC-SHA256 Credential=ID/"), std::string::npos);
  EXPECT_NE(nearest.request.find("/us-east-2/s3/aws4_request"), std::string::npos);
  EXPECT_EQ(log.GetText().find("SECRET"), std::string::npos);
}

TEST_F(Server, TheStartGoesOnWithoutAnAnswer) {
  EXPECT_EQ(Choose(GetSettings("http://127.0.0.1:1")), "https://clover-us.s3.us-east-2.storage.example");
  mode.model.UseHttpContinue = false;
  build.WithDebugFeat = true;
  EXPECT_EQ(Choose(GetSettings("http://127.0.0.1:1")), "https://dev");
  EXPECT_EQ(Choose("{}"), "") << "a folder stands in for the server";
  EXPECT_EQ(Choose("not json"), "");
}

TEST(ContentServerSettings, ABucketMayHaveNothingButTheCommonName) {
  const ContentServerSettings settings{.BaseBucket = "clover", .RegionSuffixes = {{"us-east-2", ""}}, .Domain = "any"};
  EXPECT_EQ(settings.GetHost("us-east-2"), "https://clover.s3.us-east-2.any");
  EXPECT_EQ(settings.GetHost("moon"), "https://clover.s3.eu-central-1.any");
}

TEST_F(Server, SendsPartsOfFilesFromTheWeb) {
  LocalServer whole("HTTP/1.1 200 OK\r\nContent-Length: 6\r\nConnection: close\r\n\r\nabcdef");
  WebContentServer web(Inner<IContentServer>(server), queue);
  web.SetRequestHook([](WebRequest& request) { request.headers.emplace_back("Signature", "s"); });
  EXPECT_EQ(Finish(web.Download(whole.GetAddress(), {.from = 2, .count = 3}, {}, {})), "cde");
  EXPECT_NE(whole.request.find("Range: bytes=2-4\r\n"), std::string::npos);
  EXPECT_NE(whole.request.find("Signature: s\r\n"), std::string::npos);
  for (auto& [address, error] :
       std::map<std::string, DownloadError>{{"http://127.0.0.1:1/x", DownloadError::CannotConnectToHost},
                                            {"season/file", DownloadError::UnknownError}}) {
    try {
      Finish(web.Download(address, {}, {}, {}));
      ADD_FAILURE() << address;
    } catch (const DownloadFailed& failure) {
      EXPECT_EQ(failure.error, error) << address;
    }
  }
}

}  // namespace
}  // namespace game::assets
