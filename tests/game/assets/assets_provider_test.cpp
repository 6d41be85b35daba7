#include "game/assets/provider/assets_provider.hpp"

#include "engine/scene/world.hpp"
#include "game/level/factory/warmup_cache.hpp"
#include "tests/engine/async/async_test.hpp"
#include "tests/support/captured_log.hpp"

namespace game::assets {
namespace {

using Status = AssetLoadStatus::Status;

/// One content, which is there once it was loaded.
struct TestDownloader final : Implements<IContentDownloader> {
  const AssetLoadStatus& GetLoadStatus(std::string_view) override { return status; }
  Task<> UpdateLoadStatuses(std::vector<ContentEntity>, Token) override { co_return; }
  Task<> LoadContentAssets(std::vector<ContentEntity>, OnError, Token) override {
    status.LoadStatus.Set(Status::Loaded);
    status.Progress.Set(1);
    co_return;
  }
  const Signal<ContentChangeStatus>& OnContentStatusChanged() const override { return changed; }
  const Signal<ContentLoadingProcess>& LoadingProcess() const override { return process; }

  AssetLoadStatus status;
  Signal<ContentChangeStatus> changed;
  Signal<ContentLoadingProcess> process;
  Scope scope;
};

class AssetsProviderTest : public AsyncTest {
 protected:
  struct Holder final : Implements<IAssetsHolder> {};

  AssetsProviderTest() {
    for (std::string name : {"styles", "settings", "no such text"})
      catalogue.Add({name, name + ".json", AssetKind::Text, {"Texts"}, name});
  }
  void RunFrames(int count) {
    for (int i = 0; i < count; ++i) StepFrame(), Pump();
  }
  /// On a busy machine loading takes a few frames.
  void Finish(const Task<>& loading) {
    while (!loading.IsDone()) RunFrames(1);
  }

  Container project;
  World world{project, World::Hooks{}};
  Catalogue catalogue;
  Assets assets{world, catalogue};
  TestDownloader downloader;
  AssetsProvider provider{assets, Lazy<IContentDownloader>(downloader)};
  Holder holder;
};

TEST_F(AssetsProviderTest, OnlySingleAssetsAreLoadedAtOnce) {
  CapturedLog log;
  provider.LoadAsset(holder, LoadRequest::CreateMultiple({"Texts"}, AssetType::TextAsset));
  EXPECT_EQ(log.entries.size(), 1u);
  IAssetsProvider& asGiven = provider;
  EXPECT_FALSE(asGiven.HasAsset<std::string>("styles"));
  provider.LoadAsset(holder, LoadRequest::CreateSingle("styles", AssetType::TextAsset));
  EXPECT_TRUE(asGiven.HasAsset<std::string>("styles"));
}

TEST_F(AssetsProviderTest, ContentModelsFollowDownloadAndAssets) {
  CapturedLog log;
  auto model = provider.CreateContentModel("texts", {{{"styles"}}, {{"settings"}}}).GetResult();
  auto load = [&](ContentLoadType type) { return provider.LoadContentAsync(holder, model, type, {}, {}); };
  EXPECT_TRUE(load(ContentLoadType::Local).IsDone());
  EXPECT_EQ(model->General.LoadStatus.Get(), Status::NotLoaded) << "without the download there is nothing to load";

  Finish(load(ContentLoadType::General));
  EXPECT_EQ(model->General.LoadStatus.Get(), Status::Loaded);
  EXPECT_EQ(model->General.Progress.Get(), 1);

  provider.ReleaseAll(holder);
  EXPECT_EQ(model->Local.LoadStatus.Get(), Status::NotLoaded);
  EXPECT_EQ(model->General.LoadStatus.Get(), Status::NotLoaded);

  auto broken = provider.CreateContentModel("broken", {{{"no such text"}}}).GetResult();
  Finish(provider.LoadContentAsync(holder, broken, ContentLoadType::General, {}, {}));
  EXPECT_EQ(broken->Local.LoadStatus.Get(), Status::NotLoaded);
}

TEST_F(AssetsProviderTest, AnEpisodesAssetsGoWhenTheNextOneDoesWithoutThem) {
  level::WarmupCache cache(provider);
  IAssetsProvider& asGiven = provider;
  auto preload = [&](std::vector<std::string> names) {
    std::vector<LoadRequest> requests;
    for (auto& name : names) requests.push_back(LoadRequest::CreateSingle(name, AssetType::TextAsset));
    Finish(cache.Preload(requests));
  };
  auto isLoaded = [&](std::string_view name) {
    RunFrames(5);
    return asGiven.HasAsset<std::string>(name);
  };
  preload({"styles", "settings"});
  preload({"settings"});
  EXPECT_TRUE(isLoaded("styles")) << "the last episode is still to be seen";
  asGiven.GetAsset<std::string>("styles");
  asGiven.GetAsset<std::string>("styles");
  cache.TryReleaseUnused();
  EXPECT_TRUE(isLoaded("styles")) << "somebody uses it";
  cache.TryReleaseUnused();
  EXPECT_FALSE(isLoaded("styles"));
  EXPECT_TRUE(isLoaded("settings"));
  cache.TryReleaseAll();
  EXPECT_FALSE(isLoaded("settings"));
}

}  // namespace
}  // namespace game::assets
