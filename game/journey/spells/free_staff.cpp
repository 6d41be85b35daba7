#include "game/journey/spells/free_staff.hpp"

namespace game::journey {

void FreeStaff::Initialize() {
  _onAmount = player_data::Follow(_abilities, [this](auto& stock) {
    ConvertCharges();
    return stock.GetReactiveProperty(AbilityType::Staff).Bind([this](int amount) {
      if (amount == 0) return Wait();
      _timer.reset();
      GetModel().FreeAbilityChargeTimer.Time = {};
      GetModel().ChargeProgress.Set(0);
    });
  });
}

void FreeStaff::ConvertCharges() {
  auto& charges = GetModel().Charges;
  if (charges.Get() <= 0) return;
  const auto untold = _counter.ForceRemoveAccess();  // the player has gained nothing
  _boosters.GetData().TryChangeAmount(currencies::MetaBoosterType::Charger, charges.Get());
  charges.Set(0);
  _save.RequestSave();
}

void FreeStaff::Wait() {
  const auto& rows = _variables.GetSheetData();
  if (rows.empty()) return;
  auto& due = GetModel().FreeAbilityChargeTimer.Time;
  const DateTime latest = _clock.GetUtcTime().AddSeconds(rows.begin()->second.FreeAbilityChargeTime);
  if (!due.IsSet() || core::IsFromWrongClock(due, latest)) {
    due = latest;
    _save.RequestSave();
  }
  _timer = _timers.Create(
      {.Time = due, .IsServerTimeBased = true}, [this](double seconds) { GetModel().ChargeProgress.Set(int(seconds)); },
      [this] {
        _abilities.GetData().TryChangeAmount(AbilityType::Staff, 1);
        _save.RequestSave();
      });
  _timer->Start();
}

}  // namespace game::journey
