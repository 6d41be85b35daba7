#pragma once
#include "engine/scene/component.hpp"
#include "game/daily/api/daily_reset.hpp"

namespace game::daily {

/// Lets the countdown on its object tell how long it is until a new day, or until the end of some days more.
class DayCountdown final : public Component {
 public:
  void Inject(const IRewardsTimerService& timer) { _timer = &timer; }
  void OnEnabled() override;
  void SetDaysMore(int days);

 private:
  void Show();

  BOOST_DESCRIBE_CLASS(DayCountdown, (), (), (), ())

  const IRewardsTimerService* _timer = nullptr;
  int _daysMore = 0;
};

}  // namespace game::daily
