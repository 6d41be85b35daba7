#pragma once
#include "engine/draw/texture.hpp"
#include "engine/math/rect.hpp"

namespace engine {

/// A typeface. One picture of each letter serves all sizes; it is made when the letter is first drawn.
class Font {
 public:
  struct Glyph {
    Rect box;     ///< around the letter with its soft edge, on the base line, for size 1
    Rect pixels;  ///< in the letters' texture, from its top left
  };

  /// The font file of this name without extension, shared; a missing one is logged and gives the first one loaded.
  static std::shared_ptr<Font> Load(const std::string& name);
  ~Font();

  bool Has(char32_t letter) const;
  // All lengths are for size 1.
  float GetAdvance(char32_t letter) const;
  float GetKerning(char32_t left, char32_t right) const;
  float GetAscent() const;
  float GetDescent() const;  ///< below the base line, positive
  float GetLineHeight() const;

  const Glyph& GetGlyph(char32_t letter);
  /// How far the distance field reaches beyond a letter's edge, for size 1: the limit for outlines and shadows.
  static float GetReach();
  /// The texture with the letters of all fonts.
  static const Texture& GetLetters();

 private:
  struct Face;
  explicit Font(const std::filesystem::path& file);
  std::unique_ptr<Face> _face;
};

}  // namespace engine
