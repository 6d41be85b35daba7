#pragma once
#include <atomic>

#include "engine/draw/texture.hpp"

namespace engine {

/// A picture as `tools/baking/textures.py` stores it, with all levels down to a single pixel, each half as large as the
/// one before. It is packed in strips, so that several cores can unpack it, and no larger than the screen can show it.
class BakedPicture {
 public:
  struct Size {
    int width = 1, height = 1;
  };
  static Size ReadSize(const std::filesystem::path& file);

  /// Reads the file, and unpacks nothing yet. Throws when it is damaged, like `UnpackStrip`.
  BakedPicture(const std::filesystem::path& file, int screenHeight);

  int CountStrips() const { return int(_strips.size()); }
  /// To be called once for each, on any thread. True for the last one: the picture is complete.
  bool UnpackStrip(int index);

  int CountLevels() const;
  Size GetSize(int level) const;
  /// Premultiplied RGBA, top row first.
  const uint8_t* GetPixels(int level) const { return reinterpret_cast<uint8_t*>(GetRow(level, 0)); }
  PaintMap GetPaint() const;

 private:
  /// How many pixels lie before the level.
  size_t GetStart(int level) const;
  uint32_t* GetRow(int level, int y) const;
  bool Decode(int index);
  /// From the level before.
  void MakeRows(int level, int first, int last);

  Size _packedSize, _size;
  int _stripRows;  // of the unpacked picture
  std::vector<std::string> _strips;
  std::unique_ptr<uint32_t[]> _pixels;
  std::atomic<int> _stripsLeft;
  std::atomic<bool> _isDamaged = false;
};

}  // namespace engine
