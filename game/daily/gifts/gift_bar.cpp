#include "game/daily/gifts/gift_bar.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"

namespace game::daily {

COMPONENT(GiftBar);

constexpr float kStepSeconds = 0.5f;

float GetFill(const std::vector<GiftStep>& steps, int points) {
  if (points <= 0) return 0;
  GiftStep before;
  for (auto& step : steps) {
    if (points <= step.points)
      return before.fill +
             (step.fill - before.fill) * float(points - before.points) / float(step.points - before.points);
    before = step;
  }
  return before.fill;
}

void GiftBar::Inject(ui::IUITooltip& tooltip, MessageBroker& broker) {
  _tooltip = &tooltip;
  _broker = &broker;
}

void GiftBar::Setup(std::vector<GiftStep> steps, int points) {
  _change.Kill();
  _steps = std::move(steps);
  _points = points;
  _gifts.clear();
  _marks->DestroyChildrenNow();
  _count->SetText(std::to_string(points));
  _fill->SetFill(GetFill(_steps, points));
  for (std::size_t i = 0; i < _steps.size(); ++i) {
    Object& mark = GetWorld().templates.Instantiate("GiftMark", *_marks);
    mark.transform.SetAnchors({{_steps[i].fill, 0.5f}, {_steps[i].fill, 0.5f}});
    mark.FindChild("points")->Need<Text>().SetText(std::to_string(_steps[i].points));
    scope.Add(mark.Need<Button>().Clicked().Subscribe([this, i] { Explain(i); }));
    Show(_gifts.emplace_back(mark), points >= _steps[i].points, false);
  }
}

Task<> GiftBar::PlayTo(int points) {
  if (points == _points) co_return;
  const bool isMore = points > _points;
  _points = points;
  _count->SetText(std::to_string(points));
  if (isMore) {
    Punch(*_star, {0.35f, 0.35f}, kStepSeconds, 4, 0.5f);
    _broker->Publish(core::MessagePlacement(core::placements::kDailyProgressBarStartCollected));
  }
  _change.Kill();
  _change = Animate(*_fill, &Image::GetFill, &Image::SetFill, GetFill(_steps, points), kStepSeconds);
  co_await Delay(kStepSeconds);
  for (std::size_t i = 0; i < _gifts.size(); ++i) Show(_gifts[i], _points >= _steps[i].points, true);
}

void GiftBar::Show(Mark& mark, bool isOpen, bool isPlayed) {
  if (isPlayed && isOpen == mark.isOpen) return;
  mark.isOpen = isOpen;
  Object& done = *mark.object->FindChild("done");
  done.SetActive(isOpen);
  if (!isOpen || !isPlayed) return;
  Punch(*mark.object, {0.3f, 0.3f}, kStepSeconds, 4, 0.5f);
  PopUp(done, kStepSeconds);
}

void GiftBar::ExplainNextGift() {
  const auto next = std::ranges::find(_gifts, false, &Mark::isOpen);
  if (next != _gifts.end()) Explain(std::size_t(next - _gifts.begin()));
}

void GiftBar::Explain(std::size_t step) {
  ui::TooltipModel model = ui::TooltipBeside(*_gifts[step].object);
  model.Rewards = _steps[step].rewards;
  _tooltip->Show(model);
}

}  // namespace game::daily
