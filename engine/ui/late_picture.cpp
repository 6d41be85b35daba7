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
  GetObject().Need<Image>().SetSprite(sprite.empty() ? Sprite() : FindSprite(sprite));
  if (!sprite.empty()) _arriving = Arrive();
}

Task<> LatePicture::Arrive() {
  constexpr float kFadeSeconds = 0.2f;
  auto& image = GetObject().Need<Image>();
  const auto texture = image.GetSprite().GetTexture();
  if (!texture->IsReady()) {
    image.SetAlpha(0);
    co_await Until([&] { return texture->IsReady(); });
    co_await Fade(image, 1, kFadeSeconds);
  }
  if (_before) _before->SetActive(false);
}

}  // namespace engine
