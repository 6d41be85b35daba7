#include "engine/draw/font.hpp"

#include <GLES2/gl2.h>
#include <ft2build.h>
#include FT_FREETYPE_H

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"

namespace engine {
namespace {

constexpr int kReachPixels = int(Font::kSpread);

/// How deep each pixel lies inside the letter: 0.5 on its edge. FreeType has such fields too, but the one that it makes
/// from outlines has holes where strokes overlap, and the other takes fifty times as long as this.
std::vector<uint8_t> MakeField(const FT_Bitmap& letter) {
  constexpr int kSide = 2 * kReachPixels + 1;
  static const auto kDistances = [] {
    std::array<float, kSide * kSide> distances;
    for (int i = 0; i < kSide * kSide; i++)
      distances[i] = std::hypot(float(i / kSide - kReachPixels), float(i % kSide - kReachPixels));
    return distances;
  }();
  int letterWidth = int(letter.width), letterHeight = int(letter.rows);
  int width = letterWidth + 2 * kReachPixels, height = letterHeight + 2 * kReachPixels;
  auto ink = [&](int x, int y) {
    bool outside = x < 0 || y < 0 || x >= letterWidth || y >= letterHeight;
    return outside ? 0 : letter.buffer[y * letter.pitch + x];
  };

  std::vector<float> toEdge(size_t(width) * height, kReachPixels), toOutside = toEdge;
  for (int y = 0; y < letterHeight; y++)
    for (int x = 0; x < letterWidth; x++) {
      int here = ink(x, y);
      bool inside = here == 255 && ink(x - 1, y) && ink(x + 1, y) && ink(x, y - 1) && ink(x, y + 1);
      if (here == 0 || inside) continue;
      // The edge runs through this pixel, the nearer to its outer side the more ink it has.
      float edge = 0.5f - here / 255.0f;
      for (int j = 0; j < kSide; j++) {
        size_t row = size_t(y + j) * width + x;
        for (int i = 0; i < kSide; i++) {
          float distance = kDistances[j * kSide + i];
          toEdge[row + i] = std::min(toEdge[row + i], distance + edge);
          toOutside[row + i] = std::min(toOutside[row + i], distance - edge);
        }
      }
    }

  std::vector<uint8_t> field(toEdge.size());
  for (int y = 0; y < height; y++)
    for (int x = 0; x < width; x++) {
      size_t i = size_t(y) * width + x;
      float depth = ink(x - kReachPixels, y - kReachPixels) > 127 ? toOutside[i] : -toEdge[i];
      field[i] = uint8_t(std::clamp(0.5f + depth / (2 * kReachPixels), 0.0f, 1.0f) * 255 + 0.5f);
    }
  return field;
}

}  // namespace

char32_t TakeLetter(std::string_view& text) {
  auto byte = uint8_t(text.front());
  text.remove_prefix(1);
  int more = byte >= 0xF0 ? 3 : byte >= 0xE0 ? 2 : byte >= 0xC0 ? 1 : 0;
  char32_t letter = more ? byte & (0x3F >> more) : byte;
  for (; more > 0 && !text.empty() && (text.front() & 0xC0) == 0x80; more--, text.remove_prefix(1))
    letter = letter << 6 | (text.front() & 0x3F);
  return letter;
}

/// The letters of all fonts in one texture, filled row by row.
class LetterSheet {
 public:
  static std::shared_ptr<LetterSheet> Share() {
    static std::weak_ptr<LetterSheet> shared;
    auto sheet = shared.lock();
    if (!sheet) shared = sheet = std::make_shared<LetterSheet>();
    return sheet;
  }

  LetterSheet() : _texture(new Texture(kSize, kSize)) {
    std::vector<uint8_t> empty(size_t(kSize) * kSize);
    glGenTextures(1, &_texture->_id);
    glBindTexture(GL_TEXTURE_2D, _texture->_id);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_ALPHA, kSize, kSize, 0, GL_ALPHA, GL_UNSIGNED_BYTE, empty.data());
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  }

  const std::shared_ptr<Texture>& GetTexture() const { return _texture; }

