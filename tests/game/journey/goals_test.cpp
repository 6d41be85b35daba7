#include <gtest/gtest.h>

#include "game/journey/hud/journey_goals.hpp"
#include "game/journey/quests/quests.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "tests/game/journey/map_stage.hpp"
#include "tests/game/journey/purse.hpp"

namespace game::journey {
namespace {

/// It has nothing to do with quests: they are taken and handed in at once.
struct IdleFigure final : Implements<IAvatarFacade> {
  characters::ICharacterView* GetView() const override { return nullptr; }
  Vec2 GetPosition() const override { return {}; }
  Vec2 GetHand() const override { return {}; }
  const Property<AvatarState>& GetState() const override { return state; }
  void StandBeside(std::string_view) override {}
  Task<bool> GoToGates(std::string) override { return {}; }
  Task<bool> UnlockGates(std::string) override { return {}; }
  Task<bool> UseAbility(AbilityType) override { return {}; }
  Property<AvatarState> state;
};

struct NoBursts final : Implements<ui::IVFXPlayer> {
  void Play(ui::VFXEffect, Vec2, Vec2) override {}
};

/// Rosa has lost three pots and Omar four. The map, the quests and the strip of goals are real.
struct GoalsStage : MapStage {
  GoalsStage() {
    items.Add({.ItemID = "pot", .Type = "quest", .Pic = "ui/coin-icon", .LocalizationKey = "pot"});
    layouts.layouts["region_0"].Items.assign(9, {.Id = "pot"});
    for (auto& [person, count] : {std::pair("rosa", 3), std::pair("omar", 4)}) {
      auto& row = rows.rows[person];
      row.ID = row.CharacterID = person, row.QuestType = QuestType::Single, row.OpenedRegionID = "region_0";
      row.QuestRepeatableType = QuestRepeatableType::OneTime;
      row.QuestCondition = {.ID = "pot", .Count = count, .ItemsPerRegion = count};
    }
    auto& container = stage.project;
    container.BindInstance(rows).Interfaces();
    container.BindInstance(purse).Interfaces();
    container.BindInstance(figure).Interfaces();
    container.BindInstance(bursts).Interfaces();
    container.BindInstance(windows).Interfaces();
    container.BindInstance(settings).Self();
    container.Bind<QuestBook>().Self();
    container.Bind<Quests>().Interfaces().Self();
    progress.data.MapUserModel.RegionUserModels.push_back({.RegionID = "region_0"});
    quests = &container.Get<Quests>();
    quests->Initialize();
    quests->Initialization();
    Open(0, R"(
      <object name="hud"><Canvas/><object name="strip" size="1400 270">
        <JourneyGoals scroll="scroll" garbage="garbage" total="total" hint="hint" bubbles="."/>
        <use template="JourneyGoal" name="garbage"/>
        <object name="scroll" size="1100 270"><Image/>
          <ScrollView content="content" horizontal="true" vertical="false"/><object name="content" size="100 270"/></object>
        <object name="hint"><NoGoalsHint/><LocalizedText/></object><object name="total"><object name="text"><Text/></object></object></object></object>
      <object name="questGoals"><QuestGoals goals="../hud/strip"/></object>
      <object name="flights"><Canvas/><object name="items" anchor="stretch">
        <FoundThings things="../../things" goals="../../hud/strip"/></object></object>)");
    LookAt(0);
  }

