#include <gtest/gtest.h>

#include "engine/scene/component_type.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/ui/tooltips/reward_description_service.hpp"
#include "game/ui/tooltips/ui_tooltip.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/bystanders.hpp"

namespace game::ui {
namespace {

class TooltipTest : public testing::Test {
 protected:
  TooltipTest() {
    stage.world.templates.AddFolder("content/templates/tooltips");
    stage.project.BindInstance(pictures).Interfaces();
    stage.Frame();
  }
  /// At a place of the canvas.
  TooltipModel Make(Vec2 at, PivotType pivot = PivotType::BottomCenter) {
    TooltipModel model;
    model.Parent = stage.canvas;
    model.Position = at;
    model.PivotType = pivot;
    model.Content.Key.Key = "please_wait";
    return model;
  }
  Object& Find(std::string_view name) { return *stage.world.FindByName("UITooltip")->FindByName(name); }
  static Rect GetBox(const Object& object) {
    auto corners = object.transform.GetWorldCorners();
    return {corners[0], corners[2]};
  }
  void Pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += 0.1) stage.Frame(0.1);
  }

  UiStage stage;
  Bystanders bystanders;
  currencies::ValuablesAssetsProvider pictures{bystanders.Get<events::IEventTicketsProvider>()};
  UITooltip tooltip{stage.world, stage.screen, stage.input};
};

TEST_F(TooltipTest, StandsBesideItsTargetAndInsideTheScreen) {
  struct Case {
    Vec2 target;
    PivotType pivot;
    Vec2 side;  // where the bubble lies, seen from the target
  };
  float right = stage.canvas.transform.GetSize().x / 2;
  const Case cases[] = {{{0, 0}, PivotType::BottomCenter, {0, 1}},
                        {{0, 0}, PivotType::TopCenter, {0, -1}},
                        {{0, 0}, PivotType::CenterLeft, {1, 0}},
                        {{0, 0}, PivotType::CenterRight, {-1, 0}},
                        {{right - 60, 300}, PivotType::BottomCenter, {0, 1}},
                        {{60 - right, 300}, PivotType::TopCenter, {0, -1}}};
  for (auto& [target, pivot, side] : cases) {
    tooltip.Show(Make(target, pivot));
    Pass(0.5);
    Rect body = GetBox(Find("body"));
    EXPECT_GE(body.min.x, 19 - right);
    EXPECT_LE(body.max.x, right - 19);
    if (side.y > 0) EXPECT_GT(body.min.y, target.y);
    if (side.y < 0) EXPECT_LT(body.max.y, target.y);
    if (side.x > 0) EXPECT_GT(body.min.x, target.x);
    if (side.x < 0) EXPECT_LT(body.max.x, target.x);
    Vec2 tip = Find("arrow").transform.ToWorld({0, -71});
    EXPECT_NEAR(tip.x, target.x, 80);
    EXPECT_NEAR(tip.y, target.y, 2);
  }
}

TEST_F(TooltipTest, LeavesWhatItExplainsAndTheWordsAroundItFree) {
  struct Case {
    std::string_view name;
    Vec2 target;
    std::vector<Vec2> words;
    Vec2 side;  // where the bubble lies, seen from the target
  };
  const float high = stage.canvas.transform.GetSize().y / 2, right = stage.canvas.transform.GetSize().x / 2;
  for (auto& [name, at, words, side] : {
           Case{"nothing around it", {0, 0}, {}, {0, 1}},
           Case{"a title above it", {0, 0}, {{0, 240}}, {0, -1}},
           Case{"at the upper edge", {0, high - 120}, {}, {0, -1}},
           Case{"words above and below it", {200 - right, 0}, {{200 - right, 240}, {200 - right, -240}}, {1, 0}},
       }) {
    SCOPED_TRACE(name);
    auto& target = stage.Build(
        R"(<object name="target" size="200 200"><object name="amount" at="0 -90"><Text text="11"/></object></object>)");
    target.transform.SetPosition(at);
    std::vector<Object*> texts;
    for (Vec2 place : words) {
      texts.push_back(&stage.Build(R"(<object name="words" size="300 100"><Text text="Something"/></object>)"));
      texts.back()->transform.SetPosition(place);
    }
    TooltipModel model = TooltipBeside(target);
    model.Content.Key.Key = "please_wait";
    tooltip.Show(model);
    Pass(0.5);
    const Rect body = GetBox(Find("body"));
    if (side.y > 0) EXPECT_GT(body.min.y, at.y + 99);
    if (side.y < 0) EXPECT_LT(body.max.y, at.y - 99);
    if (side.x > 0) EXPECT_GT(body.min.x, at.x + 99);
    for (auto* text : texts) text->DestroyNow();
    target.DestroyNow();
  }
}

