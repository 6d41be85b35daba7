#pragma once
#include <fstream>

#include "engine/assets/assets.hpp"
#include "engine/async/background.hpp"
#include "engine/container/container.hpp"
#include "engine/files/content.hpp"
#include "engine/net/crypto.hpp"
#include "engine/scene/world.hpp"
#include "game/assets/bundles/asset_downloader.hpp"
#include "game/assets/bundles/bundle_cache.hpp"
#include "game/assets/content/content_downloader.hpp"
#include "services/content_server/local_content_server.hpp"
#include "tests/services/local_world.hpp"

namespace game::assets {

/// A device, a content server, and a build that knows two bundles on it: "asia" with a level and its text, and "moon".
struct DownloadStage : LocalWorldFixture {
  static constexpr std::int64_t kTextSize = 5'000'000;

  DownloadStage() {
    Change(R"({"contentServer": {"delay": 0, "bytesPerSecond": 10000000}})");
    std::filesystem::create_directories(folder / "build/templates");
    Write("build/labels.json", R"({"Season_2": ["Level", "story.txt"]})");
    const std::string text(std::size_t(kTextSize), 'x'), level = "<object name='Level'/>";
    Write("server/asia/story.txt", text);
    Write("server/asia/levels/Level.xml", level);
    Write("build/bundles.json",
          fmt::format(R"([{{"name": "asia", "files": [{}, {}]}}, {{"name": "moon", "files": [{}]}}])",
                      Describe("levels/Level.xml", level), Describe("story.txt", text), Describe("moon.txt", "m")));
    SetContentFolder(folder / "build");
    Start();
  }
  ~DownloadStage() { SetContentFolder(before); }

  /// The program starts anew.
  void Start() {
    downloader.reset(), assetDownloader.reset(), assets.reset(), cache.reset(), scenes.reset();
    scenes = std::make_unique<World>(project, World::Hooks{});
    cache = std::make_unique<BundleCache>(*scenes, data, server, settings);
    catalogue = Catalogue::Read(GetContentFolder());
    assets = std::make_unique<Assets>(*scenes, catalogue);
    assetDownloader = std::make_unique<AssetDownloader>(catalogue, *cache, *assets);
    downloader = std::make_unique<ContentDownloader>(*assetDownloader);
  }

  void Write(const std::string& file, std::string_view text) const {
    std::filesystem::create_directories((folder / file).parent_path());
    std::ofstream(folder / file, std::ios::binary) << text;
  }
  static std::string Describe(const std::string& path, std::string_view text) {
    return fmt::format(R"({{"path": "{}", "size": {}, "hash": "{}"}})", path, text.size(), ToHex(Sha256(text)));
  }
  /// Frames that pass no faster than other threads write, however busy the machine is.
  template <class F>
  void RunUntil(F isOver) {
    for (int i = 0; i < 1000 && !isOver(); ++i) {
      WaitForBackground();
      StepFrame(0.05);
    }
    EXPECT_TRUE(isOver());
  }

  const std::filesystem::path before = std::filesystem::absolute(GetContentFolder());
  Container project;
  LocalContentServer server{world, folder / "server"};
  DownloadSettings settings;
  std::unique_ptr<World> scenes;
  Catalogue catalogue;
  std::unique_ptr<BundleCache> cache;
  std::unique_ptr<Assets> assets;
  std::unique_ptr<AssetDownloader> assetDownloader;
  std::unique_ptr<IContentDownloader> downloader;
};

}  // namespace game::assets
