#include "game/ui/loader/loader_view.hpp"

#include "engine/async/time.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/ui/loader/tips.hpp"

namespace game::ui {

COMPONENT(LoaderView);

constexpr float kFadeSeconds = 0.4f;
/// How far from the middle of the bar the mascot begins, and ends.
constexpr float kRun = 400;
/// The share of the way that is left after a second.
constexpr float kLag = 0.0005f;

void LoaderView::Show() {
  _fade.Kill();
  _goal = _shown = 0;
  _group->SetAlpha(1);
  _group->SetBlocksTouches(true);
  GetObject().SetActive(true);
}

void LoaderView::Appear() {
  _picture->SetActive(true);
  // It is the first thing that the player sees: no part of it may come later.
  WaitForImages(GetObject());
}

void LoaderView::Hide() {
  _goal = 1;
  _group->SetBlocksTouches(false);
  auto vanish = [this] {
    _picture->SetActive(false);
    GetObject().SetActive(false);
  };
  if (!_picture->IsActive()) return vanish();
  // Slowly at first, so that the bar is seen to get full.
  _fade = Fade(*_group, 0, kFadeSeconds).Ease(Ease::InQuad).OnComplete(vanish);
}

void LoaderView::ShowTip(const PreloaderTipConfig* tip) {
  _tip->SetActive(tip != nullptr);
  _tipPicture->DestroyChildrenNow();
  if (!tip) return;
  if (!tip->PrefabName.empty()) CallGuarded([&] { GetWorld().templates.Instantiate(tip->PrefabName, *_tipPicture); });
  _tipTitle->SetLocalizationKey("tooltip_title_" + tip->TipID, "PreloaderTips");
  _tipDesc->SetLocalizationKey("tooltip_text_" + tip->TipID, "PreloaderTips");
  _tipIcon->GetObject().SetActive(tip->HasIcon);
  if (!tip->HasIcon) return;
  _tipIcon->SetSprite(FindSprite(tip->IconName));
  _punch.Finish();
  _punch = Punch(*_tipIcon, {0.2f, 0.2f}, 0.35f);
}

void LoaderView::OnUpdate() {
  _shown = std::lerp(_goal, _shown, std::pow(kLag, float(Now().frame)));
  if (_goal - _shown < 0.005f) _shown = _goal;
  _bar->SetProgress(_shown);
  _mascot->transform.SetAnchoredPosition({std::lerp(-kRun, kRun, _shown), _mascot->transform.GetAnchoredPosition().y});
}

}  // namespace game::ui
