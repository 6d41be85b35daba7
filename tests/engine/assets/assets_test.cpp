#include "engine/assets/assets.hpp"

#include <fstream>

#include "engine/container/container.hpp"
#include "engine/files/content.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "tests/engine/async/async_test.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

struct IPriceList {
  virtual ~IPriceList() = default;
  virtual int GetSum() const = 0;
};

/// A data object.
class Prices final : public Extends<Component, IPriceList> {
 public:
  int GetSum() const override { return lens; }
  int lens = 0;
  BOOST_DESCRIBE_CLASS(Prices, (), (lens), (), ())
};
COMPONENT(Prices);

class AssetsTest : public AsyncTest {
 protected:
  AssetsTest() {
    SetContentFolder(folder.GetPath());
    Write("labels.json", R"({"shop": ["prices", "Window", "rules"], "start": ["rules", "coins"], "lost": ["broken"]})");
    Write("templates/prices.xml", "<object><Prices lens='30'/></object>");
    Write("templates/Window.xml", "<object name='Window'/>");
    Write("templates/broken.xml", "<object><NoSuchComponent/></object>");
    Write("rules.txt", "Find everything.");
    for (const char* file : {"ui.atlas", "ui_0.tex", "ui_1.tex"})
      std::filesystem::create_symlink(before / file, folder / (file == std::string("ui.atlas") ? "coins.atlas" : file));
    world.templates.AddFolder(folder / "templates");
    catalogue = Catalogue::Read(folder.GetPath());
  }
  ~AssetsTest() override { SetContentFolder(before); }

  void Write(const std::filesystem::path& file, std::string_view text) const {
    std::filesystem::create_directories((folder / file.c_str()).parent_path());
    std::ofstream(folder / file.c_str()) << text;
  }
  static void Frame() {
    Texture::FinishLoading();
    StepFrame();
    Pump();
  }

  std::filesystem::path before = std::filesystem::absolute(GetContentFolder());
  TemporaryFolder folder;
  Container project;
  World world{project, World::Hooks{}};
  Catalogue catalogue;
  Assets assets{world, catalogue};
  int shop = 0, level = 0;  // holders
};

TEST_F(AssetsTest, KeysAreMerged) {
  struct Case {
    std::vector<std::string> keys;
    AssetKind kind;
    Merge merge;
    std::string found;
  };
  for (auto& [keys, kind, merge, found] : std::vector<Case>{
           {{"rules"}, AssetKind::Text, Merge::First, "rules"},
           {{"rules"}, AssetKind::Sound, Merge::First, ""},
           {{"nothing", "shop", "start"}, AssetKind::Any, Merge::First, "rules Window prices"},
           {{"shop", "start"}, AssetKind::Any, Merge::Union, "coins rules Window prices"},
           {{"shop", "start"}, AssetKind::Any, Merge::Intersection, "rules"},
           {{"shop"}, AssetKind::Data, Merge::Intersection, "Window prices"},
           {{"coin-icon"}, AssetKind::Sprite, Merge::First, "coin-icon"},
       }) {
    std::string names;
    for (auto* entry : catalogue.Find(keys, kind, merge)) names += (names.empty() ? "" : " ") + entry->name;
    EXPECT_EQ(names, found);
  }
}

TEST_F(AssetsTest, ClaimsOutliveTheReleaseByOthers) {
  AssetRequest request{{"coins"}, AssetKind::Sheet};
  auto first = assets.Preload(&shop, {request});
  EXPECT_FALSE(first.IsDone());
  while (!first.IsDone()) Frame();
  EXPECT_TRUE(assets.Preload(&level, {request}).IsDone()) << "what is there comes at once";
  assets.Release(&shop, request);
  for (int i = 0; i < 3; ++i) Frame();
  Sprite coin = *assets.Get<Sprite>("coinscoin-icon");

  assets.ReleaseAll(&level);
  EXPECT_TRUE(assets.Has<Sprite>("coinscoin-icon")) << "not before the next frame";
  for (int i = 0; i < 3; ++i) Frame();
  EXPECT_FALSE(assets.Has<Sprite>("coinscoin-icon"));
  EXPECT_TRUE(coin.GetTexture()->IsReady()) << "what is shown stays";
}

TEST_F(AssetsTest, HoldersMayLoadAndReleaseAtTheSameTime) {
  AssetRequest request{{"coins"}, AssetKind::Sheet};
  auto first = assets.Preload(&shop, {request}), second = assets.Preload(&level, {request});
  while (!first.IsDone() || !second.IsDone()) Frame();
  assets.ReleaseAll(&level);
  for (int i = 0; i < 3; ++i) Frame();
  EXPECT_TRUE(assets.IsHeld(request));
  EXPECT_TRUE(assets.Has<Sprite>("coinscoin-icon"));
}

