#include <gtest/gtest.h>

#include "engine/async/timers.hpp"
#include "engine/loop/application.hpp"
#include "game/core/timers/timer_service.hpp"
#include "game/journey/spells/ability_service.hpp"
#include "game/journey/spells/free_staff.hpp"
#include "game/ui/api/window.hpp"
#include "tests/game/journey/map_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace game::journey {
namespace {

/// Free unless somebody keeps others away.
struct Moment final : Implements<ui::IQuietMoment> {
  bool IsFree() const override { return _guard.expired(); }
  bool IsQuiet() const override { return IsFree(); }
  Task<std::shared_ptr<void>> Wait() override { co_return nullptr; }
  Task<std::shared_ptr<void>> WaitToSell(ui::Sale) override { return Wait(); }
  std::shared_ptr<void> KeepAway() override {
    const std::shared_ptr<void> guard = std::make_shared<char>();
    _guard = guard;
    return guard;
  }

 private:
  std::weak_ptr<void> _guard;

 public:
  Scope scope;
};

/// A map without a figure, on which boots lie as junk and pots for a quest.
struct SpellStageTest : MapStage {
  SpellStageTest() {
    items.Add({.ItemID = "pot", .Type = "quest", .Pic = "ui/coin-icon", .LocalizationKey = "pot"});
    auto& layout = layouts.layouts["region_0"];
    for (int i = 0; i < 4; ++i) {
      auto& place = layout.Items.emplace_back();
      place.Id = "pot";
      place.TransformData.LocalPosition = {float(4 * i - 6), 8};
    }
    using enum AbilityType;
    for (auto ability : {Staff, Fairy, Butterfly, Crystal, Windhorn, Magnet}) {
      const bool isTimed = ability == Fairy || ability == Butterfly;
      configs.Add({.ID = ability, .ItemsCount = {isTimed ? 1 : 3}, .BuffDuration = isTimed ? 10 : 0});
      charges.data.TryChangeAmount(ability, 1);
    }
    auto& container = stage.project;
    container.BindInstance(configs).Interfaces();
    container.BindInstance(charges).Interfaces();
    container.BindInstance(windows).Interfaces();
    container.BindInstance(moment).Interfaces();
    container.BindInstance(settings).Self();
  }

  /// So many boots and pots lie in the first region. There is no junk before the second one.
  void Lay(int boots, int pots, int regionCount = 2) {
    for (auto& [number, row] : regions.rows) row.GarbageItemsCount = number == "0" ? boots : 0;
    auto& saved = progress.data.MapUserModel.RegionUserModels;
    for (int i = 0; i < regionCount; ++i) saved.push_back({.RegionID = fmt::format("region_{}", i)});
    auto& region = saved.front();
    for (int i = 0; i < pots; ++i)
      region.QuestItemChains.emplace_back()._points = {{.IsSpawned = true, .ItemId = "pot", .ItemIndexInGroup = i}};
    Open(0, R"(<object name="spells"><SpellStage/>
               <AbilityService things="../things" map="../map" stage="."/></object>)");
    LookAt(0);
    spells = scene->Find<AbilityService>();
    spells->scope.Add(scene->Find<LostThings>()->AnyItemFound().Subscribe(
        [this](const ItemDataFacade& thing) { found += thing.ItemID == "pot" ? 'p' : 'b'; }));
  }
  void Cast(AbilityType ability) {
    spells->scope.Start([=, this] { return spells->UseAbilityAsync(ability); });
  }
  int CountMarked() const {
    const auto things = scene->FindAll<LostThing>();
    return int(std::ranges::count_if(things, &LostThing::IsMarked));
  }

