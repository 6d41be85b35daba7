#include "engine/draw/text_layout.hpp"

#include <gtest/gtest.h>

#include "tests/support/drawing.hpp"

namespace engine {
namespace {

class TextLayoutTest : public testing::Test {
 protected:
  TextLayoutTest() {
    style.font = Font::Load("Nunito_900Black");
    style.size = 40;
  }

  TextStyle style;
};

/// The box of all pixels that differ from black, from the lower left.
Rect FindInk(const Bitmap& image) {
  Rect ink{{1e6f, 1e6f}, {-1, -1}};
  for (int y = 0; y < image.height; y++)
    for (int x = 0; x < image.width; x++)
      if (image.At(x, y)[0] > 100) ink = ink.With(Vec2{float(x), float(image.height - 1 - y)});
  return ink;
}

TEST_F(TextLayoutTest, DrawsAsWideAsItMeasures) {
  TextLayout text("Игра HOME", style, {400, 100});
  Rect ink = FindInk(DrawPicture(400, 100, {0, 0, 0, 1}, [&](Painter& painter) { text.Draw(painter, {}); }));
  EXPECT_NEAR(ink.Width(), text.GetSize().x, 6);
  EXPECT_NEAR(ink.Center().x, 200, 2);
  EXPECT_NEAR(ink.Center().y, 50, 5);
}

TEST_F(TextLayoutTest, ShowsLettersOneByOneAndScalesThem) {
  TextLayout text("HHH", style, {200, 100});
  auto measure = [&](size_t visible, std::vector<float> scales) {
    return FindInk(
        DrawPicture(200, 100, {0, 0, 0, 1}, [&](Painter& painter) { text.Draw(painter, {}, {}, visible, scales); }));
  };
  Rect all = measure(3, {}), two = measure(2, {}), small = measure(3, {1, 1, 0.5f});
  EXPECT_NEAR(two.max.x, text.GetLetterBox(1).max.x, 4);
  EXPECT_FLOAT_EQ(two.min.x, all.min.x);
  EXPECT_LT(small.max.x, all.max.x);
  EXPECT_GT(small.max.x, two.max.x);
  EXPECT_LT(measure(0, {}).max.x, 0);
}

TEST_F(TextLayoutTest, ReadsMarks) {
  struct Case {
    std::string text;
    size_t count, lines;
  };
  for (const Case& c : {Case{"", 0, 0}, Case{"ab", 2, 1}, Case{"a<br>b", 3, 2}, Case{"a\nb", 3, 2},
                        Case{"<color=#338ED4>a</color>b", 2, 1}, Case{"<size=90>a</size>", 1, 1},
                        Case{"<sprite=\"x\" name=\"x\">b", 2, 1}, Case{"1 < 2 > 0", 9, 1}, Case{"a<", 2, 1},
                        Case{"</color></size>ж", 1, 1}, Case{"\xD0", 1, 1}}) {
    TextLayout text(c.text, style);
    EXPECT_EQ(text.GetCount(), c.count) << c.text;
    EXPECT_EQ(text.GetLineCount(), c.lines) << c.text;
  }
  EXPECT_NEAR(TextLayout("<size=80>a</size>", style).GetSize().x, 2 * TextLayout("a", style).GetSize().x, 0.01f);
}

TEST_F(TextLayoutTest, WrapsAndShrinksToItsBox) {
  const std::string words = "find all the things";
  float width = TextLayout(words, style).GetSize().x;
  TextLayout wrapped(words, style, {width * 0.6f, 0});
  EXPECT_EQ(wrapped.GetLineCount(), 2);
  EXPECT_LE(wrapped.GetSize().x, width * 0.6f);

  style.minSize = 10;
  TextLayout small(words, style, {width * 0.6f, wrapped.GetSize().y * 0.7f});
  EXPECT_LT(small.GetFontSize(), 40);
  EXPECT_GT(small.GetFontSize(), 20);
  EXPECT_LE(small.GetSize().y, wrapped.GetSize().y * 0.7f);
  EXPECT_EQ(TextLayout("unbreakable", style, {100, 0}).GetLineCount(), 1) << "shrinks before it breaks a word";
  EXPECT_FLOAT_EQ(TextLayout("ok", style, {300, 100}).GetFontSize(), 40);
  style.minSize = 0;
  EXPECT_GT(TextLayout("unbreakable", style, {100, 0}).GetLineCount(), 1);
}

}  // namespace
}  // namespace engine