TEST_F(TooltipTest, SaysWhatIsNoKeyAsItStands) {
  auto model = Make({0, 0});
  const auto read = [&] { return Find("content").Need<Text>().GetText(); };
  for (bool isLocalized : {true, false, true}) {
    model.Content.IsLocalized = isLocalized;
    tooltip.Show(model);
    EXPECT_EQ(read() == "please_wait", !isLocalized);
  }
}

TEST_F(TooltipTest, HidesInTimeOrAtATouchElsewhereOrWithTheLayout) {
  auto first = tooltip.ShowForSeconds(Make({0, 0}), 1);
  Pass(3);
  EXPECT_FALSE(first.IsDone()) << "nobody could read it in a second";
  auto second = tooltip.ShowForSeconds(Make({0, 0}), 1);
  Pass(3);
  EXPECT_TRUE(first.IsDone());
  EXPECT_TRUE(tooltip.IsVisible().Get()) << "the end of the first doesn't hide the second";
  Pass(2.5);
  EXPECT_FALSE(tooltip.IsVisible().Get());
  EXPECT_TRUE(second.IsDone());
  auto third = tooltip.ShowForSeconds(Make({0, 0}), 1);
  third = {};
  EXPECT_FALSE(tooltip.IsVisible().Get()) << "it goes with whoever explains";

  tooltip.Show(Make({0, 0}));
  Pass(0.5);
  stage.Tap(Find("body"));
  EXPECT_TRUE(tooltip.IsVisible().Get());
  stage.Touch(TouchPhase::Began, {5, 5});
  EXPECT_FALSE(tooltip.IsVisible().Get());

  tooltip.Show(Make({0, 0}));
  stage.screen.SetSize({540, 1200});
  EXPECT_FALSE(tooltip.IsVisible().Get()) << "what it points to lies elsewhere";
}

TEST_F(TooltipTest, ShowsOnlyTheRewardsOfThisTime) {
  auto model = Make({0, 0});
  for (int amount : {5, 7})
    model.Rewards.push_back(std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, amount));
  auto count = [&] { return stage.world.FindByName("rewards")->FindAll<Text>().size(); };
  tooltip.Show(model);
  EXPECT_EQ(count(), 2u);
  model.Rewards.pop_back();
  tooltip.Show(model);
  EXPECT_EQ(count(), 1u);
}

struct ShownReward final : Extends<Component, currencies::IRewardView> {
  const std::shared_ptr<const data::IReward>& GetReward() const override { return reward; }
  Object& GetIcon() const override { return GetObject(); }
  std::shared_ptr<const data::IReward> reward;
};

TEST_F(TooltipTest, ExplainsRewardsByItselfTheFirstTime) {
  stage.project.BindInstance(tooltip).Interfaces();
  stage.project.Bind<UITooltipRewardDescriptionService>().Interfaces();
  auto& service = stage.project.Get<IRewardTooltipFirstAppear>();
  using boosters::BoosterType;
  const auto show = [&](std::vector<BoosterType> types) {
    data::Rewards rewards;
    for (auto type : types) {
      auto& view = stage.canvas.AddChild("reward").Add<ShownReward>();
      view.GetTransform().MakeRect();
      rewards.push_back(view.reward = std::make_shared<data::RewardBooster>(type, 1));
    }
    return service.TryForceShowOnFirstAppearing(std::move(rewards), stage.canvas);
  };
  auto explained = show({BoosterType::Search, BoosterType::Search, BoosterType::Magnet});
  Pass(4.5);
  EXPECT_EQ(stage.preferences.GetText("games.zelmor.rewards_tooltips_shown"), R"(["RewardBooster_0"])");
  Pass(1.5);
  tooltip.Hide();
  Pass(1);
  EXPECT_TRUE(explained.IsDone()) << "one after the other, each kind once";
  EXPECT_TRUE(show({BoosterType::Magnet}).IsDone()) << "never again";

  explained = show({BoosterType::Lantern, BoosterType::Ufo});
  tooltip.Hide();  // by a tap that also closes the window
  Pass(0.3);
  explained = {};
  EXPECT_FALSE(show({BoosterType::Ufo}).IsDone()) << "nobody has read of it yet";

  explained = show({BoosterType::Compass});
  EXPECT_TRUE(tooltip.IsVisible().Get());
  explained = {};
  EXPECT_FALSE(tooltip.IsVisible().Get()) << "it goes with the window that began it";
}

}  // namespace
}  // namespace game::ui
