#include <gtest/gtest.h>

#include "game/assets/content/event_content.hpp"
#include "game/assets/seasons/season_loader.hpp"
#include "game/collections/content/collectibles_content.hpp"
#include "tests/game/assets/download_stage.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::assets {
namespace {

constexpr std::string_view kOnline = R"({"contentServer": {"delay": 0, "bytesPerSecond": 10000000}})",
                           kOffline = R"({"device": {"isOnline": false}})";

/// A device whose season, event and collections all lie on the server, and what the player is told of.
struct Device : DownloadStage, Implements<IDownloadErrorHandler, IClassicSeasonContentProvider> {
  Device() {
    constexpr const char* kFiles = R"(["Level", "story.txt"])";
    Write("build/labels.json", fmt::format(R"({{"Season_1": {0}, "Event_countryside": {0}, "Collectibles": {0},
                                               "Item": {0}}})",
                                           kFiles));
    Start();
  }
  void HandleError(DownloadError) override { ++told; }
  const std::vector<ContentEntity>& AllSeasonContent() const override { return content; }
  void CreateSeasonContent() override {}
  const ContentEntity* TryGetSeasonContent(std::string_view) const override { return &content.front(); }

  level::TestSeasons seasons;
  std::vector<ContentEntity> content{{.ContentID = "countryside", .ContentKeys = {{{"Season_1"}}}}};
  int told = 0;
};

/// What is tapped. With `handleErrors` somebody has tapped it, without the game downloads by itself.
struct Thing {
  std::shared_ptr<IContentStatusLoader> loader;
  std::function<Task<>(bool handleErrors)> load;
  std::function<const AssetLoadStatus&()> getStatus;
};

Thing MakeSeason(Device& device) {
  auto loader = std::make_shared<ClassicSeasonLoader>(*device.downloader, device, device);
  return {loader, [loader](bool handleErrors) { return loader->LoadSeason("countryside", handleErrors); },
          [loader]() -> auto& { return loader->GetSeasonLoadStatus("countryside"); }};
}
Thing MakeEvent(Device& device) {
  auto loader = std::make_shared<EventContentLoader>(*device.downloader, device, device.seasons);
  return {loader, [loader](bool handleErrors) { return loader->LoadEventContent("countryside", handleErrors); },
          [loader]() -> auto& { return loader->GetEventLoadStatus("countryside"); }};
}
Thing MakeCollections(Device& device) {
  auto loader = std::make_shared<collections::CollectiblesContentLoader>(*device.downloader, device);
  return {loader, [loader](bool handleErrors) { return loader->Load(handleErrors); },
          [loader]() -> auto& { return loader->GetLoadStatus(); }};
}

TEST(Downloads, AnswerEachTapOnce) {
  struct Case {
    std::string_view what;
    bool isOnItsWay;
    int taps;
    bool goesElsewhere, breaksOff, isThere;
    /// A season's and an event's card has a bar in place of its button while they are on their way; the collections'
    /// tab can be tapped at any time.
    int toldByCard, toldByTab;
  };
  const Case cases[]{
      {"a tap", false, 1, false, false, true, 0, 0},
      {"two fingers", false, 2, false, false, true, 0, 0},
      {"the player goes elsewhere", false, 1, true, false, true, 0, 0},
      {"it is on its way already", true, 1, false, false, true, 0, 0},
      {"nobody has tapped, and it breaks off", true, 0, false, true, false, 0, 0},
      {"it breaks off", false, 1, false, true, false, 1, 1},
      {"it breaks off for two fingers", false, 2, false, true, false, 1, 2},
      {"it breaks off elsewhere", false, 1, true, true, false, 1, 1},
      {"it was on its way, and breaks off", true, 1, false, true, false, 0, 1},
  };
  for (auto& [name, make] : std::map<std::string, Thing (*)(Device&)>{
           {"a season", MakeSeason}, {"an event", MakeEvent}, {"collections", MakeCollections}})
    for (auto& one : cases) {
      SCOPED_TRACE(fmt::format("{}: {}", name, one.what));
      const CapturedLog log;
      Device device;
      const Thing thing = make(device);
      auto looked = thing.loader->UpdateLoadStatuses();
      device.RunUntil([&] { return looked.IsDone(); });
      const AssetLoadStatus& status = thing.getStatus();
      ASSERT_EQ(status.LoadStatus.Get(), AssetLoadStatus::Status::NotLoaded);

      Task<> byItself;
      if (one.isOnItsWay) byItself = thing.load(false);
      std::vector<Task<>> answers;
      for (int i = 0; i < one.taps; ++i) answers.push_back(thing.load(true));
      device.RunUntil([&] { return status.Progress.Get() > 0.3f; });
      EXPECT_EQ(status.LoadStatus.Get(), AssetLoadStatus::Status::Loading) << "the player sees it";
      if (one.goesElsewhere) answers.clear();
      if (one.breaksOff) device.Change(kOffline);
      device.RunUntil([&] {
        return status.LoadStatus.Get() != AssetLoadStatus::Status::Loading &&
               std::ranges::all_of(answers, [](auto& answer) { return answer.IsDone(); });
      });
      EXPECT_EQ(status.LoadStatus.Get() == AssetLoadStatus::Status::Loaded, one.isThere);
      EXPECT_EQ(device.told, name == "collections" ? one.toldByTab : one.toldByCard);

      // Whatever has happened, the next tap leads there.
      device.Change(kOnline);
      device.told = 0;
      auto next = thing.load(true);
      EXPECT_EQ(next.IsDone(), one.isThere) << "nobody waits for what is there";
      device.RunUntil([&] { return next.IsDone(); });
      EXPECT_EQ(status.LoadStatus.Get(), AssetLoadStatus::Status::Loaded);
      EXPECT_EQ(device.told, 0);
    }
}

}  // namespace
}  // namespace game::assets
