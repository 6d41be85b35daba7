#pragma once
#include "engine/container/parameters.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::currencies {
struct IValuablesAssetsProvider;
}

namespace game::ui {

/// The bubble that all tooltips are shown in. It counts in the units of its canvas.
class UITooltipView final : public Component {
 public:
  void Inject(Lazy<currencies::IValuablesAssetsProvider> valuables) { _valuables = valuables; }

  /// The target lies on the bubble's point that the model names, unless the screen ends there.
  void Show(const TooltipModel& model, Vec2 target);
  /// All of the target can be seen, and as many of the words around it as possible.
  void ShowBeside(const TooltipModel& model, const Rect& target, std::span<const Rect> words);
  void Hide();
  /// Its right and upper edge lie outside.
  bool Covers(Vec2 point) const;

  const Signal<>& CloseClicked() const;

 private:
  void Fill(const TooltipModel& model);
  static void Fill(LocalizedText& view, const TooltipText& text);
  void Appear();
  /// Of the bubble that points there, as far as the screen allows.
  Vec2 GetMiddle(Vec2 target, PivotType pivot) const;
  void Place(Vec2 target, PivotType pivot);

  Ref<CanvasGroup> _group;
  Ref<Object> _body, _arrow, _close, _rewards, _collections, _star;
  Ref<LocalizedText> _header, _content;
  BOOST_DESCRIBE_CLASS(UITooltipView, (), (), (),
                       (_group, _body, _arrow, _close, _rewards, _collections, _star, _header, _content))

  std::optional<Lazy<currencies::IValuablesAssetsProvider>> _valuables;
  Tween _fade;
};

}  // namespace game::ui
