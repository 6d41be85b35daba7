#pragma once
#include "engine/draw/texture.hpp"
#include "engine/math/rect.hpp"

namespace engine {

constexpr float kPixelsPerUnit = 100;

/// The widths of a sprite's edges that keep their size when it is stretched.
struct Border {
  float left = 0, bottom = 0, right = 0, top = 0;

  constexpr bool operator==(const Border&) const = default;
};
BOOST_DESCRIBE_STRUCT(Border, (), (left, bottom, right, top))

/// A picture, or none: a cheap handle to a part of a texture, which lives as long as anybody shows it.
class Sprite {
 public:
  Sprite() = default;
  /// The whole texture.
  Sprite(std::string name, std::shared_ptr<Texture> texture, Vec2 pivot = {0.5f, 0.5f});
  /// `pixels` counts from the texture's top left, the pivot from the lower left, as a share of the size.
  Sprite(std::string name, std::shared_ptr<Texture> texture, const Rect& pixels, Vec2 pivot, const Border& border = {});
  /// One magenta pixel, shown in place of what is missing.
  static Sprite Missing(std::string name = "missing");

  explicit operator bool() const { return _data != nullptr; }
  bool operator==(const Sprite&) const = default;

  // Everything below needs a sprite that is not none.
  const std::string& GetName() const { return _data->name; }
  const std::shared_ptr<Texture>& GetTexture() const { return _data->texture; }
  /// Blocks until it can be drawn.
  void Wait() const { _data->texture->Wait(); }
  const Rect& GetPixels() const { return _data->pixels; }
  Vec2 GetPivot() const { return _data->pivot; }
  const Border& GetBorder() const { return _data->border; }
  /// In pixels.
  Vec2 GetSize() const { return _data->pixels.Size(); }
  /// In world units, with the pivot at the origin.
  const Rect& GetBounds() const { return _data->bounds; }
  /// Its part of the texture, from 0 to 1: `min` is the place of its lower left corner.
  const Rect& GetTexels() const { return _data->texels; }
  /// Is there paint within `tolerance` of the point? Both are in pixels, the point from the lower left corner.
  bool HasPaint(Vec2 point, float tolerance) const;

 private:
  friend class Atlas;
  struct Data {
    std::string name;
    std::shared_ptr<Texture> texture;
    Rect pixels;
    Vec2 pivot;
    Border border;
    Rect bounds, texels;
  };
  std::shared_ptr<const Data> _data;
};

/// The sprites of one baked sheet.
class Atlas : public std::enable_shared_from_this<Atlas> {
 public:
  /// The sheet of this name, shared while anybody holds it. Its pictures load in the background; a missing sheet is
  /// logged and empty. A picture that has a file of its own is a sheet by itself.
  static std::shared_ptr<const Atlas> Load(const std::string& name);
  /// The sheet on which "sheet/name" lies.
  static std::shared_ptr<const Atlas> LoadWith(std::string_view sprite);

  bool IsReady() const;
  /// Blocks until all can be drawn.
  void Wait() const;
  /// None when there is no such sprite. It keeps the whole sheet.
  Sprite Find(std::string_view name) const;
  const std::vector<Sprite>& GetSprites() const { return _sprites; }

 private:
  Atlas() = default;
  explicit Atlas(const std::string& name);

  std::vector<std::shared_ptr<Texture>> _pages;
  std::vector<Sprite> _sprites;
  std::unordered_map<std::string_view, Sprite> _byName;
};

/// By "sheet/name", or by its name alone in all sheets that somebody holds; one magenta pixel when there is none.
Sprite FindSprite(std::string_view name);
/// None then.
Sprite TryFindSprite(std::string_view name);

/// Templates name a sprite as FindSprite does; an empty text is none.
template <class T>
struct Codec;
template <>
struct Codec<Sprite> {
  static bool SetText(Sprite& sprite, std::string_view text);
};

}  // namespace engine
