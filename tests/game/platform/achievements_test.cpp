#include "game/platform/achievements/achievements.hpp"

#include <gtest/gtest.h>

#include "engine/async/waits.hpp"
#include "game/currencies/valuables/spendings.hpp"
#include "game/level/api/messages.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/game/level/level_stage.hpp"
#include "tests/support/noted_windows.hpp"

namespace game::platform {
namespace {

struct Account final : Implements<ISocialExtended, IAchievements> {
  const Property<bool>& IsAuthenticated() const override { return isSignedIn; }
  Task<bool> Initialize() override { co_return isSignedIn.Get(); }
  void ShowAchievementsUI() override {}
  void ResetAllAchievements() override {}
  Task<std::vector<Achievement>> Load() override { co_return {}; }
  Task<bool> Report(std::string id, double percent) override {
    reported += fmt::format("{}:{} ", id, percent);
    co_return true;
  }
  void Show() override {}
  void ResetAll() override {}
  std::string Take() { return std::exchange(reported, {}); }

  Property<bool> isSignedIn{true};
  std::string reported;
  Scope scope;
};

struct Counts final : Implements<player_data::IUserDataProvider<player_data::AchievementsUserModel>> {
  player_data::AchievementsUserModel& GetData() override { return data; }
  const Signal<>& OnDataOverride() const override { return overridden; }
  player_data::AchievementsUserModel data;
  Signal<> overridden;
};

struct Table final : Implements<data::ISheetDataProvider<AchievementsData>> {
  Table() {
    const auto add = [this](std::string id, AchievementType type, int amount) {
      AchievementsData row;
      row.AndroidAchievementID = id, row.AchievementType = type, row.Amount = amount;
      rows[id] = row;
    };
    add("finds", AchievementType::ClassicItemFound, 2);
    add("more", AchievementType::ClassicItemFound, 8);
    add("boosters", AchievementType::ClassicBoosterUsed, 5);
    add("coins", AchievementType::CoinsSpent, 50);
  }
  const OrderedMap<std::string, AchievementsData>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, AchievementsData> rows;
};

struct Setting final : Implements<data::IRemoteModelProvider<AchievementsRemoteModel>> {
  const AchievementsRemoteModel& GetModel() const override { return model; }
  AchievementsRemoteModel model;
};

TEST(Achievements, AreCountedByTheSizeOfWhatHappens) {
  using currencies::ClassicBoosterUsedMessage, currencies::CurrencySpentMessage, level::MessageItemFound;
  MessageBroker broker;
  Counts counts;
  Table table;
  Setting setting;
  setting.model.IsEnabled = true;
  Account account;
  NotedWindows windows;
  AchievementsBook book(broker, counts, table, setting, account, account, windows);
  book.Initialize();
  book.Initialization();

  broker.Publish(MessageItemFound(1, level::GameModeType::Classic));
  broker.Publish(MessageItemFound(2, level::GameModeType::Daily));
  EXPECT_EQ(account.Take(), "");
  broker.Publish(MessageItemFound(2, level::GameModeType::Premium));
  EXPECT_EQ(account.Take(), "finds:100 more:25 ");

  account.isSignedIn.Set(false);
  broker.Publish(ClassicBoosterUsedMessage(boosters::BoosterType::Search, -5));
  broker.Publish(ClassicBoosterUsedMessage(boosters::BoosterType::Pepper, -5));
  broker.Publish(CurrencySpentMessage(currencies::CurrencyType::Coin, -200));
  EXPECT_EQ(account.Take(), "");
  account.isSignedIn.Set(true);
  EXPECT_EQ(account.Take(), "finds:100 more:25 boosters:100 coins:100 ") << "what was done meanwhile counts";
}

}  // namespace
}  // namespace game::platform
