#include "game/daily/new_day/day_countdown.hpp"

#include "engine/scene/component_type.hpp"
#include "game/ui/api/countdown.hpp"

namespace game::daily {

COMPONENT(DayCountdown);

void DayCountdown::OnEnabled() {
  activeScope.Add(_timer->GetTimerData().Bind([this](const TimerData&) { Show(); }));
}

void DayCountdown::SetDaysMore(int days) {
  _daysMore = days;
  Show();
}

void DayCountdown::Show() {
  const auto [left, isSynced] = _timer->GetTimerData().Get();
  GetObject().Need<ui::Countdown>().Show(isSynced ? std::optional(left + TimeSpan::FromDays(_daysMore)) : std::nullopt);
}

}  // namespace game::daily
