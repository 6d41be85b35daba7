#include "game/daily/new_day/day_countdown.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/core/api/timers.hpp"
#include "game/ui/api/text_sprite.hpp"

namespace game::daily {

COMPONENT(DayCountdown);

void DayCountdown::Inject(const IRewardsTimerService& timer) { _timer = &timer; }

void DayCountdown::OnEnabled() {
  activeScope.Add(_timer->GetTimerData().Bind([this](const TimerData&) { Show(); }));
}

void DayCountdown::SetDaysMore(int days) {
  _daysMore = days;
  Show();
}

void DayCountdown::Show() {
  const TimerData& data = _timer->GetTimerData().Get();
  GetObject().Need<LocalizedText>().SetArgumentsToLocalizationText(
      {data.IsSynced ? core::TimeLeftString(data.TimeLeft + TimeSpan::FromDays(_daysMore))
                     : ui::TextSprite("ui/no-connection-icon")});
}

}  // namespace game::daily