TEST_F(AssetsTest, AssetsOfOneNameDontDisturbEachOther) {
  Write("events/rules.txt", "Be quick.");
  catalogue = Catalogue::Read(folder.GetPath());
  assets.Load(&shop, {{"rules.txt"}});
  assets.Load(&level, {{"events/rules.txt"}});
  EXPECT_EQ(*assets.Get<std::string>("rules"), "Find everything.") << "the first one counts";
  AssetHandle second = assets.FetchNow({{"events/rules.txt"}});
  EXPECT_EQ(*assets.Get<std::string>(second), "Be quick.");
  assets.ReleaseAll(&shop);
  for (int i = 0; i < 3; ++i) Frame();
  EXPECT_EQ(*assets.Get<std::string>("rules"), "Be quick.");
}

TEST_F(AssetsTest, DamagedFilesHideOnlyWhatTheyName) {
  CapturedLog log;
  for (const char* file : {"labels.json", "winners.atlas"}) Write(file, R"({"shop": [)");
  catalogue = Catalogue::Read(folder.GetPath());
  EXPECT_EQ(log.entries.size(), 2u) << log.GetText();
  for (const char* other : {"coin-icon", "Window", "rules"}) {
    const std::string key = other;
    EXPECT_FALSE(catalogue.Find({&key, 1}, AssetKind::Any, Merge::First).empty()) << other;
  }
}

TEST_F(AssetsTest, GetNeverLoads) {
  CapturedLog log;
  EXPECT_EQ(assets.Get<Object>("Window"), nullptr);
  EXPECT_EQ(log.entries.size(), 1u);
  assets.Load(&shop, {{"shop"}, AssetKind::Any, Merge::Union});
  EXPECT_EQ(assets.Get<Object>("Window")->GetName(), "Window");
  EXPECT_EQ(*assets.Get<std::string>("rules"), "Find everything.");
  EXPECT_EQ(assets.Get<SoundClip>("rules"), nullptr);
  assets.Get<Prices>("prices")->lens = 40;
  EXPECT_EQ(assets.Get<Prices>("prices")->lens, 40) << "data objects are shared";
  EXPECT_EQ(assets.Get<IPriceList>("prices")->GetSum(), 40);
  EXPECT_TRUE(assets.Has<Component>("prices"));
  EXPECT_FALSE(assets.Has<IPriceList>("Window"));
}

TEST_F(AssetsTest, UsesHoldBackATryToRelease) {
  AssetRequest request{{"shop"}, AssetKind::Template, Merge::Union};
  assets.Load(&shop, request);
  assets.Get<Object>("Window");
  assets.Get<Object>("Window");
  EXPECT_FALSE(assets.TryRelease(&shop, request));
  EXPECT_TRUE(assets.TryRelease(&shop, request));
}

TEST_F(AssetsTest, ReleasingCancelsAPreload) {
  auto flow = [&]() -> Task<> {
    try {
      co_await assets.Preload(&shop, {{{"coins"}, AssetKind::Sheet}});
      Say("loaded");
    } catch (const Cancelled&) {
      Say("cancelled");
    }
  };
  auto task = flow();
  assets.ReleaseAll(&shop);
  for (int i = 0; i < 3; ++i) Frame();
  EXPECT_EQ(Happened(), "cancelled");
  EXPECT_FALSE(assets.Has<Sprite>("coinscoin-icon"));
}

TEST_F(AssetsTest, FailuresAreResultsAndSignals) {
  CapturedLog log;
  auto errors = assets.failed.Subscribe([](const AssetError&) { Say("error "); });
  EXPECT_FALSE(assets.FetchNow({{"broken"}}));
  EXPECT_EQ(Happened(), "error ");
  EXPECT_FALSE(assets.FetchNow({{"unknown"}}));
  auto preload = assets.Preload(&shop, {{{"lost"}}, {{"rules"}}});
  while (!preload.IsDone()) Frame();
  EXPECT_EQ(Happened(), "error ");
  EXPECT_TRUE(assets.Has<std::string>("rules")) << "the others are loaded";
}

TEST_F(AssetsTest, FetchingWithoutAHolder) {
  auto fetching = assets.Fetch({{"rules"}});
  while (!fetching.IsDone()) Frame();
  AssetHandle handle = fetching.GetResult(), other = assets.FetchNow({{"rules"}});
  EXPECT_NE(assets.Get<std::string>(handle), nullptr);
  EXPECT_EQ(assets.Get<Object>(handle), nullptr) << "it is of another kind";
  assets.Release("rules");
  EXPECT_EQ(assets.Get<std::string>(other), nullptr);
  assets.Release(handle);
  assets.Release(AssetHandle());
  for (int i = 0; i < 3; ++i) Frame();
  EXPECT_FALSE(assets.Has<std::string>("rules"));
}

}  // namespace
}  // namespace engine