  Table<JourneyAbilityConfigData> configs;
  Saved<AbilityService::Charges> charges;
  NotedWindows windows;
  Moment moment;
  core::BuildSettings settings;
  AbilityService* spells = nullptr;
  /// A letter for each, in their order.
  std::string found;
};

TEST(Spells, WorkOnWhatLiesThere) {
  using enum AbilityType;
  struct Case {
    AbilityType ability;
    int boots, pots;
    std::string found;
    int marked, charges;
  };
  for (auto& [ability, boots, pots, found, marked, left] : std::vector<Case>{
           {Staff, 2, 2, "", 3, 0},
           {Staff, 1, 0, "", 1, 0},
           {Staff, 0, 0, "", 0, 1},  // nothing to do costs nothing
           {Fairy, 2, 2, "ppbb", 0, 0},
           {Fairy, 0, 0, "", 0, 1},
           {Butterfly, 2, 2, "", 0, 0},
           {Crystal, 2, 2, "ppb", 0, 0},
           {Crystal, 2, 4, "ppp", 0, 0},
           {Windhorn, 1, 1, "pb", 0, 0},
           {Magnet, 4, 0, "bbb", 0, 0},
           {Magnet, 0, 0, "", 0, 1},
           {None, 2, 2, "", 0, 0},
       }) {
    SpellStageTest test;
    test.Lay(boots, pots);
    test.Cast(ability);
    test.Pass(12);
    auto sorted = test.found;
    std::ranges::sort(sorted, std::greater());
    const std::string name = fmt::format("{} with {} boots and {} pots", EnumName(ability), boots, pots);
    EXPECT_EQ(sorted, found) << name;
    EXPECT_EQ(test.CountMarked(), marked) << name;
    EXPECT_EQ(test.charges.data.GetAmount(ability), left) << name;
    EXPECT_EQ(test.progress.data.AbilitiesModel.CurrentAbility.Get(), left ? None : ability) << name;
    EXPECT_FALSE(test.spells->IsAbilityActive().Get()) << name;
    EXPECT_EQ(test.scene->FindAll<LostThing>().size(), std::size_t(boots + pots) - found.size()) << name;
    for (auto* thing : test.scene->FindAll<LostThing>()) EXPECT_NE(thing->GetTapBox(), Rect()) << name;
  }
}

TEST(Spells, PassOverWhatIsMarked) {
  SpellStageTest test;
  test.charges.data.TryChangeAmount(AbilityType::Staff, 2);
  test.Lay(2, 2);
  test.Cast(AbilityType::Staff);
  test.Pass(5);
  test.Cast(AbilityType::Staff);
  test.Pass(5);
  EXPECT_EQ(test.CountMarked(), 4);
  EXPECT_FALSE(test.spells->CanUseAbility(AbilityType::Staff));
  test.scene->FindAll<LostThing>().front()->OnTap();
  EXPECT_EQ(test.CountMarked(), 3) << "one that is found takes its circle along";
}

TEST(Spells, LeadToWhatIsFarAway) {
  SpellStageTest test;
  test.Lay(0, 2, 5);
  test.LookAt(4);
  ASSERT_TRUE(test.scene->FindAll<LostThing>().empty());
  EXPECT_TRUE(test.spells->CanUseAbility(AbilityType::Staff));
  test.Cast(AbilityType::Staff);
  test.Pass(8);
  EXPECT_EQ(test.CountMarked(), 2);
  test.LookAt(4);
  EXPECT_EQ(test.charges.data.GetAmount(AbilityType::Staff), 0);
}

TEST(Spells, StandStillWhileAWindowIsOpen) {
  SpellStageTest test;
  test.Lay(4, 0);
  test.Cast(AbilityType::Magnet);
  test.Pass(0.5);
  EXPECT_FALSE(test.spells->CanUseAbility(AbilityType::Staff)) << "one works at a time";
  struct final : ui::Window {
  } window;
  test.windows.topmost = &window;
  test.Pass(10);
  EXPECT_EQ(test.found, "");
  EXPECT_EQ(test.charges.data.GetAmount(AbilityType::Magnet), 1) << "it hasn't worked yet";
  test.windows.topmost = nullptr;
  test.Pass(5);
  EXPECT_EQ(test.found, "bbb");
}

TEST(Spells, KeepLessonsAwayUntilTheyEnd) {
  SpellStageTest test;
  test.Lay(2, 0);
  test.Cast(AbilityType::Butterfly);
  test.Pass(8);
  EXPECT_FALSE(test.moment.IsFree()) << "it still shows the way, and nobody can change clothes";
  test.Pass(6);
  EXPECT_FALSE(test.spells->IsAbilityActive().Get());
  EXPECT_TRUE(test.moment.IsFree());
}

TEST(Spells, LeaveTheCameraToWhatThePlayerIsShown) {
  SpellStageTest test;
  test.Lay(4, 0);
  test.Cast(AbilityType::Fairy);
  test.Pass(0.5);
  const TouchLock::Guard show(test.stage.lock, "gates that open");
  test.LookAt(1);
  const Vec2 place = test.map->GetCamera().GetTransform().GetPosition();
  test.Pass(9);
  EXPECT_EQ(test.found, "bbbb") << "it works on";
  EXPECT_EQ(Vec2(test.map->GetCamera().GetTransform().GetPosition()), place);
}

TEST(Spells, LetGoOfWhatTheyHoldWhenTheyEndEarly) {
  SpellStageTest test;
  test.Lay(4, 0);
  const auto getPlaces = [&] {
    std::vector<Vec2> places;
    for (auto* thing : test.scene->FindAll<LostThing>()) places.push_back(thing->GetTapBox().Center());
    return places;
  };
  const auto before = getPlaces();
  {
    const auto task = test.spells->UseAbilityAsync(AbilityType::Magnet);
    test.Pass(1);
    EXPECT_NE(getPlaces(), before);
  }
  test.Pass(0.1);
  EXPECT_EQ(getPlaces(), before);
  EXPECT_EQ(test.charges.data.GetAmount(AbilityType::Magnet), 1);
  EXPECT_TRUE(test.spells->CanUseAbility(AbilityType::Magnet));
}

TEST(Spells, CostDevelopersNothing) {
  SpellStageTest test;
  test.settings.WithFreeBoosters = true;
  test.charges.data.TryChangeAmount(AbilityType::Windhorn, -1);
  test.Lay(4, 0);
  test.Cast(AbilityType::Windhorn);
  test.Pass(5);
  EXPECT_EQ(test.found, "bbb");
  EXPECT_EQ(test.charges.data.GetAmount(AbilityType::Windhorn), 0);
}

TEST(Spells, WithoutNumbersDoNothing) {
  SpellStageTest test;
  test.configs.rows.clear();
  test.Lay(4, 0);
  CapturedLog log;
  test.Cast(AbilityType::Windhorn);
  test.Cast(AbilityType::Windhorn);
  test.Pass(5);
  EXPECT_EQ(test.found, "");
  EXPECT_EQ(log.entries.size(), 1u);
}

/// Each `Visit` is one to the map.
struct FreeStaffTest : testing::Test {
  struct Visit {
    explicit Visit(FreeStaffTest& test)
        : timers(test.clock, test.clock, application),
          freeStaff(test.progress, test.abilities, test.boosters, test.saves, test.variables, test.clock, timers,
                    test.counter) {
      freeStaff.Initialize();
    }
    Application application;
    core::TimerService timers;
    FreeStaff freeStaff;
  };

