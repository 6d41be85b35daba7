#pragma once
#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/world.hpp"

namespace game::lobby {

/// A season's large picture, with all that moves in it; null where it has none.
inline Object* AddSeasonPicture(const std::string& seasonId, Object& parent) {
  auto& templates = parent.GetWorld().templates;
  const std::string name = "SeasonPicture_" + seasonId;
  if (!templates.Has(name)) return nullptr;
  Object& picture = templates.Instantiate(name, parent);
  templates.Drop(name);
  return &picture;
}

/// Shows it as soon as it can be drawn.
inline Task<> FadeIn(Ref<Object> picture, float seconds) {
  auto& group = picture->Add<CanvasGroup>();
  group.SetAlpha(0);
  co_await Until([pictures = Texture::CountLoads()] { return Texture::HaveArrived(0, pictures); });
  co_await Fade(group, 1, seconds);
}

}  // namespace game::lobby
