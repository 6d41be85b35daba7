/*
 * Sets the sprite at once and leaves the waiting for its texture to a coroutine kept in _arriving,
 * which each Show replaces.
 */
#include "engine/ui/late_picture.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(LatePicture);

void LatePicture::OnCreated() {
  if (!_sprite.empty()) Show(_sprite);
}

void LatePicture::Show(std::string_view sprite) {
  const Sprite found = sprite.empty() ? Sprite() : TryFindSprite(sprite);
  GetObject().Need<Image>().SetSprite(found);
  _arriving = found ? Arrive() : Task<>();
}

Task<> LatePicture::Arrive() {
  constexpr float kFadeSeconds = 0.2f;
  auto& image = GetObject().Need<Image>();
  const auto texture = image.GetSprite().GetTexture();
  const bool isLate = !texture->IsReady();
  // A texture that is ready already skips the wait and the fade.
  image.SetAlpha(isLate ? 0 : 1);
  if (isLate) co_await Until([&] { return texture->IsReady(); });
  if (texture->IsDamaged()) co_return image.SetAlpha(0);
  if (isLate) co_await Fade(image, 1, kFadeSeconds);
  // Comes last, so that it shows through the fade and stays if the texture is damaged.
  if (_before) _before->SetActive(false);
}

}  // namespace engine
