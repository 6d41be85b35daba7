#include "game/ui/loader/tips.hpp"

#include <gtest/gtest.h>

#include "engine/files/preferences.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::ui {
namespace {

struct TestTips final : Implements<data::ISheetDataProvider<PreloaderTipConfig>> {
  const OrderedMap<std::string, PreloaderTipConfig>& GetSheetData() const override { return rows; }
  void Add(std::string id, TipsGameMode mode, int position, TipType type = TipType::Classic) {
    PreloaderTipConfig row;
    row.TipID = id;
    row.TipType = type;
    row.TipsGameMode = mode;
    row.Position = position;
    rows.try_emplace(id, row);
  }
  OrderedMap<std::string, PreloaderTipConfig> rows;
};

struct TestFeatures final : Implements<tutorials::IFeatureUnlockProvider> {
  bool IsUnlocked(tutorials::FeatureType) const override { return isUnlocked; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override {}
  void TryUnlockAllFeaturesFromLobby() override {}
  bool isUnlocked = false;
};

TEST(Tips, TakeTurnsAndTellOfCollectionsOnceTheseAreOpen) {
  TemporaryFolder folder;
  Preferences preferences{DataFolder(folder.GetPath())};
  TestTips tips;
  tips.Add("a", TipsGameMode::Classic, 1);
  tips.Add("event", TipsGameMode::Event, 1);
  tips.Add("b", TipsGameMode::Classic, 2);
  tips.Add("items", TipsGameMode::Classic, 3, TipType::Collections);
  tips.Add("c", TipsGameMode::Classic, 4);
  TestFeatures features;
  auto select = [&](int count) {
    std::string shown;
    for (int i = 0; i < count; ++i) {
      SelectTipsProvider provider(tips, preferences, features);  // as after a restart
      if (auto* tip = provider.SelectTipByGameMode(TipsGameMode::Classic)) shown += tip->TipID + " ";
    }
    return shown;
  };
  EXPECT_EQ(select(4), "a b a b ") << "the others come after the first tip about collections";
  features.isUnlocked = true;
  EXPECT_EQ(select(5), "items c a b items ");

  SelectTipsProvider provider(tips, preferences, features);
  EXPECT_EQ(provider.SelectTipByGameMode(TipsGameMode::Event)->TipID, "event");
  EXPECT_EQ(provider.SelectTipByGameMode(TipsGameMode::Journey), nullptr);
}

}  // namespace
}  // namespace game::ui
