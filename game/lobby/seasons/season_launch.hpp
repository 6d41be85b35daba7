#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

class SeasonLaunch final : public Implements<ISeasonLaunch> {
 public:
  SeasonLaunch(World& world, ui::IWindowsService& windows, IGameplayStartService& game,
               const data::ISeasonConfigsProvider& seasons, const ISeasonPreviewState& states,
               player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
               const currencies::IEnergyPriceProvider& prices, currencies::IRewardExchanger& exchanger)
      : _world(world),
        _windows(windows),
        _game(game),
        _seasons(seasons),
        _states(states),
        _progress(progress),
        _prices(prices),
        _exchanger(exchanger) {}

  currencies::PurchaseModel CreatePurchase(const std::string& seasonId) override;
  void Launch(const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) override;

 private:
  /// Nothing where it can't be played now.
  std::optional<currencies::PurchasePayment> TryGetPayment(const std::string& seasonId) const;
  void Start(const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask);
  void ShowCard(const std::string& seasonId);
  void CloseWindowAndThen(std::function<void()> action);

  World& _world;
  ui::IWindowsService& _windows;
  IGameplayStartService& _game;
  const data::ISeasonConfigsProvider& _seasons;
  const ISeasonPreviewState& _states;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _progress;
  const currencies::IEnergyPriceProvider& _prices;
  currencies::IRewardExchanger& _exchanger;

 public:
  Scope scope;
};

}  // namespace game::lobby