  struct Counter final : Implements<currencies::IValuableDisplayController> {
    std::shared_ptr<void> ForceGrantAccess() override { return {}; }
    std::shared_ptr<void> ForceRemoveAccess() override { return removal; }
    std::shared_ptr<void> removal = std::make_shared<char>();
  };

  FreeStaffTest() { variables.Add({.FreeAbilityChargeTime = 3600}); }
  void PassMinutes(double minutes) {
    clock.now = clock.now.AddMinutes(minutes);
    for (int i = 0; i < 3; ++i) EmitEveryFrame();
  }
  int Count() { return abilities.data.GetAmount(AbilityType::Staff); }
  int GetSecondsLeft() const { return progress.data.AbilitiesModel.AbilityChargesModel.ChargeProgress.Get(); }

  Saved<JourneyModeProgress> progress;
  Saved<FreeStaff::Abilities> abilities;
  Saved<FreeStaff::Boosters> boosters;
  Saves saves;
  Table<JourneyVariablesData> variables;
  core::ManualClock clock;
  Counter counter;
};

TEST_F(FreeStaffTest, ComesAfterATimeAlsoWhileAway) {
  {
    Visit visit(*this);
    PassMinutes(40);
    EXPECT_EQ(Count(), 0);
    EXPECT_EQ(GetSecondsLeft(), 20 * 60);
  }
  {
    Visit visit(*this);
    EXPECT_EQ(Count(), 0) << "the time has not begun anew";
    PassMinutes(5);
    EXPECT_EQ(GetSecondsLeft(), 15 * 60);
  }
  PassMinutes(600);
  Visit visit(*this);
  PassMinutes(0);
  EXPECT_EQ(Count(), 1);
  EXPECT_EQ(GetSecondsLeft(), 0);
  PassMinutes(600);
  EXPECT_EQ(Count(), 1) << "only who has none gets one";
  abilities.data.TryChangeAmount(AbilityType::Staff, -1);
  PassMinutes(59);
  EXPECT_EQ(Count(), 0) << "a full time for the next one";
  PassMinutes(1);
  EXPECT_EQ(Count(), 1);
}

TEST_F(FreeStaffTest, IsNotOwedToWhoGotOneElsewhere) {
  Visit visit(*this);
  PassMinutes(50);
  abilities.data.TryChangeAmount(AbilityType::Staff, 1);
  abilities.data.TryChangeAmount(AbilityType::Staff, -1);
  PassMinutes(20);
  EXPECT_EQ(Count(), 0);
  EXPECT_EQ(GetSecondsLeft(), 40 * 60);
}

TEST_F(FreeStaffTest, IsNotLostToAClockThatWasWrong) {
  progress.data.AbilitiesModel.AbilityChargesModel.FreeAbilityChargeTimer.Time = clock.now.AddDays(4000);
  Visit visit(*this);
  PassMinutes(61);
  EXPECT_EQ(Count(), 1);
}

TEST_F(FreeStaffTest, TurnsOldChargesIntoChargersOnce) {
  progress.data.AbilitiesModel.AbilityChargesModel.Charges.Set(4);
  bool isTold = false;
  const auto subscription =
      boosters.data.OnValuableChanged().Subscribe([&](auto, int, int) { isTold |= counter.removal.use_count() == 1; });
  for (int visits = 0; visits < 2; ++visits) Visit visit(*this);
  EXPECT_EQ(boosters.data.GetAmount(currencies::MetaBoosterType::Charger), 4);
  EXPECT_FALSE(isTold) << "as a gain";
}

}  // namespace
}  // namespace game::journey
