#include <gtest/gtest.h>

#include "engine/files/content.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/assets/bundles/delivered_bundles.hpp"
#include "game/assets/bundles/download_exception_handler.hpp"
#include "game/assets/bundles/failed_download.hpp"
#include "game/assets/content/cancellation_token_provider.hpp"
#include "game/assets/installers.hpp"
#include "game/core/api/build_settings.hpp"
#include "services/asset_delivery/local_asset_delivery.hpp"
#include "tests/game/assets/download_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::assets {
namespace {

using Status = AssetLoadStatus::Status;

struct Download : testing::Test {
  void Look() { stage.Finish(Later(stage.downloader->UpdateLoadStatuses({season, local, lost}))); }
  /// Ends with the kinds of error that the player would hear of.
  std::vector<DownloadError> Load(const ContentEntity& content) {
    std::vector<DownloadError> errors;
    auto load = stage.downloader->LoadContentAssets({content}, [&](DownloadError error) { errors.push_back(error); });
    stage.RunUntil([&] { return load.IsDone(); });
    return errors;
  }
  const AssetLoadStatus& GetStatus(const ContentEntity& content) {
    return stage.downloader->GetLoadStatus(content.ContentID);
  }
  static Task<> Later(Task<> task) {
    co_await NextFrame();
    co_await task;
  }

  DownloadStage stage;
  ContentEntity season{.ContentID = "asian_adventure", .ContentKeys = {{{"Season_2"}}}};
  ContentEntity local{.ContentID = "countryside", .ContentKeys = {{{"labels"}}}};
  ContentEntity lost{.ContentID = "lost", .ContentKeys = {{{"nothing"}}}};
};

TEST_F(Download, GoesOnWhereItBrokeOff) {
  Look();
  EXPECT_EQ(GetStatus(local).LoadStatus.Get(), Status::Loaded) << "what is in the build is there";
  EXPECT_EQ(GetStatus(lost).LoadStatus.Get(), Status::NotLoaded) << "what doesn't exist can't be there";
  const auto& status = GetStatus(season);
  EXPECT_EQ(status.LoadStatus.Get(), Status::NotLoaded);
  EXPECT_EQ(status.GetDownloadSizeMegabytes(), 5);

  std::vector<DownloadError> errors;
  auto load = stage.downloader->LoadContentAssets({season}, [&](DownloadError error) { errors.push_back(error); });
  stage.RunUntil([&] { return status.Progress.Get() > 0.5f; });
  EXPECT_EQ(status.LoadStatus.Get(), Status::Loading);
  EXPECT_TRUE(stage.downloader->LoadContentAssets({season}).IsDone()) << "it runs already";
  stage.Change(R"({"device": {"isOnline": false}})");
  stage.RunUntil([&] { return load.IsDone(); });
  EXPECT_EQ(errors, std::vector{DownloadError::NoInternetConnection});
  EXPECT_EQ(status.LoadStatus.Get(), Status::NotLoaded);
  EXPECT_LT(status.DownloadSize, DownloadStage::kTextSize * 2 / 3) << "only the rest is missing";

  stage.Change(R"({"contentServer": {"delay": 0, "bytesPerSecond": 10000000}})");
  stage.Start();
  Look();
  EXPECT_EQ(stage.scenes->templates.Get("Level"), nullptr) << "half a season can't be played";
  std::vector<float> progress;
  auto heard = GetStatus(season).Progress.Changed().Subscribe([&](float share) { progress.push_back(share); });
  EXPECT_TRUE(Load(season).empty());
  EXPECT_GT(progress.at(0), 0.4f);
  EXPECT_TRUE(std::ranges::is_sorted(progress));
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::Loaded);
  EXPECT_EQ(std::filesystem::file_size(FindContent("story.txt")), DownloadStage::kTextSize);
  EXPECT_NE(stage.scenes->templates.Get("Level"), nullptr);

  stage.Start();
  Look();
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::Loaded);
  EXPECT_NE(stage.scenes->templates.Get("Level"), nullptr);

  stage.Write("build/bundles.json", "[]");
  stage.Start();
  EXPECT_TRUE(std::filesystem::is_empty(stage.folder / "data/content")) << "old versions make room";
}

