#include "engine/ui/text.hpp"

#include <gtest/gtest.h>

#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

TEST(TextTest, IsMeasuredInTheCallThatChangesIt) {
  UiStage stage;
  Object& column = stage.Build(R"(<object size="500 100"><VerticalGroup fillWidth="true"/><SizeFitter width="false"/>
    <object><Text text="one"/><SizeFitter width="false"/></object></object>)");
  auto& text = column.GetChild(0).Need<Text>();
  LayOut(column);
  float line = column.transform.GetSize().y, word = text.GetPreferredWidth();
  text.SetText("one one one one one one one one");
  EXPECT_GT(text.GetPreferredWidth(), 7 * word);
  LayOut(column);
  EXPECT_NEAR(column.transform.GetSize().y, 2 * line, line / 4);
  text.SetFontSize(text.GetFontSize() / 2);
  LayOut(column);
  EXPECT_NEAR(column.transform.GetSize().y, line / 2, 1);
}

TEST(TextTest, TypingEndsWithTheWholeText) {
  UiStage stage;
  auto& text = stage.Build(R"(<object><Text text="Welcome"/></object>)").Need<Text>();
  Task<void> typing = text.Type(10);
  for (int i = 0; i < 3; ++i) stage.Frame(0.1);
  EXPECT_EQ(text.GetVisibleLetters(), 3u);
  typing = {};
  EXPECT_EQ(text.GetVisibleLetters(), 7u);
  typing = text.Type(10);
  for (int i = 0; i < 8; ++i) stage.Frame(0.1);
  EXPECT_TRUE(typing.IsDone());
}

}  // namespace
}  // namespace engine
