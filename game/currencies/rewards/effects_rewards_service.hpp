#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/rewards/reward_receiving_window.hpp"

namespace game::ui {
struct IWindowsService;
}

namespace game::currencies {

class EffectsRewardsService final : public Implements<IEffectsRewardsService> {
 public:
  EffectsRewardsService(ui::IWindowsService& windows, IValuableFlights& flights)
      : _windows(windows), _flights(flights) {}

  Task<> PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation = {}) override;
  Task<> PlayReceive(data::Rewards rewards, std::string title, bool isCounted) override;

 private:
  UIWindowRewardReceiving::Payload MakePayload(const data::Rewards& rewards, bool isCounted = false);

  ui::IWindowsService& _windows;
  IValuableFlights& _flights;

 public:
  Scope scope;
};

}  // namespace game::currencies
