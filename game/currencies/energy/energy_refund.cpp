#include "game/currencies/energy/energy_refund.hpp"

#include "game/core/api/placements.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::currencies {

void EnergyRefund::Initialize() {
  MessageReceiver::Initialize();
  // Nothing but levels costs energy.
  scope.Add(_spender.OnSpend().Subscribe([this](const std::shared_ptr<const data::IReward>& price) {
    auto* currency = dynamic_cast<const data::RewardCurrency*>(price.get());
    if (currency && currency->CurrencyType == CurrencyType::Energy) SetPrice(currency->Value);
  }));
}

void EnergyRefund::OnReceive(const core::IMessagePlacement& message) {
  const std::string placement = message.GetPlacement();
  const bool hasStarted = placement == core::placements::kEpisodeStarted;
  if (!hasStarted && placement != core::placements::kLobbyEntered) return;
  const int price = _data.GetData().LevelPrice;
  if (price <= 0) return;
  hasStarted ? SetPrice(0) : scope.Start([this, price] { return GiveBack(price); });
}

Task<> EnergyRefund::GiveBack(int energy) {
  SetPrice(0);
  _receiver->Receive(std::make_shared<data::RewardCurrency>(CurrencyType::Energy, energy));
  const auto turn = co_await _quiet->Wait();  // the lobby has yet to open, and would take a window away
  co_await _windows.Show<ui::UIWindowWarning>(ui::WarningType::level_failed);
}

void EnergyRefund::SetPrice(int energy) {
  _data.GetData().LevelPrice = energy;
  _saving.RequestSave();
}

}  // namespace game::currencies
