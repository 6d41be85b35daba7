#pragma once
#include "engine/scene/world.hpp"
#include "game/analytics/api/shop_events.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/shop/api/shop.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/shop/present/free_present.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {

/// The shop, as a tab or in a window.
struct IShopScreen {
  virtual ~IShopScreen() = default;
  virtual void Focus(ShopBundle bundle) = 0;
};

/// Opens the shop: in the lobby it is a tab, elsewhere a window. Over a window it opens above it, and Back leads there
/// again.
class ShopFocus final : public Implements<IShopBundleFocus> {
 public:
  ShopFocus(World& world, const core::ICurrentGameStateProvider& states, ui::IWindowsService& windows)
      : _world(world), _states(states), _windows(windows) {}

  void OpenShopWindowAndFocusBundle(ShopBundle bundle) override {
    auto* navigation = _states.IsLobbyState() && _windows.AllClosedAndNotOpening()
                           ? _world.GetContainer().TryGet<lobby::INavigationService>()
                           : nullptr;
    if (navigation) {
      _wanted = bundle;
      navigation->NavigateTo(std::make_shared<core::LobbySceneStatePayload>(lobby::LobbyScreenType::Shop));
    } else if (_windows.IsTopmost<UIWindowShop>()) {
      _windows.GetTopmostWindow()->GetObject().Find<IShopScreen>()->Focus(bundle);
    } else {
      _windows.OpenInHigherLayer<UIWindowShop>({bundle});
    }
  }
  /// Once, for the tab that comes into view.
  ShopBundle TakeWanted() { return std::exchange(_wanted, ShopBundle::None); }

 private:
  World& _world;
  const core::ICurrentGameStateProvider& _states;
  ui::IWindowsService& _windows;
  ShopBundle _wanted = ShopBundle::None;
};

/// The shop's place in the lobby. It is marked while there is a present.
class ShopTab final : public Implements<lobby::ILobbyTab> {
 public:
  ShopTab(const FreePresent& present, analytics::IShopEventsTracker& tracker) : _present(present), _tracker(tracker) {}
  lobby::LobbyScreenType GetType() const override { return lobby::LobbyScreenType::Shop; }
  std::string_view GetTitle() const override { return "shop_tab"; }
  std::string_view GetIcon() const override { return "ui/shop-icon"; }
  std::string_view GetScreen() const override { return "ShopTab"; }
  bool IsMarked() const override { return _present.IsThere(); }
  Task<bool> Prepare(Token token) override {
    _tracker.ReportShopOpen(analytics::ShopPlacement::shop);
    return ILobbyTab::Prepare(std::move(token));
  }

 private:
  const FreePresent& _present;
  analytics::IShopEventsTracker& _tracker;
};

/// The way there from a level, for players who have been shown what coins are for.
class LevelShopButton final : public Implements<lobby::ILevelButton> {
 public:
  LevelShopButton(player_data::IUserDataProvider<tutorials::TutorialsStepsProgress>& lessons, const CoinMarket& market)
      : _lessons(lessons), _market(market) {}
  std::string_view GetTemplate() const override { return "LevelShopButton"; }
  bool IsActive() const override {
    return _lessons.GetData().HasCoinMarketDone || _market.HasSold() || !_market.IsEnabled();
  }
  const Property<bool>& IsMarked() const override { return _isMarked; }
  bool& IsUnfolded() override { return _isUnfolded; }
  bool IsAlwaysThere() const override { return true; }

 private:
  player_data::IUserDataProvider<tutorials::TutorialsStepsProgress>& _lessons;
  const CoinMarket& _market;
  Property<bool> _isMarked;
  bool _isUnfolded = false;
};

}  // namespace game::shop
