#pragma once
#include "engine/container/message_broker.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/mediator/level_finish.hpp"
#include "game/level/mediator/level_mediator.hpp"
#include "game/level/modes/game_events.hpp"
#include "game/level/modes/game_modes.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/noted_windows.hpp"

namespace game::level {

/// Two seasons; the second opens after episode 2 of the first.
class TestSeasons final : public Implements<data::ISeasonConfigsProvider> {
 public:
  TestSeasons() {
    for (auto& season : seasons) season.EpisodesCount = 3;
    seasons[0].ID = "countryside";
    seasons[1].ID = "fireside";
    seasons[1].CompleteEpisodeToUnlock = 2;
  }
  std::vector<const data::ISeasonConfig*> GetSeasonConfigs(GameModeType) const override {
    return {&seasons[0], &seasons[1]};
  }
  const data::ISeasonConfig& GetSeasonConfig(std::string_view id) const override {
    return id == seasons[0].ID ? seasons[0] : seasons[1];
  }
  std::optional<std::string> TryGetNextSeasonID(GameModeType, std::string_view id) const override {
    return id == seasons[0].ID ? std::optional(seasons[1].ID) : std::nullopt;
  }
  std::optional<std::string> TryGetPreviousSeasonID(GameModeType, std::string_view) const override { return {}; }
  int GetSeasonIndex(GameModeType, std::string_view id) const override {
    return id == seasons[0].ID ? 0 : id == seasons[1].ID ? 1 : -1;
  }

  std::array<data::SeasonConfig, 2> seasons;
};

/// A level scene without a HUD, whose levels are made of names: each is an item.
struct LevelStage : UiStage {
  LevelStage();
  ~LevelStage() { mediator->GetObject().DestroyNow(); }

  void StartLevel(const std::vector<std::string>& items,
                  EpisodeSettings episode = {GameModeType::Classic, "countryside", 1});
  HiddenObject& GetItem(int index) { return *level->GetObject().FindAll<HiddenObject>(Search::All).at(index); }
  void RunFrames(int count, double seconds = 1. / 60) {
    for (int i = 0; i < count; ++i) Frame(seconds);
  }

  player_data::ClassicModeProgress& GetProgress() { return classic.GetData(); }

  MessageBroker broker;
  GameEvents events;
  TestSeasons seasons;
  Saves saves;
  NotedWindows windows;
  Saved<player_data::ClassicModeProgress> classic;
  Saved<player_data::PremiumModeProgress> premium;
  Saved<player_data::LocationsRewardModel> owned;
  GameModesFactory modes{project};
  LevelMediator* mediator = nullptr;
  Ref<Episode> level;
};

}  // namespace game::level
