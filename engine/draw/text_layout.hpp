#pragma once
#include "engine/draw/font.hpp"
#include "engine/draw/painter.hpp"

namespace engine {

enum class TextAlign { Left, Center, Right };
BOOST_DESCRIBE_ENUM(TextAlign, Left, Center, Right)
enum class TextPlace { Top, Middle, Bottom };
BOOST_DESCRIBE_ENUM(TextPlace, Top, Middle, Bottom)

/// How a text looks. Lengths are in the units it is drawn in.
struct TextStyle {
  std::shared_ptr<Font> font;
  float size = 36;
  /// Above 0: the largest size from here to `size` at which the text fits its box.
  float minSize = 0;
  TextAlign align = TextAlign::Center;
  TextPlace place = TextPlace::Middle;
  Border margin;
  bool wrap = true;
  float lineSpacing = 1;
  Color color;
  Color outlineColor{0, 0, 0, 1};
  float outline = 0;  ///< its width as a share of the size; up to `Font::GetReach()`
  Color shadowColor{0, 0, 0, 0};
  Vec2 shadowOffset{0, -0.06f};  ///< as a share of the size
  float shadowSoftness = 0.08f;  ///< as a share of the size
};

/// A text whose letters have found their places. Understands <color=#338ED4>…</color>, <size=90>…</size>, <br> and
/// pictures in the line: <sprite="sheet" name="coin-icon">.
class TextLayout {
 public:
  TextLayout() = default;
  /// Lays out in a box whose origin is its lower left corner. Without a width nothing wraps or shrinks, and without a
  /// size the text lies around the origin as it is aligned.
  TextLayout(std::string_view text, const TextStyle& style, Vec2 box = {});

  /// Of the text with its margins.
  Vec2 GetSize() const { return _size; }
  /// The size of the letters, when it was chosen automatically.
  float GetFontSize() const { return _style.size; }
  /// Letters and pictures that can be shown one by one.
  size_t GetCount() const { return _letters.size(); }
  size_t GetLineCount() const { return _lines; }
  /// Where a letter stands.
  Rect GetLetterBox(size_t index) const { return _letters[index].box; }

  /// Draws the first `visible` letters; `scales` changes single ones, around their centres.
  void Draw(Painter& painter, const Affine& place, const Color& tint = {}, size_t visible = SIZE_MAX,
            std::span<const float> scales = {}) const;

 private:
  struct Letter {
    char32_t code = 0;  ///< 0 for a picture
    Rect box;           ///< from the base line to the capitals' height
    Vec2 origin;
    float size = 0;
    std::optional<Color> color;
    Sprite picture;
  };

  TextStyle _style;
  Vec2 _size;
  size_t _lines = 0;
  std::vector<Letter> _letters;
};

}  // namespace engine
