#pragma once
#include "engine/render/wrappers.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/game.hpp"

namespace game::ui {

struct PreloaderTipConfig;

/// The loading screen itself. Its bar runs after the progress without a jump, and the mascot on it.
class LoaderView final : public Component {
 public:
  /// Takes all touches from now on. Its picture comes with `Appear`.
  void Show();
  void Appear();
  /// Fills the bar and fades away, and lets all touches pass at once.
  void Hide();
  void SetProgress(float progress) { _goal = progress; }
  /// Null shows none.
  void ShowTip(const PreloaderTipConfig* tip);

  LocalizedText& GetContext() const { return *_context; }

  void OnUpdate() override;

 private:
  Ref<ProgressBar> _bar;
  Ref<CanvasGroup> _group;
  Ref<Object> _picture, _mascot, _tip, _tipPicture;
  Ref<Image> _tipIcon;
  Ref<LocalizedText> _context, _tipTitle, _tipDesc;
  BOOST_DESCRIBE_CLASS(LoaderView, (), (), (),
                       (_bar, _picture, _mascot, _group, _context, _tip, _tipPicture, _tipIcon, _tipTitle, _tipDesc))

  float _goal = 0, _shown = 0;
  Tween _fade, _punch;
};

}  // namespace game::ui
