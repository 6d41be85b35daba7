#include "engine/ui/text.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/text_styles.hpp"

namespace engine {

COMPONENT(Text);

// ---- what it shows

void Text::SetText(std::string text) {
  if (text == _text) return;
  _text = std::move(text);
  _letterScales.clear();
  Invalidate();
}

void Text::SetStyle(std::string name) {
  _style = std::move(name);
  Invalidate();
}

void Text::SetColor(const Color& color) {
  _color = color;
  Invalidate();
}

void Text::SetFontSize(float size) {
  _size = size;
  Invalidate();
}

void Text::SetAlign(TextAlign align) {
  _align = align;
  Invalidate();
}

void Text::SetPlace(TextPlace place) {
  _place = place;
  Invalidate();
}

void Text::SetFont(std::shared_ptr<Font> font) {
  _font = std::move(font);
  Invalidate();
}

void Text::SetMaterialStyle(std::string style) {
  _materialStyle = std::move(style);
  Invalidate();
}

Color Text::GetColor() const { return _color.value_or(FindTextStyle(_style).color); }
float Text::GetFontSize() const { return _size.value_or(FindTextStyle(_style).size); }

void Text::Invalidate() {
  _placed.reset();
  _freeWidth.reset();
  _fittedSize.reset();
}

// ---- where it lies

TextStyle Text::GetResolvedStyle() const {
  TextStyle style = FindTextStyle(_style);
  if (!_materialStyle.empty()) {
    TextStyle material = FindTextStyle(_materialStyle);
    style.outline = material.outline;
    style.outlineColor = material.outlineColor;
    style.shadowOffset = material.shadowOffset;
    style.shadowSoftness = material.shadowSoftness;
    style.shadowColor = material.shadowColor;
  }
  if (_font) style.font = _font;
  style.size = _size.value_or(style.size);
  style.minSize = _minSize.value_or(style.minSize);
  style.outline = _outline.value_or(style.outline);
  style.color = _color.value_or(style.color);
  style.outlineColor = _outlineColor.value_or(style.outlineColor);
  style.align = _align.value_or(style.align);
  style.place = _place.value_or(style.place);
  style.margin = _margin.value_or(style.margin);
  return style;
}

Vec2 Text::GetBox() const { return GetTransform().IsRect() ? GetTransform().GetSize() : Vec2{_maxWidth, 0}; }

Affine Text::GetPlace() const {
  const Transform& transform = GetTransform();
  if (transform.IsRect()) return transform.GetWorld() * Affine{.origin = transform.GetRect().min};
  Vec2 scale = Vec2{1, 1} / kPixelsPerUnit;
  // The layout's box begins at its origin, the text is to lie around it.
  Vec2 start{-_maxWidth * float(GetResolvedStyle().align) / 2, 0};
  return transform.GetWorld() * Affine::Make(start * scale, 0, scale);
}

const Text::Placed& Text::GetPlaced() const {
  Vec2 box = GetBox();
  if (_placed && _placed->box == box) return *_placed;
  TextStyle style = GetResolvedStyle();
  _placed = {TextLayout(_text, style, box), box, {}};
  for (std::size_t i = 0; i < _placed->layout.GetCount(); ++i) {
    Rect letter = _placed->layout.GetLetterBox(i);
    _placed->bounds = i == 0 ? letter : _placed->bounds.With(letter);
  }
  _placed->bounds = _placed->bounds.Grown(style.size * Font::kReach);
  return *_placed;
}

Rect Text::GetWorldBounds() const { return GetPlace().Bounds(GetPlaced().bounds); }

bool Text::Hits(Vec2 worldPoint, float) const {
  auto toLocal = GetPlace().Inverse();
  if (!_takesTouches || !toLocal) return false;
  Rect box = GetTransform().IsRect() ? Rect{{}, GetBox()} : GetPlaced().bounds;
  return box.Contains((*toLocal)(worldPoint));
}

void Text::Draw(Painter& painter) {
  if (_text.empty() || _alpha <= 0) return;
  GetPlaced().layout.Draw(painter, GetPlace(), Color{}.WithAlpha(_alpha), _visible, _letterScales);
}

// ---- measuring

float Text::GetPreferredWidth() const {
  if (!_freeWidth) {
    TextStyle style = GetResolvedStyle();
    style.minSize = 0;
    // A whole number, so that no rounding breaks the line in a box of this width.
    _freeWidth = std::ceil(TextLayout(_text, style).GetSize().x);
  }
  return _maxWidth > 0 ? std::min(*_freeWidth, _maxWidth) : *_freeWidth;
}

float Text::GetPreferredHeight() const {
  float width = GetBox().x;
  if (!_fittedSize || _fittedSize->x != width) {
    TextStyle style = GetResolvedStyle();
    style.minSize = 0;
    _fittedSize = {width, TextLayout(_text, style, {width, 0}).GetSize().y};
  }
  return _fittedSize->y;
}

float Text::GetContentSize(Axis axis) const { return axis == Axis::X ? GetPreferredWidth() : GetPreferredHeight(); }

// ---- single letters

std::size_t Text::GetLetterCount() const { return GetPlaced().layout.GetCount(); }

Task<void> Text::Type(float lettersPerSecond) {
  // However it ends, the whole text stands there in the end.
  struct ShowAll {
    Text& text;
    ~ShowAll() { text._visible = SIZE_MAX; }
  } showAll{*this};
  for (double shown = 0; shown < double(GetLetterCount()); shown += Now().frame * lettersPerSecond) {
    _visible = std::size_t(shown);
    co_await NextFrame();
  }
}

void Text::SetLetterScale(std::size_t index, float scale) {
  if (_letterScales.size() <= index) _letterScales.resize(index + 1, 1);
  _letterScales[index] = scale;
}

}  // namespace engine
