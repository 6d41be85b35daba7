#pragma once
#include "engine/math/rect.hpp"

namespace engine {

/// Pixels in memory: premultiplied RGBA, top row first.
struct Bitmap {
  int width = 0, height = 0;
  std::vector<uint8_t> pixels;

  const uint8_t* At(int x, int y) const { return &pixels.at((size_t(y) * width + x) * 4); }
  /// Writes a PNG; throws when the file can't be written.
  void Save(const std::filesystem::path& file) const;
};

/// Where a picture has paint: one bit for each cell of a few pixels. An empty map means everywhere.
class PaintMap {
 public:
  PaintMap() = default;
  /// From the RGBA rows of the picture, made so much smaller that a cell is one pixel.
  PaintMap(int width, int height, const uint8_t* pixels, float cell);

  /// Is there paint inside the box and within `radius` of the point? All in pixels of the picture, from its top left.
  bool HasPaint(Vec2 point, float radius, const Rect& box) const;

 private:
  int _width = 0, _height = 0;
  float _cell = 1;
  std::vector<bool> _bits;
};

/// A picture on the graphics card.
class Texture {
 public:
  /// Starts to load a baked picture: workers unpack it, `FinishLoading` uploads it. The size is known at once, and
  /// there need not be a window yet. An unreadable picture is logged and becomes magenta.
  static std::shared_ptr<Texture> Load(const std::filesystem::path& file);
  /// In pixels. Pictures are unpacked from then on, no larger than such a screen can show them.
  static void SetScreenHeight(int height);
  static std::shared_ptr<Texture> Make(const Bitmap& image);
  /// What the window shows in the box, in its pixels from the lower left; upside down. It never leaves the graphics
  /// card, so it takes no time.
  static std::shared_ptr<Texture> CopyWindow(const Rect& box);
  /// Uploads what the workers have unpacked, as much as a frame may take; the main loop calls it once in each.
  static void FinishLoading();
  /// Are pictures still on their way?
  static bool IsLoading() { return !HaveArrived(0, CountLoads()); }
  /// How many have been asked for so far.
  static unsigned CountLoads();
  /// Are all there that were asked for between two counts?
  static bool HaveArrived(unsigned from, unsigned to);
  /// Blocks until none is.
  static void WaitForAll();
  ~Texture();
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  bool IsReady() const { return _id != 0; }
  /// It couldn't be read, and is magenta.
  bool IsDamaged() const { return _isDamaged; }
  /// Its picture goes before all others that are on their way.
  void Hurry() const;
  /// Blocks until the picture can be drawn.
  void Wait() const;
  int GetWidth() const { return _width; }
  int GetHeight() const { return _height; }
  const PaintMap& GetPaint() const { return _paint; }
  /// The name that the graphics context knows it by; 0 until it is ready.
  unsigned GetId() const { return _id; }
  /// Stands for the picture that it shows: no other texture has the same number, and each change gives it another.
  unsigned GetVersion() const { return _version; }
  void NoteChange();

 private:
  friend class RenderTarget;
  friend class LetterSheet;
  friend class TextureLoader;
  Texture(int width, int height) : _width(width), _height(height) { NoteChange(); }

  int _width, _height;
  unsigned _version;
  unsigned _id = 0;
  bool _isDamaged = false;
  PaintMap _paint;
};

/// A texture that can be drawn into.
class RenderTarget {
 public:
  RenderTarget(int width, int height);
  ~RenderTarget();
  RenderTarget(const RenderTarget&) = delete;
  RenderTarget& operator=(const RenderTarget&) = delete;

  const std::shared_ptr<Texture>& GetTexture() const { return _texture; }
  /// The name that the graphics context knows it by.
  unsigned GetId() const { return _id; }
  Bitmap Capture() const;

 private:
  std::shared_ptr<Texture> _texture;
  unsigned _id = 0;
};

}  // namespace engine
