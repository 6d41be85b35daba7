#include "game/currencies/energy/free_energy_charge_service.hpp"

#include "game/core/api/messages.hpp"
#include "game/core/api/timers.hpp"

namespace game::currencies {

constexpr std::string_view kPeriodEnd = "FreeEnergyChargeTimerFinishedKey";

void FreeEnergyChargeService::Initialization() {
  const auto& rows = _config.GetSheetData();
  if (!_status.GetModel().IsEnabled || rows.empty() || rows.begin()->second.EnergyRefreshTime <= 0) return;
  const EnergyConfigData config = rows.begin()->second;
  Tick(config);
  _onTick = _broker.Receive<core::MessageLocal1SecTick>().Subscribe([=, this](auto&) { Tick(config); });
}

void FreeEnergyChargeService::Tick(const EnergyConfigData& config) {
  Charge(config);
  const auto end = _dates.TryGet(kPeriodEnd);
  if (!end || _valuables.GetReactiveProperty(CurrencyType::Energy).Get() >= config.EnergyMaxAmount)
    return _text.Set({});
  _text.Set({"free_charge_timer",
             {config.EnergyRefreshAmount.Value, _pictures.GetTextSprite(config.EnergyRefreshAmount),
              core::TimeLeftString(*end - _clock.GetLocalTime(), _texts)}});
}

void FreeEnergyChargeService::Charge(const EnergyConfigData& config) {
  const DateTime now = _clock.GetLocalTime();
  const auto period = TimeSpan(0, 0, config.EnergyRefreshTime);
  const auto end = _dates.TryGet(kPeriodEnd);
  const int missing = config.EnergyMaxAmount - _valuables.GetReactiveProperty(CurrencyType::Energy).Get();
  if (missing <= 0) {
    if (end) {
      _timeLeft = std::clamp(*end - now, TimeSpan(), period);
      _dates.Remove(kPeriodEnd);
    }
    return;
  }
  // Nor may a clock that was set back keep the player waiting.
  if (!end || *end > now + period) return _dates.Set(kPeriodEnd, now + std::exchange(_timeLeft, {}).value_or(period));
  if (*end > now) return;

  const std::int64_t periods = 1 + (now - *end).Ticks() / period.Ticks();
  _dates.Set(kPeriodEnd, *end + TimeSpan(periods * period.Ticks()));
  const auto amount = std::min<std::int64_t>(periods * config.EnergyRefreshAmount.Value, missing);
  _receiver.Receive(std::make_shared<data::RewardCurrency>(CurrencyType::Energy, int(amount)));
}

}  // namespace game::currencies
