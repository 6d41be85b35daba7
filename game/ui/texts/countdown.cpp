#include "game/ui/api/countdown.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/texts/localized_text.hpp"

namespace game::ui {

COMPONENT(Countdown);

void Countdown::CountTo(const core::TimerModel& end, std::function<void()> onEnd) {
  Stop();
  _timer = _timers->Create(end, {}, std::move(onEnd));
  const auto write = [this](const std::string& time) { Write(time); };
  _ticks.emplace(core::ObserveTicksAsGenericFormated(*_timer, *_texts, write, write));
  _timer->Start();
}

void Countdown::Show(std::optional<TimeSpan> left) {
  Stop();
  Write(left ? core::TimeLeftString(*left, *_texts) : core::NoConnectionText(*_texts));
}

void Countdown::Stop() {
  _ticks.reset();
  _timer.reset();
}

void Countdown::Write(const std::string& time) {
  if (auto* text = GetObject().Get<LocalizedText>())
    text->SetArgumentsToLocalizationText({time});
  else
    GetObject().Need<Text>().SetText(time);
}

}  // namespace game::ui
