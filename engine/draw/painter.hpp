#pragma once
#include "engine/draw/device.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/math/affine.hpp"

namespace engine {

enum class Blend { Normal, Additive };
BOOST_DESCRIBE_ENUM(Blend, Normal, Additive)

/// Which way a partly filled picture grows.
enum class Fill { Right, Left, Up, Down, Clockwise };
BOOST_DESCRIBE_ENUM(Fill, Right, Left, Up, Down, Clockwise)

/// How a sprite lies in its box.
struct SpriteStyle {
  Color color;
  Blend blend = Blend::Normal;
  /// Size of one border pixel in the box's units; above 0 the sprite is sliced: edges and corners keep their size.
  float borderScale = 0;
  float filled = 1;  ///< share that is shown, from 0 to 1
  Fill fill = Fill::Right;
};

/// A corner of free geometry.
struct MeshVertex {
  Vec2 position;
  Vec2 pixel;  ///< of the sprite, from its lower left
  Color color;
};

/// The edge of a letter's ink in its distance field: 0.5 is the outline, less lies outside.
struct Ink {
  Color color;
  float edge = 0.5f;
  float softness = 0;  ///< added to the one pixel of smoothing
  float hole = 1;      ///< what lies further inside stays free
};

/// A letter in a text: the place of its box and that in the letters' texture, in pixels from the top left.
struct GlyphBox {
  Rect box, pixels;
};

/// Turns sprites, letters and free triangles into pixels. Everything is drawn in the order of the calls.
class Painter {
 public:
  explicit Painter(Device& device);
  ~Painter();
  Painter(const Painter&) = delete;
  Painter& operator=(const Painter&) = delete;

  /// Starts a picture, on the window's view or on a target. One may start while another is drawn; `End` returns to it.
  void Begin(const Color& background);
  void Begin(const RenderTarget& target, const Color& background);
  void End();

  /// Maps the units of what follows to pixels of the picture, from its lower left.
  void SetView(const Affine& toPixels);

  void Draw(const Sprite& sprite, const Affine& place, const Rect& box, const SpriteStyle& style);
  /// In its own size, with its pivot at the origin of `place`.
  void Draw(const Sprite& sprite, const Affine& place, const Color& color = {}, Blend blend = Blend::Normal);
  void DrawMesh(const Sprite& sprite, const Affine& place, std::span<const MeshVertex> corners,
                std::span<const uint16_t> triangles, Blend blend = Blend::Normal);
  void DrawGlyphs(const Texture& letters, const Affine& place, std::span<const GlyphBox> glyphs, const Ink& ink);

  /// Shows what follows only inside the box, and inside all boxes around it.
  void PushClip(const Affine& place, const Rect& box);
  void PopClip();

  /// What follows is drawn as one picture and then put down once.
  void PushGroup(float alpha = 1);
  /// What is drawn from here to `PopGroup` is a shape: of the group stays what lies inside, or outside, of it.
  void MaskGroup(bool inside);
  void PopGroup();

 private:
  struct State;
  std::unique_ptr<State> _state;
};

}  // namespace engine
