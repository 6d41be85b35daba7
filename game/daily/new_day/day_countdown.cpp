#include "game/daily/new_day/day_countdown.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"

namespace game::daily {

COMPONENT(DayCountdown);

void DayCountdown::Inject(const IRewardsTimerService& timer, const ILocalizationProvider& texts) {
  _timer = &timer, _texts = &texts;
}

void DayCountdown::OnEnabled() {
  activeScope.Add(_timer->GetTimerData().Bind([this](const TimerData&) { Show(); }));
}

void DayCountdown::SetDaysMore(int days) {
  _daysMore = days;
  Show();
}

void DayCountdown::Show() {
  TimerData data = _timer->GetTimerData().Get();
  data.TimeLeft = data.TimeLeft + TimeSpan::FromDays(_daysMore);
  GetObject().Need<LocalizedText>().SetArgumentsToLocalizationText({GetTimerText(data, *_texts)});
}

}  // namespace game::daily
