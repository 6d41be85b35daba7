#include "engine/draw/font.hpp"

#include <GLES2/gl2.h>
#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_MODULE_H

#include "engine/log/logger.hpp"

namespace engine {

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
  Rect Add(const FT_Bitmap& bitmap) {
    int width = int(bitmap.width), height = int(bitmap.rows);
    if (_x + width > kSize) _x = 0, _y += std::exchange(_rowHeight, 0);
    if (_y + height > kSize) return {};
    glBindTexture(GL_TEXTURE_2D, _texture->_id);
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexSubImage2D(GL_TEXTURE_2D, 0, _x, _y, width, height, GL_ALPHA, GL_UNSIGNED_BYTE, bitmap.buffer);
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
    int spread = int(kSpread);
    if (FT_Init_FreeType(&library) || FT_Property_Set(library, "bsdf", "spread", &spread) ||
        FT_New_Face(library, file.c_str(), 0, &face) || FT_Set_Pixel_Sizes(face, 0, unsigned(kPictureSize))) {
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

std::shared_ptr<Font> Font::Load(const std::string& name) {
  static std::map<std::string, std::weak_ptr<Font>> fonts;
  std::weak_ptr<Font>& shared = fonts[name];
  auto font = shared.lock();
  if (!font) shared = font = std::shared_ptr<Font>(new Font(GetContentFolder() / "fonts" / (name + ".ttf")));
  return font;
}

bool Font::Has(char32_t letter) const { return FT_Get_Char_Index(_face->face, letter) != 0; }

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
  // The distance field that is made from the outline has holes where strokes of a letter overlap. Made from the
  // letter's picture it has none.
  FT_GlyphSlot slot = _face->face->glyph;
  if (FT_Load_Char(_face->face, letter, FT_LOAD_NO_HINTING) || FT_Render_Glyph(slot, FT_RENDER_MODE_NORMAL) ||
      slot->bitmap.width == 0 || FT_Render_Glyph(slot, FT_RENDER_MODE_SDF))
    return *glyph;
  glyph->pixels = _face->sheet->Add(slot->bitmap);
  Vec2 size = glyph->pixels.Size() / kPictureSize;
  if (size.x == 0) Logger("Font").Error("too many letters");
  glyph->box = Rect::At(Vec2{float(slot->bitmap_left), float(slot->bitmap_top)} / kPictureSize - Vec2{0, size.y}, size);
  return *glyph;
}

const std::shared_ptr<Texture>& Font::GetLetters() const { return _face->sheet->GetTexture(); }

}  // namespace engine
