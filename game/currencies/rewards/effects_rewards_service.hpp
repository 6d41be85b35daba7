#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::ui {
struct IWindowsService;
}

namespace game::currencies {

class EffectsRewardsService final : public Implements<IEffectsRewardsService> {
 public:
  explicit EffectsRewardsService(ui::IWindowsService& windows) : _windows(windows) {}

  Task<> PlayReceive(data::Rewards rewards, std::function<void()> onEndAnimation = {}) override;

 private:
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::currencies
