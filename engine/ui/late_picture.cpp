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
  const Sprite found = sprite.empty() ? Sprite() : Atlas::LoadWith(sprite)->Find(sprite.substr(sprite.rfind('/') + 1));
  GetObject().Need<Image>().SetSprite(found);
  if (found) _arriving = Arrive();
}

Task<> LatePicture::Arrive() {
  constexpr float kFadeSeconds = 0.2f;
  auto& image = GetObject().Need<Image>();
  const auto texture = image.GetSprite().GetTexture();
  const bool isLate = !texture->IsReady();
  image.SetAlpha(isLate ? 0 : 1);
  if (isLate) co_await Until([&] { return texture->IsReady(); });
  if (texture->GetWidth() == 0) co_return image.SetAlpha(0);  // damaged
  if (isLate) co_await Fade(image, 1, kFadeSeconds);
  if (_before) _before->SetActive(false);
}

}  // namespace engine