TEST_F(Download, FailuresAreTold) {
  CapturedLog log;
  Look();
  int failures = 0;
  std::vector<DownloadError> told;
  auto heard = stage.assetDownloader->ExceptionEvent().Subscribe([&](const std::exception_ptr& exception) {
    ++failures;
    if (const auto error = TryGetDownloadError(exception)) told.push_back(*error);
  });

  stage.Write("server/asia/levels/Level.xml", "<object name='Wrong'/>");
  EXPECT_EQ(Load(season), std::vector{DownloadError::DataProcessingError}) << "damaged on the way";
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::NotLoaded);

  // Something lies where the bundles should go.
  std::filesystem::remove_all(stage.folder / "data/content");
  stage.Write("data/content", "");
  EXPECT_EQ(Load(season), std::vector{DownloadError::UnableToWriteData});
  std::filesystem::remove(stage.folder / "data/content");

  EXPECT_EQ(Load(lost), std::vector{DownloadError::UnknownError});
  EXPECT_EQ(told, (std::vector{DownloadError::DataProcessingError, DownloadError::UnableToWriteData}));
  failures = 0;
  EXPECT_FALSE(stage.assets->FetchNow({{"moon"}, AssetKind::Text})) << "it is in a bundle that isn't here";
  EXPECT_EQ(failures, 1);

  stage.Write("server/asia/levels/Level.xml", "<object name='Level'/>");
  EXPECT_TRUE(Load(season).empty()) << "after any failure it can be tried again";
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::Loaded);
}

TEST_F(Download, LeavesRoomForOthers) {
  Look();
  stage.Write("server/asia/levels/Level.xml", "<object name='Wrong'/>");
  EXPECT_EQ(Load(season), std::vector{DownloadError::DataProcessingError});
  stage.Write("server/asia/levels/Level.xml", "<object name='Level'/>");
  const auto folder = std::filesystem::directory_iterator(stage.folder / "data/content")->path();
  std::filesystem::remove(folder / "story.txt");
  std::filesystem::create_symlink("/dev/full", folder / "story.txt.part");
  EXPECT_EQ(Load(season), std::vector{DownloadError::UnableToWriteData});
  EXPECT_FALSE(std::filesystem::is_symlink(folder / "story.txt.part")) << "the disk is full of it";

  stage.Write("build/bundles.json", R"([{"name": "asia", "files": [
      {"path": "levels/Level.xml", "size": 21, "hash": ""}, {"path": "story.txt", "size": 90000000000000000, "hash": ""}]}])");
  stage.Start();
  Look();
  EXPECT_EQ(Load(season), std::vector{DownloadError::UnableToWriteData}) << "before anything is downloaded";
}

TEST_F(Download, BringsManySmallFilesSideBySide) {
  std::vector<std::string> files;
  for (int i = 0; i < 24; ++i) {
    files.push_back(DownloadStage::Describe(fmt::format("{}.txt", i), "m"));
    stage.Write(fmt::format("server/many/{}.txt", i), "m");
  }
  stage.Write("build/bundles.json", fmt::format(R"([{{"name": "many", "files": [{}]}}])", fmt::join(files, ", ")));
  stage.Change(R"({"contentServer": {"delay": 1}})");
  stage.Start();
  const double start = Now().real;
  const Task<> download = stage.cache->Download("many");
  stage.RunUntil([&] { return download.IsDone(); });
  download.GetResult();
  EXPECT_LT(Now().real - start, 8) << "the server takes a second for each";
}

/// Over a slow network, by somebody who never stays for long.
TEST_F(Download, ComesNearerWithEachVisit) {
  const std::string picture(1'500'000, 'x');
  std::vector<std::string> files;
  for (int i = 0; i < 8; ++i) {
    files.push_back(DownloadStage::Describe(fmt::format("{}.txt", i), picture));
    stage.Write(fmt::format("server/pictures/{}.txt", i), picture);
  }
  stage.Write("build/bundles.json", fmt::format(R"([{{"name": "pictures", "files": [{}]}}])", fmt::join(files, ", ")));
  stage.Change(R"({"contentServer": {"delay": 0, "bytesPerSecond": 200000}})");
  std::int64_t received = 0;
  for (int visit = 0; visit < 3; ++visit) {
    stage.Start();
    const Task<> download = stage.cache->Download("pictures");
    const double end = Now().real + 2;
    stage.RunUntil([&] { return Now().real > end; });
    stage.Start();
    EXPECT_GT(stage.cache->GetReceivedSize("pictures"), received + 1'000'000) << "visit " << visit;
    received = stage.cache->GetReceivedSize("pictures");
  }
}

TEST_F(Download, IsAskedForAgainWhereAFileIsDamaged) {
  Look();
  auto load = stage.downloader->LoadContentAssets({season});
  stage.RunUntil([&] { return load.IsDone(); });
  std::filesystem::path text;
  for (auto& file : std::filesystem::recursive_directory_iterator(stage.data.GetPath("content")))
    if (file.path().filename() == "story.txt") text = file.path();
  std::fstream(text) << "?";  // as large as before
  stage.Start();
  stage.RunUntil([&] { return !std::filesystem::exists(text); });
  Look();
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::NotLoaded);
}

TEST_F(Download, EndsWhenItIsCancelled) {
  Look();
  TokenSource source;
  auto load = stage.downloader->LoadContentAssets({season}, {}, source.GetToken());
  StepFrame();
  source.Cancel();
  stage.RunUntil([&] { return load.IsDone(); });
  EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::NotLoaded);
  EXPECT_THROW(GetStatus({.ContentID = "unknown"}), std::out_of_range);
}

