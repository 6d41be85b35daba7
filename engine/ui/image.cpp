#include "engine/ui/image.hpp"

#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(Image);

namespace {

/// The part of the box that a fill covers.
Rect Grow(const Rect& box, Fill direction, float share) {
  Vec2 size = box.Size() * share;
  switch (direction) {
    case Fill::Right:
      return {box.min, {box.min.x + size.x, box.max.y}};
    case Fill::Left:
      return {{box.max.x - size.x, box.min.y}, box.max};
    case Fill::Up:
      return {box.min, {box.max.x, box.min.y + size.y}};
    case Fill::Down:
      return {{box.min.x, box.max.y - size.y}, box.max};
  }
  return box;
}

}  // namespace

Rect Image::GetBox(const Sprite& sprite) const {
  Rect rect = GetTransform().GetRect();
  if (!_keepsProportions) return rect;
  Vec2 size = sprite.GetSize();
  return Rect::Around(rect.Center(), size * std::min(rect.Width() / size.x, rect.Height() / size.y));
}

void Image::Draw(Painter& painter) {
  float fill = std::clamp(_fill, 0.f, 1.f);
  const Sprite& sprite = _stateSprite ? _stateSprite : _sprite;
  if (!sprite || fill == 0) return;
  Rect box = GetBox(sprite);
  SpriteStyle style{.color = _color * _stateTint, .filled = fill, .fill = _fillDirection};
  if (const Border& border = sprite.GetBorder(); border != Border{}) {
    // A lower box gets smaller corners: squeezed between large ones, the middle would blur.
    style.borderScale = _borderScale * std::min(1.f, box.Height() / sprite.GetSize().y);
    // It grows with both its ends, and is only cut where they alone would be too long.
    bool isAcross = _fillDirection == Fill::Right || _fillDirection == Fill::Left;
    float ends = (isAcross ? border.left + border.right : border.bottom + border.top) * style.borderScale;
    float length = std::max(1.f, isAcross ? box.Width() : box.Height());
    float grown = std::clamp(ends / length, fill, 1.f);
    box = Grow(box, _fillDirection, grown);
    style.filled = fill / grown;
  }
  painter.Draw(sprite, GetTransform().GetWorld(), box, style);
}

bool Image::Hits(Vec2 worldPoint, float) const {
  auto toLocal = GetTransform().GetWorld().Inverse();
  return _takesTouches && toLocal && GetTransform().GetRect().Contains((*toLocal)(worldPoint));
}

float Image::GetContentSize(Axis axis) const {
  if (!_sprite) return 0;
  return axis == Axis::X ? _sprite.GetSize().x : _sprite.GetSize().y;
}

void Image::SetStateLook(const Color& tint, Sprite replacement) {
  _stateTint = tint;
  _stateSprite = std::move(replacement);
}

void Image::SetNativeSize() {
  if (_sprite) GetTransform().SetSize(_sprite.GetSize());
}

void WaitForImages(const Object& tree) {
  auto images = tree.FindAll<Image>();
  auto isSeen = [](const Image* image) { return image->GetSprite() && image->GetTransform().GetWorld().Inverse(); };
  std::erase_if(images, std::not_fn(isSeen));
  for (const Image* image : images) image->GetSprite().GetTexture()->Hurry();
  for (const Image* image : images) image->GetSprite().Wait();
}

}  // namespace engine