  /// A small letter takes somebody's quest, a large one hands it in, a number finds so many things. After a "!" nobody
  /// waits until things have arrived.
  void Play(std::string_view steps) {
    bool isHasty = false;
    for (char step : steps) {
      const std::string person = std::tolower(step) == 'r' ? "rosa" : "omar";
      if (step == '!') {
        isHasty = true;
      } else if (std::isdigit(step)) {
        Pass(0.5);  // what has been laid out appears
        auto things = scene->FindAll<LostThing>(Search::All);
        for (int i = 0; i < step - '0'; ++i) things.at(std::size_t(i))->Collect();
      } else {
        EXPECT_TRUE(std::islower(step) ? quests->StartQuest(person, "") : quests->CompleteQuest(person)) << steps;
      }
      Pass(isHasty ? 0.1 : 1.2);
    }
    Pass(1.2);
  }
  /// "rosa 1/3, omar done, junk 0, 3 left"
  std::string Read() {
    auto& goals = *scene->Find<JourneyGoals>();
    const auto getNumber = [](Object& card) { return card.FindByName("count", Search::All)->Need<Text>().GetText(); };
    std::string text;
    for (auto* person : {"rosa", "omar"})
      if (auto* card = goals.FindCard(person))
        text += fmt::format("{} {}, ", person, card->IsCompleted() ? "done" : getNumber(card->GetObject()));
    return text + fmt::format("junk {}, {} left", getNumber(*goals.GetObject().FindChild("garbage")),
                              scene->FindAll<LostThing>(Search::All).size());
  }

  Table<JourneyQuestConfigData> rows;
  Purse purse;
  IdleFigure figure;
  NoBursts bursts;
  NotedWindows windows;
  core::BuildSettings settings;
  Quests* quests = nullptr;
};

TEST(JourneyGoals, TellTheTruthOfTwoWhoWantTheSame) {
  for (auto& [steps, shown] : std::vector<std::pair<std::string, std::string>>{
           {"ro", "rosa 0/3, omar 0/4, junk 0, 4 left"},
           {"ro2", "rosa 2/3, omar 2/4, junk 0, 2 left"},
           {"ro3", "rosa done, omar 3/4, junk 0, 1 left"},
           {"ro3R", "omar 3/4, junk 0, 1 left"},
           {"ro4", "rosa done, omar done, junk 0, 0 left"},
           {"ro4O", "rosa done, junk 0, 0 left"},
           {"ro4OR", "junk 0, 0 left"},
           {"r2o", "rosa 2/3, omar 0/4, junk 0, 4 left"},
           {"r2o1R", "omar 1/4, junk 0, 3 left"},
           {"r3o", "rosa done, omar 0/4, junk 0, 4 left"},
           {"!ro3R", "omar 3/4, junk 0, 1 left"},  // handed in while the last one flies
       }) {
    GoalsStage stage;
    stage.Play(steps);
    EXPECT_EQ(stage.Read(), shown) << steps;
  }
}

TEST(JourneyGoals, KeepJunkUntilItIsHandedOver) {
  GoalsStage stage;
  auto& row = stage.rows.rows["omar"];
  row.QuestCondition = {.Count = 3, .IsGarbage = true};
  stage.quests->Initialization();
  stage.progress.data.GarbageUserModel.GarbageItemsFound.Set(5);
  stage.scene->Find<JourneyGoals>()->Refresh();
  stage.Play("o");
  stage.figure.state.Set(AvatarState::CompleteQuest);
  stage.Play("O");
  EXPECT_EQ(stage.progress.data.GarbageUserModel.GarbageItemsFound.Get(), 2);
  EXPECT_EQ(stage.Read(), "junk 5, 0 left") << "the figure still throws it";
  stage.figure.state.Set(AvatarState::Idle);
  stage.Pass(0.1);
  EXPECT_EQ(stage.Read(), "junk 2, 0 left");
}

TEST(JourneyGoals, AskWhoNeedsHelpOnlyWhereSomebodyDoes) {
  const auto read = [](std::string_view steps) {
    GoalsStage stage;
    stage.Play(steps);
    return stage.scene->FindByName("hint", Search::All)->Need<LocalizedText>().GetText();
  };
  const auto question = read("");
  EXPECT_EQ(read("r3R"), question) << "Omar does";
  EXPECT_NE(read("ro4OR"), question);
}

}  // namespace
}  // namespace game::journey
