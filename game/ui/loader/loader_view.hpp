#pragma once
#include "engine/render/wrappers.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/game.hpp"

namespace game::ui {

/// The loading screen itself. Its bar runs after the progress without a jump.
class LoaderView final : public Component {
 public:
  void Show();
  /// Fades away; what lies behind can be touched at once.
  void Hide();
  void SetProgress(float progress) { _goal = progress; }

  void OnUpdate() override;

 private:
  Ref<ProgressBar> _bar;
  Ref<CanvasGroup> _group;
  BOOST_DESCRIBE_CLASS(LoaderView, (), (), (), (_bar, _group))

  float _goal = 0, _shown = 0;
  Tween _fade;
};

}  // namespace game::ui
