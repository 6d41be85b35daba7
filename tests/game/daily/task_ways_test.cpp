#include "game/daily/tasks/task_ways.hpp"

#include <gtest/gtest.h>

#include "game/lobby/seasons/season_launch.hpp"
#include "tests/game/daily/daily_stage.hpp"
#include "tests/support/noted_windows.hpp"

namespace game::daily {
namespace {

/// A lobby with one season, which costs five of energy if it costs anything.
struct Lobby final : Extends<NotedWindows, lobby::IGameplayStartService, lobby::ISeasonPreviewState,
                             data::ISeasonConfigsProvider, currencies::IEnergyPriceProvider> {
  lobby::SeasonState GetState(const data::ISeasonConfig&) const override { return state; }
  lobby::SeasonState GetUnlockedState(const data::ISeasonConfig&) const override { return state; }
  void StartClassicEpisode(std::string, std::shared_ptr<TaskUserModel>) override { ++starts; }
  void StartPremiumEpisode(std::string id, std::shared_ptr<TaskUserModel>) override { premium = std::move(id); }

  std::optional<data::RewardCurrency> TryGetClassicEnterPrice(const data::SeasonEpisode&) const override {
    return data::RewardCurrency(currencies::CurrencyType::Energy, 5);
  }
  std::optional<data::RewardCurrency> TryGetNextClassicEnterPrice(const data::SeasonEpisode&) const override {
    return {};
  }
  std::optional<data::RewardCurrency> TryGetDailyEnterPrice() const override { return {}; }

  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(level::GameModeType) const override { return {&season}; }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view) const override { return season; }
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(level::GameModeType, std::string_view) const override { return 0; }

  bool CloseTopmostWindow(Action onClosed) override { return onClosed(), true; }

  data::SeasonConfig season;
  lobby::SeasonState state = lobby::SeasonState::Unlock;
  int starts = 0;
  std::string premium;
  Scope scope;
};

struct Ways {
  Ways() {
    container.BindInstance(lobby).Interfaces();
    container.BindInstance(world).Self();
    container.Bind<lobby::SeasonLaunch>().Interfaces();
    service = container.Create<TaskGoToNavigationService>();
  }
  void Go(TaskActionType action) { service->NavigateToTask(action, task); }

  DailyStage stage;
  Lobby lobby;
  Container container{&stage.run->container};
  World world{container, World::Hooks{}};
  TaskUserModel task;
  std::unique_ptr<TaskGoToNavigationService> service;
};

/// Nor is anything paid for one.
TEST(TaskWays, LeadIntoNoSeasonThatIsHeldBack) {
  using enum lobby::SeasonState;
  Ways ways;
  auto& lobby = ways.lobby;
  auto& wallet = ways.stage.Get<currencies::IUserDataValuableStorageAdapter>();
  const auto& energy = wallet.GetReactiveProperty(currencies::CurrencyType::Energy);
  for (auto& entry : EnumEntries<lobby::SeasonState>())
    for (int owned : {0, 7}) {
      lobby.state = lobby::SeasonState(entry.value);
      lobby.starts = 0;
      wallet.TryChangeAmount(currencies::CurrencyType::Energy, owned - energy.Get());
      ways.Go(TaskActionType::ClassicItemFound);
      const bool costs = lobby.state == UnlockForEnergy;
      EXPECT_EQ(lobby.starts, lobby.state == Unlock || (costs && owned)) << entry.name << " with " << owned;
      EXPECT_EQ(energy.Get(), costs && owned ? 2 : owned) << entry.name;

      const auto purchase = ways.container.Get<lobby::ISeasonLaunch>().CreatePurchase("");
      EXPECT_EQ(purchase.Payment.SpendCurrency.has_value(), costs) << entry.name;
      lobby.starts = 0;
      purchase.Reward.OnPaid();
      EXPECT_EQ(lobby.starts, lobby.state == Unlock || costs) << entry.name;
    }
}

TEST(TaskWays, LeadToThePremiumSeasonWithTheFewestEpisodes) {
  Ways ways;
  const auto go = [&] {
    ways.Go(TaskActionType::PremiumEpisodeCompleted);
    return std::exchange(ways.lobby.premium, "");
  };
  EXPECT_EQ(go(), "") << "there is none yet";
  auto& progress = ways.stage.run->Get<player_data::PremiumModeProgress>();
  for (auto* id : {"pier", "moor", "lake"}) progress.AddSeasonIfNotExists(level::GameModeType::Premium, id);
  progress.IncrementRecentEpisodeInSeason("pier");
  EXPECT_EQ(go(), "moor");
  ways.lobby.state = lobby::SeasonState::DownloadRequired;
  EXPECT_EQ(go(), "") << "its card offers the download";
}

TEST(TaskWays, LetALockedTabSayWhatOpensIt) {
  using lobby::LobbyScreenType;
  Ways ways;
  auto asked = LobbyScreenType::None;
  const auto asking = ways.stage.broker.Receive<lobby::MessageTaskFeatureUnlockConditional>().Subscribe(
      [&](auto& message) { asked = message.Type; });
  ways.stage.areFeaturesOpen = false;
  for (auto& [action, tab] : {std::pair(TaskActionType::JourneyQuestCompleted, LobbyScreenType::Journey),
                              std::pair(TaskActionType::CollectionCharged, LobbyScreenType::Collections)}) {
    ways.Go(action);
    EXPECT_EQ(std::exchange(asked, LobbyScreenType::None), tab);
  }
  ways.stage.areFeaturesOpen = true;
  ways.Go(TaskActionType::JourneyQuestCompleted);
  EXPECT_EQ(asked, LobbyScreenType::None) << "it opens";
}

}  // namespace
}  // namespace game::daily
