#include <gtest/gtest.h>

#include "engine/ui/rows.hpp"
#include "engine/ui/tabs_group.hpp"
#include "engine/ui/text.hpp"
#include "engine/ui/toggle.hpp"
#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

TEST(Rows, ShowACopyForEachItem) {
  UiStage stage;
  Object& row = stage.Build(R"(<object name="row"><object name="item"><Text text="sample"/></object></object>)");
  auto fill = [&](const std::vector<std::string>& names) {
    FillRow(row, names, [](Object& view, const std::string& name) { view.Get<Text>()->SetText(name); });
    std::string seen;
    for (auto* text : row.FindAll<Text>()) seen += text->GetText();
    return seen;
  };
  EXPECT_EQ(fill({"a", "b", "c"}), "abc");
  EXPECT_EQ(fill({"d"}), "d");
  EXPECT_EQ(fill({}), "");
}

TEST(Tabs, ShowThePageOfTheirName) {
  UiStage stage;
  Object& root = stage.Build(R"(
    <object name="root">
      <object name="tabs"><TabsGroup pages="../pages" current="hats"/>
        <object name="coins" at="-300 0" size="200 200"><Toggle/><Image/></object>
        <object name="hats" at="300 0" size="200 200"><Toggle/><Image/></object>
      </object>
      <object name="pages"><object name="coins"/><object name="hats"/></object>
    </object>)");
  auto& tabs = root.GetChild(0).Need<TabsGroup>();
  auto seen = [&] {
    std::string all = tabs.GetCurrent().Get() + ":";
    for (auto& tab : root.GetChild(0).GetChildren())
      if (tab->Need<Toggle>().IsOn()) all += " " + tab->GetName();
    for (auto& page : root.GetChild(1).GetChildren())
      if (page->IsActive()) all += " " + page->GetName();
    return all;
  };
  EXPECT_EQ(seen(), "hats: hats hats");
  stage.Frame();
  stage.Tap(*root.FindPath("tabs/coins"));
  EXPECT_EQ(seen(), "coins: coins coins");
  stage.Tap(*root.FindPath("tabs/coins"));
  EXPECT_EQ(seen(), "coins: coins coins") << "the open one stays open";
  tabs.Select("shoes");
  EXPECT_EQ(seen(), "shoes:");
}

TEST(Tabs, RiseWhileTheyAreSelected) {
  UiStage stage;
  Object& root = stage.Build(R"(
    <object name="tabs" size="900 200"><TabsGroup current="hats"/>
      <object name="coins" at="-300 0" size="200 200"><Toggle/><TabView graphic="picture" moveUpDelta="40"/>
        <object name="picture" at="0 5" size="200 200"><Image/></object></object>
      <object name="hats" at="300 0" size="200 200"><Toggle/><TabView graphic="picture" moveUpDelta="40"/>
        <object name="picture" at="0 5" size="200 200"><Image/></object></object>
    </object>)");
  auto& tabs = root.Need<TabsGroup>();
  const auto height = [&](const char* tab) {
    return root.FindChild(tab)->FindChild("picture")->transform.GetAnchoredPosition().y;
  };
  const auto pass = [&](int frames) {
    for (int i = 0; i < frames; ++i) stage.Frame();
  };
  int told = 0;
  const Subscription listening = tabs.GetCurrent().Changed().Subscribe([&](auto&) { ++told; });
  EXPECT_EQ(height("hats"), 45) << "at once";
  tabs.Select("hats");
  EXPECT_EQ(told, 1) << "whoever selects it again wants everybody to show it again";
  stage.Tap(*root.FindChild("hats"));
  EXPECT_EQ(told, 1) << "a press on it changes nothing";

  tabs.Select("coins");
  pass(5);
  const float before = height("coins");
  EXPECT_TRUE(before > 5 && before < 45) << before;
  tabs.Select("hats");
  pass(1);
  EXPECT_LE(height("coins"), before) << "it turns back where it is";
  pass(20);
  EXPECT_EQ(height("coins"), 5);

  root.SetActive(false);
  EXPECT_EQ(height("hats"), 5);
  root.SetActive(true);
  EXPECT_EQ(height("hats"), 45);
}

}  // namespace
}  // namespace engine