  /// Where the picture was put; an empty place when the sheet is full.
  Rect Add(int width, int height, const std::vector<uint8_t>& field) {
    if (_x + width > kSize) _x = 0, _y += std::exchange(_rowHeight, 0);
    if (_y + height > kSize) return {};
    glBindTexture(GL_TEXTURE_2D, _texture->_id);
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexSubImage2D(GL_TEXTURE_2D, 0, _x, _y, width, height, GL_ALPHA, GL_UNSIGNED_BYTE, field.data());
    glPixelStorei(GL_UNPACK_ALIGNMENT, 4);
    Rect place = Rect::At({float(_x), float(_y)}, {float(width), float(height)});
    _x += width;
    _rowHeight = std::max(_rowHeight, height);
    return place;
  }

 private:
  static constexpr int kSize = 2048;

  std::shared_ptr<Texture> _texture;
  int _x = 0, _y = 0, _rowHeight = 0;
};

struct Font::Face {
  FT_Library library = nullptr;
  FT_Face face = nullptr;
  std::shared_ptr<LetterSheet> sheet = LetterSheet::Share();

  explicit Face(const std::filesystem::path& file) {
    if (FT_Init_FreeType(&library) || FT_New_Face(library, file.c_str(), 0, &face) ||
        FT_Set_Pixel_Sizes(face, 0, unsigned(kPictureSize))) {
      FT_Done_FreeType(library);
      throw std::runtime_error(fmt::format("{}: no font", file.string()));
    }
  }
  ~Face() { FT_Done_FreeType(library); }
};

Font::Font(const std::filesystem::path& file) : _face(std::make_unique<Face>(file)) {
  float unit = _face->face->units_per_EM;
  _ascent = _face->face->ascender / unit;
  _descent = -_face->face->descender / unit;
}

Font::~Font() = default;

static std::map<std::string, std::shared_ptr<Font>>& Fonts() {
  static std::map<std::string, std::shared_ptr<Font>> fonts;
  return fonts;
}

std::shared_ptr<Font> Font::Load(const std::string& name) {
  std::shared_ptr<Font>& font = Fonts()[name];
  if (!font) font.reset(new Font(GetContentFolder() / "fonts" / (name + ".ttf")));
  return font;
}

void Font::ForgetAll() { Fonts().clear(); }

bool Font::HasLetters(std::string_view text) const {
  while (!text.empty())
    if (char32_t letter = TakeLetter(text); letter > ' ' && !FT_Get_Char_Index(_face->face, letter)) return false;
  return true;
}

Font::Letter& Font::Find(char32_t letter) {
  auto [place, isNew] = _letters.try_emplace(letter);
  if (isNew && !FT_Load_Char(_face->face, letter, FT_LOAD_NO_HINTING))
    place->second.advance = _face->face->glyph->linearHoriAdvance / 65536.0f / kPictureSize;
  return place->second;
}

float Font::GetAdvance(char32_t letter) { return Find(letter).advance; }

const Font::Glyph& Font::GetGlyph(char32_t letter) {
  std::optional<Glyph>& glyph = Find(letter).glyph;
  if (glyph) return *glyph;
  glyph.emplace();
  FT_GlyphSlot slot = _face->face->glyph;
  if (FT_Load_Char(_face->face, letter, FT_LOAD_RENDER | FT_LOAD_NO_HINTING) || slot->bitmap.width == 0) return *glyph;
  Vec2 pixels = Vec2{float(slot->bitmap.width), float(slot->bitmap.rows)} + Vec2{kSpread, kSpread} * 2;
  glyph->pixels = _face->sheet->Add(int(pixels.x), int(pixels.y), MakeField(slot->bitmap));
  if (glyph->pixels.Width() == 0) {
    Logger("Font").Error("too many letters");
    return *glyph;
  }
  Vec2 topLeft{slot->bitmap_left - kSpread, slot->bitmap_top + kSpread};
  glyph->box = Rect::At((topLeft - Vec2{0, pixels.y}) / kPictureSize, pixels / kPictureSize);
  return *glyph;
}

const std::shared_ptr<Texture>& Font::GetLetters() const { return _face->sheet->GetTexture(); }

}  // namespace engine
