#include "game/ui/tooltips/ui_tooltip.hpp"

#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/tooltips/ui_tooltip_view.hpp"

namespace game::ui {

constexpr float kMinSeconds = 5;
/// Below the windows, or above them for what lies in one.
constexpr int kOrder = 499, kOrderOverWindows = 505;

TooltipModel TooltipAbove(Object& target, data::LocalizationKey text) {
  const auto corners = target.transform.GetWorldCorners();
  return {.Position = (corners[1] + corners[2]) * 0.5f,
          .Parent = target,
          .Canvas = target.FindTopmost<Canvas>(),
          .Content = {.Key = std::move(text), .FontSize = 56}};
}

TooltipModel TooltipBeside(Object& target) { return {.Canvas = target.FindTopmost<Canvas>(), .Beside = target}; }

UITooltip::UITooltip(World& world, Screen& screen, Input& input) : _world(world), _screen(screen) {
  _subscriptions.Add(world.sceneUnloaded.Subscribe([this](const std::string&) { Hide(); }));
  // What it points to may lie elsewhere now, and the bubble outside.
  _subscriptions.Add(screen.changed.Subscribe([this] { Hide(); }));
  _subscriptions.Add(input.touchBegan.Subscribe([this](const Touch& touch) {
    if (_isVisible.Get() && !_view->Covers(_screen.GetPositionAt(touch.position, _view->GetObject()))) Hide();
  }));
}

UITooltipView& UITooltip::GetView() {
  if (!_view) {
    _view = _world.templates.Instantiate<UITooltipView>("UITooltip", _world.GetKept().GetRoot());
    _subscriptions.Add(_view->CloseClicked().Subscribe([this] { Hide(); }));
  }
  return *_view;
}

void UITooltip::Show(TooltipModel model) {
  Hide();
  UITooltipView& view = GetView();
  view.GetObject().Need<Canvas>().SetOrder(model.Canvas ? kOrderOverWindows : kOrder);
  _isVisible.Set(true);
  if (model.Beside) return ShowBeside(*model.Beside, model);

  const Object* surroundings = model.Parent ? model.Parent.Get() : model.Canvas ? &model.Canvas->GetObject() : nullptr;
  const Camera* camera = _screen.GetMainCamera();
  Vec2 pixel = surroundings ? _screen.ToPixels(*surroundings)(model.Position)
               : camera     ? camera->WorldToScreen(model.Position)
                            : _screen.GetSize() / 2;
  view.Show(model, _screen.GetPositionAt(pixel, view.GetObject()));
}

void UITooltip::ShowBeside(Object& target, const TooltipModel& model) {
  const auto toView = [this](Vec2 pixel) { return _screen.GetPositionAt(pixel, _view->GetObject()); };
  const auto getBox = [&](const Object& object) {
    return Rect{toView(_screen.GetPoint(object, {0, 0})), toView(_screen.GetPoint(object, {1, 1}))};
  };
  const auto getWords = [&](const Text& text) {
    const auto toPixels = _screen.ToPixels(text.GetObject());
    const Rect bounds = text.GetWorldBounds();
    return Rect{toView(toPixels(bounds.min)), toView(toPixels(bounds.max))};
  };
  Rect box = getBox(target);
  const auto own = target.FindAll<Text>();
  std::vector<Rect> words;
  auto* window = target.FindAbove<BaseWindow>();
  Object& around = window ? window->GetObject() : target.FindTopmost<Canvas>()->GetObject();
  for (auto* text : around.FindAll<Text>()) {
    if (text->GetText().empty()) continue;
    const auto* button = text->GetObject().FindAbove<Button>();  // the player may want to press it next
    if (std::ranges::count(own, text))
      box = box.With(getWords(*text));
    else
      words.push_back(button ? getBox(button->GetObject()) : getWords(*text));
  }
  _view->ShowBeside(model, box, words);
}

Task<> UITooltip::ShowForSeconds(TooltipModel model, float seconds, Token token) {
  Show(std::move(model));
  // It goes with whoever explains, such as a window.
  struct Guard {
    ~Guard() {
      if (isWaiting) tooltip.Hide();
    }
    UITooltip& tooltip;
    bool isWaiting = true;
  } guard{*this};
  auto ending = co_await FirstOf(Next(_hidden), Delay(std::max(seconds, kMinSeconds))).Quiet(token);
  guard.isWaiting = ending != 0;
}

void UITooltip::Hide() {
  if (!_isVisible.Get()) return;
  if (_view) _view->Hide();
  _isVisible.Set(false);
  _hidden.Emit();
}

}  // namespace game::ui
