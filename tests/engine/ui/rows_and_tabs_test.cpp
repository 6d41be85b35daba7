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

}  // namespace
}  // namespace engine
