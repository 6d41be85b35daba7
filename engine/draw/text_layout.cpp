#include "engine/draw/text_layout.hpp"

#include <charconv>
#include <limits>

namespace engine {
namespace {

constexpr float kEndless = std::numeric_limits<float>::infinity();
// Of pictures in the line, as shares of the letters' size.
constexpr float kPictureHeight = 1.15f, kPictureCenter = 0.35f, kPictureGap = 0.06f;

/// The text between the quotes after `name=`.
std::string_view FindAttribute(std::string_view mark, std::string_view name) {
  size_t from = mark.find(fmt::format("{}=\"", name));
  if (from == std::string_view::npos) return {};
  mark.remove_prefix(from + name.size() + 2);
  return mark.substr(0, mark.find('"'));
}

/// From a share of the letters' size to the distance field.
constexpr float Depth(float share) { return share / Font::kReach / 2; }

}  // namespace

TextLayout::TextLayout(std::string_view text, const TextStyle& style, Vec2 box) : _style(style) {
  if (!style.font) throw std::invalid_argument("text without a font");
  Parse(text);
  Vec2 inner{box.x - style.margin.left - style.margin.right, box.y - style.margin.bottom - style.margin.top};
  Lines lines;
  if (style.minSize > 0 && style.minSize < style.size && box.x > 0) {
    // All lengths grow with the size, so that a smaller text is the same as a larger box.
    auto fits = [&](float size) {
      return Break(inner.x / size, lines) && lines.width * size <= inner.x &&
             (box.y <= 0 || lines.height * size <= inner.y);
    };
    float low = style.minSize, high = style.size;
    if (fits(high)) low = high;
    while (high - low > 0.25f) (fits((low + high) / 2) ? low : high) = (low + high) / 2;
    _style.size = low;
  }
  Break(style.wrap && box.x > 0 ? inner.x / _style.size : kEndless, lines);
  Place(box, lines);
}

void TextLayout::Parse(std::string_view text) {
  std::vector<Color> colors;
  std::vector<float> sizes{1};
  auto add = [&](char32_t code, float width, Sprite picture = {}) {
    _letters.push_back({code, sizes.back(), width * sizes.back(), {}, {}, std::move(picture)});
    if (!colors.empty()) _letters.back().color = colors.back();
  };
  auto readMark = [&](std::string_view mark) {
    if (mark == "br") {
      add('\n', 0);
    } else if (mark == "/color") {
      if (!colors.empty()) colors.pop_back();
    } else if (mark == "/size") {
      if (sizes.size() > 1) sizes.pop_back();
    } else if (mark.starts_with("color=")) {
      colors.push_back(Color::From(mark.substr(6)));
    } else if (mark.starts_with("size=")) {
      float size = _style.size;
      std::from_chars(mark.begin() + 5, mark.end(), size);
      sizes.push_back(std::max(size, 1.0f) / _style.size);
    } else if (mark.starts_with("sprite=")) {
      Sprite picture = FindSprite(FindAttribute(mark, "name"));
      Vec2 size = picture.GetSize();
      add(0, size.x / size.y * kPictureHeight + 2 * kPictureGap, picture);
    } else {
      return false;
    }
    return true;
  };
  while (!text.empty()) {
    size_t end = text.front() == '<' ? text.find('>') : std::string_view::npos;
    if (end != std::string_view::npos && readMark(text.substr(1, end - 1))) {
      text.remove_prefix(end + 1);
      continue;
    }
    char32_t letter = TakeLetter(text);
    add(letter, letter == '\n' ? 0 : _style.font->GetAdvance(letter));
  }
}

size_t TextLayout::FindLineEnd(size_t first, float width, bool& whole) const {
  size_t wordStart = first;
  float x = 0;
  for (size_t i = first; i < _letters.size(); i++) {
    if (_letters[i].code == '\n') return i + 1;
    x += _letters[i].width;
    if (_letters[i].code == ' ') {
      wordStart = i + 1;
    } else if (x > width) {
      if (wordStart > first) return wordStart;
      whole = false;
      if (i > first) return i;
    }
  }
  return _letters.size();
}

bool TextLayout::Break(float width, Lines& lines) const {
  bool whole = true;
  lines = {};
  for (size_t first = 0; first < _letters.size();) {
    Line line{first, FindLineEnd(first, width, whole)};
    float x = 0;
    for (size_t i = first; i < line.end; i++) {
      const Letter& letter = _letters[i];
      x += letter.width;
      if (letter.code != ' ') line.width = x;  // blanks at the end don't count
      line.size = std::max(line.size, letter.size);
    }
    float spacing = lines.all.empty() ? 1 : _style.lineSpacing;
    lines.width = std::max(lines.width, line.width);
    lines.height += line.size * (_style.font->GetAscent() + _style.font->GetDescent()) * spacing;
    line.bottom = lines.height;
    lines.all.push_back(line);
    first = line.end;
  }
  return whole;
}

void TextLayout::Place(Vec2 box, const Lines& lines) {
  const Border& margin = _style.margin;
  float size = _style.size;
  Vec2 text = Vec2{lines.width, lines.height} * size;
  Vec2 free{box.x - margin.left - margin.right, box.y - margin.bottom - margin.top - text.y};
  float top = margin.bottom + text.y + free.y * (2 - float(_style.place)) / 2;
  for (const Line& line : lines.all) {
    Vec2 pen{margin.left + (free.x - line.width * size) * float(_style.align) / 2,
             top - (line.bottom - line.size * _style.font->GetDescent()) * size};
    for (size_t i = line.first; i < line.end; i++) {
      Letter& letter = _letters[i];
      letter.origin = pen;
      letter.size *= size;
      letter.width *= size;
      pen.x += letter.width;
    }
  }
  _size = text + Vec2{margin.left + margin.right, margin.bottom + margin.top};
  _lineCount = lines.all.size();
}

Rect TextLayout::GetLetterBox(size_t index) const {
  const Letter& letter = _letters.at(index);
  return Rect::At(letter.origin - Vec2{0, letter.size * _style.font->GetDescent()},
                  {letter.width, letter.size * (_style.font->GetAscent() + _style.font->GetDescent())});
}

void TextLayout::Draw(Painter& painter, const Affine& place, const Color& tint, size_t visible,
                      std::span<const float> scales) const {
  static std::vector<GlyphBox> glyphs;
  glyphs.clear();
  visible = std::min(visible, _letters.size());
  auto scaled = [&](size_t i, Rect box) {
    if (i >= scales.size()) return box;
    Vec2 center = GetLetterBox(i).Center();
    return Rect{center + (box.min - center) * scales[i], center + (box.max - center) * scales[i]};
  };
  for (size_t i = 0; i < visible; i++) {
    const Letter& letter = _letters[i];
    if (letter.code <= ' ') continue;
    const Font::Glyph& glyph = _style.font->GetGlyph(letter.code);
    Rect box{letter.origin + glyph.box.min * letter.size, letter.origin + glyph.box.max * letter.size};
    glyphs.push_back({scaled(i, box), glyph.pixels, letter.color.value_or(_style.color) * tint});
  }

  const auto& sheet = _style.font->GetLetters();
  float edge = 0.5f - Depth(_style.outline);
  if (_style.shadowColor.a > 0) {
    Affine shifted = place;
    shifted.origin = place(_style.shadowOffset * _style.size);
    painter.DrawGlyphs(sheet, shifted, glyphs, {_style.shadowColor * tint, edge, Depth(_style.shadowSoftness)});
  }
  // All outlines lie below all letters, and only around them, so that a fading text keeps its colours.
  if (_style.outline > 0) painter.DrawGlyphs(sheet, place, glyphs, {_style.outlineColor * tint, edge, 0, 0.5f});
  painter.DrawGlyphs(sheet, place, glyphs, {});

  for (size_t i = 0; i < visible; i++) {
    const Letter& letter = _letters[i];
    if (!letter.picture) continue;
    float height = letter.size * kPictureHeight, gap = letter.size * kPictureGap;
    Vec2 corner = letter.origin + Vec2{gap, letter.size * kPictureCenter - height / 2};
    painter.Draw(letter.picture, place, scaled(i, Rect::At(corner, {letter.width - 2 * gap, height})),
                 {.color = Color{}.WithAlpha(tint.a)});
  }
}

}  // namespace engine
