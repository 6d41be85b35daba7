#pragma once
#include "engine/scene/component.hpp"
#include "game/core/api/timers.hpp"

namespace game::ui {

/// Writes how long something still lasts into the text on its object: as the first argument of a localized one.
class Countdown final : public Component {
 public:
  void Inject(core::ITimerService& timers, const ILocalizationProvider& texts) { _timers = &timers, _texts = &texts; }
  void OnDestroyed() override { Stop(); }

  /// `onEnd` is never called at once.
  void CountTo(const core::TimerModel& end, std::function<void()> onEnd = {});
  /// Stands still at this, or says that it can't be known while the clock isn't trusted.
  void Show(std::optional<TimeSpan> left);
  /// The text stays.
  void Stop();

 private:
  void Write(const std::string& time);
  BOOST_DESCRIBE_CLASS(Countdown, (), (), (), ())

  core::ITimerService* _timers = nullptr;
  const ILocalizationProvider* _texts = nullptr;
  std::unique_ptr<core::ITimer> _timer;
  std::optional<Bag> _ticks;
};

}  // namespace game::ui
