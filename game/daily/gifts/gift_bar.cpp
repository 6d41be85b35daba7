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

void GiftBar::OnCreated() {
  for (auto& mark : _marks->GetChildren()) Add(*mark);
}

void GiftBar::Add(Object& mark) {
  scope.Add(mark.Need<Button>().Clicked().Subscribe([this, step = _gifts.size()] { Explain(step); }));
  _gifts.emplace_back(mark);
}

void GiftBar::Setup(std::vector<GiftStep> steps, int points) {
  _change.Kill();
  _steps = std::move(steps);
  _points = points;
  _count->SetText(std::to_string(points));
  _fill->SetFill(GetFill(_steps, points));
  while (_gifts.size() < _steps.size()) Add(GetWorld().templates.Instantiate("GiftMark", *_marks));
  for (std::size_t i = 0; i < _gifts.size(); ++i) {
    Object& mark = *_gifts[i].object;
    mark.SetActive(i < _steps.size());
    if (!mark.IsActive()) continue;
    mark.transform.SetAnchors({{_steps[i].fill, 0.5f}, {_steps[i].fill, 0.5f}});
    mark.FindChild("points")->Need<Text>().SetText(std::to_string(_steps[i].points));
  }
  ShowGifts(false);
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
  ShowGifts(true);
}

void GiftBar::ShowGifts(bool isPlayed) {
  bool isNext = true;
  for (std::size_t i = 0; i < _steps.size(); ++i) {
    const bool isOpen = _points >= _steps[i].points;
    Show(_gifts[i], isOpen, isPlayed);
    if (auto* light = _gifts[i].object->FindChild("next")) light->SetActive(isNext && !isOpen);
    isNext = isOpen;
  }
}

void GiftBar::Show(Mark& mark, bool isOpen, bool isPlayed) {
  if (isPlayed && isOpen == mark.isOpen) return;
  mark.isOpen = isOpen;
  Object& done = *mark.object->FindChild("done");
  done.SetActive(isOpen);
  if (auto* closed = mark.object->FindChild("closed")) closed->SetActive(!isOpen);
  if (!isOpen || !isPlayed) return;
  Punch(*mark.object, {0.3f, 0.3f}, kStepSeconds, 4, 0.5f);
  PopUp(done, kStepSeconds);
}

void GiftBar::ExplainNextGift() {
  const auto next = std::ranges::find(_gifts, false, &Mark::isOpen);
  if (next - _gifts.begin() < std::ptrdiff_t(_steps.size())) Explain(std::size_t(next - _gifts.begin()));
}

void GiftBar::Explain(std::size_t step) {
  ui::TooltipModel model = ui::TooltipBeside(*_gifts[step].object);
  model.Rewards = _steps[step].rewards;
  _tooltip->Show(model);
}

}  // namespace game::daily
