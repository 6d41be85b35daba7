#pragma once
#include "engine/render/drawable.hpp"

namespace engine {

/// Shows a sprite in the world, with its pivot at the object's place.
class SpriteRenderer : public Drawable {
 public:
  void Draw(Painter& painter) override;
  Rect GetWorldBounds() const override;

  /// None draws nothing.
  const Sprite& GetSprite() const { return _sprite; }
  void SetSprite(Sprite sprite) { _sprite = std::move(sprite); }
  const Color& GetColor() const { return _color; }
  void SetColor(const Color& color) { _color = color; }
  float GetAlpha() const { return _color.a; }
  void SetAlpha(float alpha) { _color.a = alpha; }

  /// In world units before scaling. Setting it stretches the sprite between its borders; zero gives back its own size.
  Vec2 GetSize() const;
  void SetSize(Vec2 size) { _size = size; }
  /// The drawn box around the object's place, before scaling.
  Rect GetLocalBounds() const;

 private:
  Sprite _sprite;
  Color _color;
  Vec2 _size;
  BOOST_DESCRIBE_CLASS(SpriteRenderer, (Drawable), (), (), (_sprite, _color, _size))
};

/// The shape in which drawables of its layer with a mask rule are seen, or not seen. It is not drawn itself.
class SpriteMask final : public SpriteRenderer {
 public:
  void Draw(Painter&) override {}
  void DrawShape(Painter& painter) { SpriteRenderer::Draw(painter); }

 private:
  BOOST_DESCRIBE_CLASS(SpriteMask, (SpriteRenderer), (), (), ())
};

/// Draws everything on and below its object as one unit, which has a layer and an order among the others. Layers and
/// orders inside count inside only.
class SortingGroup final : public Sorted {
  BOOST_DESCRIBE_CLASS(SortingGroup, (Sorted), (), (), ())
};

}  // namespace engine