TEST_F(Download, TheStoreCanDeliverIt) {
  for (bool isSecondStart : {false, true}) {
    LocalAssetDelivery delivery(stage.world, stage.folder / "server");
    DeliveredBundles bundles(*stage.scenes, delivery);
    stage.assetDownloader = std::make_unique<AssetDownloader>(stage.catalogue, bundles, *stage.assets);
    stage.downloader = std::make_unique<ContentDownloader>(*stage.assetDownloader);
    Look();
    EXPECT_EQ(GetStatus(season).LoadStatus.Get() == Status::Loaded, isSecondStart);
    EXPECT_TRUE(Load(season).empty());
    EXPECT_EQ(GetStatus(season).LoadStatus.Get(), Status::Loaded);
    EXPECT_NE(stage.scenes->templates.Get("Level"), nullptr);
    stage.downloader.reset();
    stage.assetDownloader.reset();
  }
}

TEST_F(Download, NoServerIsAskedForWhatTheStoreDelivers) {
  stage.Write("build/PadFeatureFlag.json", R"({"IsEnabled": true})");
  core::BuildSettings build;
  Container game;
  game.BindInstance(build).Self();
  game.Install<RemoteContentDistributionServicesInstaller>();
  EXPECT_EQ(game.TryGet<IServerAccessChecker>(), nullptr);
}

TEST(FailedDownload, IsFoundBehindOtherErrors) {
  auto nest = [](std::exception_ptr inner) {
    try {
      try {
        std::rethrow_exception(inner);
      } catch (...) {
        std::throw_with_nested(std::runtime_error("outer"));
      }
    } catch (...) {
      return std::current_exception();
    }
  };
  auto download = std::make_exception_ptr(DownloadFailed(DownloadError::RequestTimeout, ""));
  auto other = std::make_exception_ptr(std::runtime_error("other"));
  EXPECT_EQ(TryGetDownloadError(nest(nest(download))), DownloadError::RequestTimeout);
  EXPECT_EQ(TryGetDownloadError(nest(other)), std::nullopt);
  EXPECT_EQ(TryGetDownloadError(nullptr), std::nullopt);
  EXPECT_EQ(GetText(DownloadError::UnknownError), "Unknown Error") << "the texts are in the order of the kinds";
}

TEST(FailedDownload, IsKnownByItsText) {
  const std::pair<std::string_view, DownloadError> cases[]{
      {"Cannot resolve destination host", DownloadError::CannotResolveHost},
      {"Request timeout", DownloadError::RequestTimeout},
      {"request timeout", DownloadError::UnknownError},
      {"Request timeout.", DownloadError::UnknownError},
  };
  for (auto& [text, error] : cases) EXPECT_EQ(GetDownloadError(text), error) << text;
}

TEST(FailedDownload, IsToldToEverybody) {
  struct Downloader final : Implements<IAssetDownloader> {
    const Signal<std::exception_ptr>& ExceptionEvent() const override { return failed; }
    std::vector<ResourceLocation> LoadResourceLocations(const std::vector<std::string>&, assets::MergeMode,
                                                        AssetKind) override {
      return {};
    }
    StatusTask IsAssetsLoaded(std::vector<ResourceLocation>, Token) override { return {}; }
    StatusTask LoadAndCacheBundles(std::vector<ResourceLocation>, Progress, OnError, Token) override { return {}; }
    Signal<std::exception_ptr> failed;
  } downloader;
  DownloadExceptionHandler handler(downloader);
  std::vector<DownloadError> told;
  const auto subscription = handler.OnError().Subscribe([&](DownloadError error) { told.push_back(error); });
  downloader.failed.Emit(std::make_exception_ptr(std::runtime_error("no such asset")));
  downloader.failed.Emit(std::make_exception_ptr(DownloadFailed(DownloadError::AccessDenied, "")));
  handler.ManualExceptionInvoke(DownloadError::NoInternetConnection);
  EXPECT_EQ(told, (std::vector{DownloadError::AccessDenied, DownloadError::NoInternetConnection}));
}

TEST(CancellationTokenProvider, EndsWhatHangsWhenTheConnectionChanges) {
  struct Network final : Implements<core::INetworkStatusProvider> {
    const Property<bool>& IsConnected() const override { return isConnected; }
    Property<bool> isConnected{true};
  } network;
  const CancellationTokenProvider provider(network);
  const Token first = provider.GetCancellationToken();
  EXPECT_FALSE(first.IsFired());
  network.isConnected.Set(false);
  EXPECT_TRUE(first.IsFired());
  network.isConnected.Set(true);
  EXPECT_FALSE(provider.GetCancellationToken().IsFired());
}

}  // namespace
}  // namespace game::assets
