#pragma once
#include "engine/draw/texture.hpp"

namespace engine {

/// Takes the first letter off a text in UTF-8, which must not be empty. Damaged text gives some letter.
char32_t TakeLetter(std::string_view& text);

/// A typeface. One picture of a letter serves all sizes; it is made when the letter is first drawn.
class Font {
 public:
  /// A letter's picture is made at this size, and its distance field reaches this far to both sides of its edge.
  static constexpr float kPictureSize = 56, kSpread = 12;
  /// The limit for outlines and shadows, as a share of the size.
  static constexpr float kReach = kSpread / kPictureSize;

  struct Glyph {
    Rect box;     ///< around the letter with its soft edge, from its origin on the base line, for size 1
    Rect pixels;  ///< in the letters' texture, from its top left
  };

  /// The font file of this name, without extension. It is read once for each window. Throws when it is missing.
  static std::shared_ptr<Font> Load(const std::string& name);
  /// The letters' pictures end with the window.
  static void ForgetAll();
  ~Font();
  Font(const Font&) = delete;
  Font& operator=(const Font&) = delete;

  /// Can it show all of the text?
  bool HasLetters(std::string_view text) const;
  // All lengths are for size 1.
  float GetAdvance(char32_t letter);
  float GetAscent() const { return _ascent; }
  float GetDescent() const { return _descent; }  ///< below the base line, positive

  const Glyph& GetGlyph(char32_t letter);
  /// The texture with the letters of all fonts.
  const std::shared_ptr<Texture>& GetLetters() const;

 private:
  struct Face;
  struct Letter {
    float advance = 0;
    std::optional<Glyph> glyph;
  };
  explicit Font(const std::filesystem::path& file);
  Letter& Find(char32_t letter);

  std::unique_ptr<Face> _face;
  float _ascent = 0, _descent = 0;
  std::unordered_map<char32_t, Letter> _letters;
};

}  // namespace engine
