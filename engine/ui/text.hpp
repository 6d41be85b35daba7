#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/text_layout.hpp"
#include "engine/render/drawable.hpp"
#include "engine/ui/layout.hpp"

namespace engine {

/// Shows a text, in its rectangle or, without one, around its object's place in the world. What is not set here comes
/// from its style. It understands the marks of `TextLayout`.
class Text : public Extends<Drawable, IContent> {
 public:
  void Draw(Painter& painter) override;
  bool Hits(Vec2 worldPoint, float tolerance) const override;
  Rect GetWorldBounds() const override;
  float GetContentSize(Axis axis) const override;

  const std::string& GetText() const { return _text; }
  void SetText(std::string text);
  void SetStyle(std::string name);

  Color GetColor() const;
  void SetColor(const Color& color);
  float GetAlpha() const { return _alpha; }
  void SetAlpha(float alpha) { _alpha = alpha; }
  float GetFontSize() const;
  void SetFontSize(float size);
  void SetAlign(TextAlign align);
  void SetPlace(TextPlace place);
  /// In place of the style's font; none gives that one back.
  void SetFont(std::shared_ptr<Font> font);
  /// Outline and shadow of another style; empty gives the own ones back.
  void SetMaterialStyle(std::string style);

  /// What the text would take on one line, and its height in the width that it has. Both count at once.
  float GetPreferredWidth() const;
  float GetPreferredHeight() const;

  /// Letters, blanks and pictures.
  std::size_t GetLetterCount() const;
  std::size_t GetVisibleLetters() const { return std::min(_visible, GetLetterCount()); }
  /// Only the first ones are shown.
  void SetVisibleLetters(std::size_t count) { _visible = count; }
  /// Shows the text letter by letter.
  Task<void> Type(float lettersPerSecond);
  /// Changes one letter around its middle, until the text changes.
  void SetLetterScale(std::size_t index, float scale);

 private:
  /// The layout for the present box, where it lies in the world, and what it may cover around its own origin.
  struct Placed {
    TextLayout layout;
    Vec2 box;
    Rect bounds;
  };
  TextStyle GetResolvedStyle() const;
  const Placed& GetPlaced() const;
  Vec2 GetBox() const;
  /// Texts of the world count in its pixels.
  Affine GetPlace() const;
  void Invalidate();

  std::string _text, _style = "body", _materialStyle;
  std::optional<float> _size, _outline;  ///< the outline as a share of the size
  /// The letters shrink down to it until the text fits its rectangle; 0 switches that off.
  std::optional<float> _minSize;
  std::optional<Color> _color, _outlineColor;
  std::optional<TextAlign> _align;
  std::optional<TextPlace> _place;
  std::optional<Border> _margin;
  /// Where the text breaks if it has no rectangle, and the widest that a SizeFitter makes it; 0 is no limit.
  float _maxWidth = 0;
  float _alpha = 1;
  bool _takesTouches = false;
  BOOST_DESCRIBE_CLASS(Text, (Drawable), (), (),
                       (_text, _style, _size, _minSize, _outline, _color, _outlineColor, _align, _place, _margin,
                        _maxWidth, _alpha, _takesTouches))

  std::shared_ptr<Font> _font;
  std::size_t _visible = SIZE_MAX;
  std::vector<float> _letterScales;

  // Made when they are asked for; none after a change.
  mutable std::optional<Placed> _placed;
  mutable std::optional<float> _freeWidth;
  mutable std::optional<Vec2> _fittedSize;
};

}  // namespace engine
