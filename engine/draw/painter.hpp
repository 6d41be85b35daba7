#pragma once
#include "engine/draw/device.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/math/affine.hpp"
#include "engine/math/color.hpp"

namespace engine {

enum class Blend { Normal, Additive };
BOOST_DESCRIBE_ENUM(Blend, Normal, Additive)

/// Which way a partly filled picture grows.
enum class Fill { Right, Left, Up, Down };
BOOST_DESCRIBE_ENUM(Fill, Right, Left, Up, Down)

/// How a sprite lies in its box.
struct SpriteStyle {
  Color color;
  Blend blend = Blend::Normal;
  /// Size of one border pixel in the box's units. Above 0 the sprite is sliced: edges and corners keep their size.
  float borderScale = 0;
  float filled = 1;  ///< the share that is shown; clamped to 0 to 1
  Fill fill = Fill::Right;
};

/// A corner of free geometry.
struct MeshVertex {
  Vec2 position;
  Vec2 texel;  ///< a place in the sprite: (0, 0) lower left to (1, 1) upper right
  Color color;
};

/// Which part of a letter's distance field takes ink: 0.5 is the letter's edge, 0 far outside, 1 far inside.
struct Ink {
  std::optional<Color> color;  ///< none: each letter has its own
  float edge = 0.5f;
  float softness = 0;  ///< half the width of the edge, beyond the smoothing to pixels
  float hole = 1;      ///< what lies further inside stays free
};

/// A letter of a text: its box on the plane and in the letters' texture, in pixels from the top left.
struct GlyphBox {
  Rect box, pixels;
  Color color;
};

/// Turns sprites, letters and free triangles into pixels, in the order of the calls.
class Painter {
 public:
  explicit Painter(const Device& device);
  ~Painter();
  Painter(const Painter&) = delete;
  Painter& operator=(const Painter&) = delete;

  /// Puts a picture into the window's view, with a unit for each pixel. `draw` is called twice and must do the same
  /// both times: the first call only shows where the picture has changed, and the second paints there.
  void Show(const Color& background, const std::function<void()>& draw);
  /// Starts a picture in a target, with a unit for each pixel. It may interrupt another one, which goes on after `End`.
  void Begin(const RenderTarget& target, const Color& background);
  void End();

  /// Maps the units of what follows to pixels of the picture, from its lower left.
  void SetView(const Affine& toPixels);

  /// Stretched to the box.
  void Draw(const Sprite& sprite, const Affine& place, const Rect& box, const SpriteStyle& style = {});
  /// In its own size, with its pivot at the place's origin.
  void Draw(const Sprite& sprite, const Affine& place, const Color& color = {}, Blend blend = Blend::Normal);
  void DrawMesh(const Sprite& sprite, const Affine& place, std::span<const MeshVertex> corners,
                std::span<const uint16_t> triangles, Blend blend = Blend::Normal);
  void DrawGlyphs(const std::shared_ptr<Texture>& letters, const Affine& place, std::span<const GlyphBox> glyphs,
                  const Ink& ink);

  /// Shows what follows only inside the box, and inside all boxes around it. A turned box counts as its bounds.
  void PushClip(const Affine& place, const Rect& box);
  void PopClip();

  /// What follows is drawn as one picture of its own and put down once.
  void PushGroup(float alpha = 1);
  /// What is drawn from here to `PopGroup` is a shape: only what lies inside (or outside) it stays of the group.
  void MaskGroup(bool inside);
  void PopGroup();

 private:
  struct State;
  std::unique_ptr<State> _state;
};

}  // namespace engine
