#include "game/core/scenes/loading_curtain_service.hpp"

#include "engine/motion/tweens.hpp"
#include "engine/scene/world.hpp"

namespace game::core {

constexpr float kFadeSeconds = 0.25f;

Task<> LoadingCurtainService::ShowWith(Task<> task) {
  struct Guard {
    ~Guard() { service.Hide(); }
    LoadingCurtainService& service;
  } guard{*this};
  Show();
  co_await task;
}

void LoadingCurtainService::Show() {
  Hide();
  if (!_curtain) _curtain = _world.templates.Instantiate<CanvasGroup>("LoadingCurtain", _world.GetKept().GetRoot());
  _curtain->SetAlpha(0);
  _curtain->GetObject().SetActive(true);
  _fade = Fade(*_curtain, 1, kFadeSeconds);
}

void LoadingCurtainService::Hide() {
  _fade.Kill();
  if (_curtain) _curtain->GetObject().SetActive(false);
}

}  // namespace game::core
