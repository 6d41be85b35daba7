#pragma once
#include "engine/draw/font.hpp"
#include "engine/draw/painter.hpp"

namespace engine {

enum class TextAlign { Left, Center, Right };
BOOST_DESCRIBE_ENUM(TextAlign, Left, Center, Right)
enum class TextPlace { Top, Middle, Bottom };
BOOST_DESCRIBE_ENUM(TextPlace, Top, Middle, Bottom)

/// How a text looks. Lengths are in the units that it is drawn in.
struct TextStyle {
  std::shared_ptr<Font> font;
  float size = 36;
  /// Above 0, the text takes the largest size from here to `size` at which it fits its box.
  float minSize = 0;
  TextAlign align = TextAlign::Center;
  TextPlace place = TextPlace::Middle;
  Border margin;
  bool wrap = true;
  float lineSpacing = 1;
  Color color;
  // As shares of the size, and at most `Font::kReach`.
  float outline = 0;
  Color outlineColor{0, 0, 0, 1};
  Vec2 shadowOffset{0, -0.06f};
  float shadowSoftness = 0.08f;
  Color shadowColor{0, 0, 0, 0};
};

/// A text whose letters have found their places. It understands <color=#338ED4>…</color>, <size=90>…</size>, <br> and
/// pictures in the line, <sprite="sheet" name="coin-icon">; other marks are shown as they stand.
class TextLayout {
 public:
  TextLayout() = default;
  /// The box has its lower left corner at the origin. A box without width never wraps or shrinks the text, and one
  /// without height takes any number of lines; the text then lies around the origin as it is aligned.
  TextLayout(std::string_view text, const TextStyle& style, Vec2 box = {});

  /// What the text takes, with its margins.
  Vec2 GetSize() const { return _size; }
  /// The chosen size of the letters.
  float GetFontSize() const { return _style.size; }
  size_t GetLineCount() const { return _lineCount; }
  /// Letters, blanks, line ends and pictures, which can be shown one by one.
  size_t GetCount() const { return _letters.size(); }
  /// Its place in the line, as wide as it moves the next one.
  Rect GetLetterBox(size_t index) const;

  /// Draws the first `visible` letters. `scales` changes single ones around their centres.
  void Draw(Painter& painter, const Affine& place, const Color& tint = {}, size_t visible = SIZE_MAX,
            std::span<const float> scales = {}) const;

 private:
  struct Letter {
    char32_t code = 0;  // 0 for a picture
    float size = 0, width = 0;
    Vec2 origin;  // on the base line
    std::optional<Color> color;
    Sprite picture;
  };
  // Lengths are for letters of size 1.
  struct Line {
    size_t first = 0, end = 0;
    float width = 0, size = 0, bottom = 0;
  };
  struct Lines {
    std::vector<Line> all;
    float width = 0, height = 0;
  };

  void Parse(std::string_view text);
  /// False when a word had to be broken.
  bool Break(float width, Lines& lines) const;
  size_t FindLineEnd(size_t first, float width, bool& whole) const;
  void Place(Vec2 box, const Lines& lines);

  TextStyle _style;
  Vec2 _size;
  size_t _lineCount = 0;
  std::vector<Letter> _letters;
};

}  // namespace engine
