#include <gtest/gtest.h>

#include "game/level/windows/completed_episode_model.hpp"
#include "game/level/windows/next_button.hpp"
#include "game/lobby/seasons/completed_seasons.hpp"
#include "tests/game/level/level_stage.hpp"

namespace game::level {
namespace {

TEST(CompletedEpisodeModel, TellsHowNearTheNextSeasonIsOrTheEndOfTheLast) {
  struct Case {
    std::string season;
    int episode;
    bool isOpen, wasOpen, isInGame;
    float before, now;
    bool hasOpened;
  };
  // "fireside" opens after the second episode of "countryside", and is the last season.
  for (auto& [season, episode, isOpen, wasOpen, isInGame, before, now, hasOpened] : std::vector<Case>{
           {"countryside", 1, false, false, true, 0, 0.5f, false},
           {"countryside", 2, true, false, true, 0.5f, 1, true},
           {"countryside", 3, true, true, true, 1, 1, false},
           {"countryside", 2, false, false, false, 1 / 3.f, 2 / 3.f, false},
           {"fireside", 2, false, false, true, 1 / 3.f, 2 / 3.f, false},
       }) {
    SCOPED_TRACE(fmt::format("{} {}", season, episode));
    LevelStage stage;
    stage.seasons.seasons[1].ContentStatus = isInGame ? data::ContentStatus::InGame : data::ContentStatus::Preview;
    if (isOpen) stage.GetProgress().AddSeasonIfNotExists(GameModeType::Classic, "fireside");
    CompletedEpisodeModel model({{GameModeType::Classic, season, episode}, wasOpen},
                                *stage.modes.CreateGameModeFor(GameModeType::Classic), stage.seasons);
    EXPECT_FLOAT_EQ(model.PreviousEpisodeProgress, before);
    EXPECT_FLOAT_EQ(model.Progress, now);
    EXPECT_EQ(model.JustUnlockedNextSeason, hasOpened);
    EXPECT_EQ(model.CanUnlockNextSeason, isInGame && season == "countryside");
  }
}

/// What every level costs.
struct Price final : Implements<currencies::IEnergyPriceProvider> {
  std::optional<data::RewardCurrency> TryGetClassicEnterPrice(const data::SeasonEpisode&) const override {
    return energy ? std::optional(data::RewardCurrency(currencies::CurrencyType::Energy, energy)) : std::nullopt;
  }
  std::optional<data::RewardCurrency> TryGetNextClassicEnterPrice(const data::SeasonEpisode& episode) const override {
    return TryGetClassicEnterPrice(episode);
  }
  std::optional<data::RewardCurrency> TryGetDailyEnterPrice() const override { return {}; }
  int energy = 0;
};

/// They are all complete.
struct Collections final : Implements<collections::ICollectionsStatus> {
  bool IsSeasonWithActiveNonChargedCollection(std::string_view) const override { return false; }
  bool IsAnythingMissing(std::string_view) const override { return false; }
};

TEST(NextButton, LeadsToWhatThePlayerHasNotSeen) {
  struct Case {
    std::string season;
    int episode;
    bool isNextOpen;
    int energy;
    std::string text;
    bool leadsToLobby;
  };
  for (auto& [season, episode, isNextOpen, energy, text, leadsToLobby] : std::vector<Case>{
           {"countryside", 2, true, 0, "next_episode_btn", false},
           {"countryside", 2, true, 5, "next_episode_btn_for_currency", false},
           {"countryside", 3, true, 5, "next_season_btn", true},
           {"countryside", 4, true, 0, "next_season_btn", true},
           {"countryside", 3, false, 0, "next_episode_btn", false},
           {"countryside", 3, false, 5, "next_episode_btn_for_currency", false},
           // All is played: one season after the other comes again.
           {"fireside", 3, false, 0, "next_episode_btn", true},
           {"fireside", 4, false, 0, "next_episode_btn", false},
           {"fireside", 5, false, 5, "next_episode_btn_for_currency", false},
           {"fireside", 6, false, 0, "next_episode_btn", true},
       }) {
    SCOPED_TRACE(fmt::format("{} {} for {}", season, episode, energy));
    LevelStage stage;
    Price price;
    price.energy = energy;
    Collections collections;
    stage.project.BindInstance(price).Interfaces();
    stage.project.BindInstance(collections).Interfaces();
    stage.project.Bind<lobby::ClassicSeasonCompletionProvider>().Interfaces();
    auto& progress = stage.GetProgress();
    if (isNextOpen || season == "fireside") progress.AddSeasonIfNotExists(GameModeType::Classic, "fireside");
    if (season == "fireside") progress.SetRecentEpisodeInSeason({GameModeType::Classic, "countryside", 4});
    progress.SetRecentEpisodeInSeason({GameModeType::Classic, season, episode});
    progress.IncrementRecentEpisodeInSeason(season);
    const EpisodeSettings completed(GameModeType::Classic, season, episode);
    CompletedEpisodeModel model({completed, isNextOpen}, *stage.modes.CreateGameModeFor(GameModeType::Classic),
                                stage.seasons);
    auto button = stage.project.Create<WindowNextButtonActionsProvider>(completed)->ChooseButton(model);
    EXPECT_EQ(button.text, text);
    EXPECT_EQ(button.leadsToLobby, leadsToLobby);
    EXPECT_EQ(button.price.has_value(), text.ends_with("for_currency"));
  }
}

}  // namespace
}  // namespace game::level
