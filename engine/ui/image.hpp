#pragma once
#include "engine/render/drawable.hpp"
#include "engine/ui/layout.hpp"

namespace engine {

/// Shows a sprite in its object's rectangle. Sprites with borders keep their edges and corners as they are.
class Image : public Extends<Drawable, IContent> {
 public:
  void Draw(Painter& painter) override;
  bool Hits(Vec2 worldPoint, float tolerance) const override;
  float GetContentSize(Axis axis) const override;

  /// None draws nothing.
  const Sprite& GetSprite() const { return _sprite; }
  void SetSprite(Sprite sprite) { _sprite = std::move(sprite); }
  const Color& GetColor() const { return _color; }
  void SetColor(const Color& color) { _color = color; }
  float GetAlpha() const { return _color.a; }
  void SetAlpha(float alpha) { _color.a = alpha; }

  /// The share that is shown, from 0 to 1; other values are drawn as the nearer of the two.
  float GetFill() const { return _fill; }
  void SetFill(float fill) { _fill = fill; }

  /// What a control lays over the picture to show its state: a tint, and another sprite unless it is none.
  void SetStateLook(const Color& tint, Sprite replacement = {});

  /// Gives the object the sprite's own size.
  void SetNativeSize();
  /// The sprite is never distorted: it stays in the middle, as large as it fits.
  void SetKeepsProportions(bool keeps) { _keepsProportions = keeps; }

  /// Whether touches stop here; a picture that takes none lets them through to what lies behind it.
  void SetTakesTouches(bool takes) { _takesTouches = takes; }

 private:
  Rect GetBox(const Sprite& sprite) const;

  Sprite _sprite;
  Color _color;
  float _fill = 1;
  float _borderScale = 1;  ///< how large the sprite's borders are drawn; 1 is their own size
  Fill _fillDirection = Fill::Right;
  bool _keepsProportions = false, _takesTouches = true;
  BOOST_DESCRIBE_CLASS(Image, (Drawable), (), (),
                       (_sprite, _color, _fill, _fillDirection, _borderScale, _keepsProportions, _takesTouches))

  Color _stateTint;
  Sprite _stateSprite;
};

/// Blocks until all images in the tree that have a size can be drawn.
void WaitForImages(const Object& tree);

}  // namespace engine
