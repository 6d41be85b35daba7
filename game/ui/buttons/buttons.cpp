#include "engine/net/web.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/ads/api/ads.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/platform/api/language_window.hpp"
#include "game/player_data/api/settings_window.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"
#include "game/ui/buttons/ui_bridge.hpp"
#include "services/device/device.hpp"

// What buttons of several screens do. A template adds the component to its button.
namespace game::ui {
namespace {

class ButtonSettings final : public ActionButton {
 public:
  void Inject(IWindowsService& windows) { _windows = &windows; }

 private:
  void Execute() override { _windows->OpenInCurrentLayer<player_data::UIWindowSettings>(); }
  IWindowsService* _windows = nullptr;
};
COMPONENT(ButtonSettings);

class ButtonLanguage final : public ActionButton {
 public:
  void Inject(IWindowsService& windows) { _windows = &windows; }

 private:
  void Execute() override { _windows->OpenInHigherLayer<platform::UIWindowChangeLanguage>(); }
  IWindowsService* _windows = nullptr;
};
COMPONENT(ButtonLanguage);

class ButtonBackToLobby final : public Extends<ActionButton, IButtonBackToLobby> {
 public:
  void Inject(UIBridge& bridge, core::IGameStateMachine& states) {
    _bridge = &bridge;
    _states = &states;
  }
  void SetSpecificAction(std::function<void()> action) override { _specificAction = std::move(action); }

 private:
  void Execute() override {
    if (_specificAction) return _specificAction();
    _bridge->NotifyEpisodeExitEvent();
    _states->Enter<core::ILoadLobbySceneState>(std::make_shared<core::ClassicScreenPayload>());
  }
  std::function<void()> _specificAction;
  UIBridge* _bridge = nullptr;
  core::IGameStateMachine* _states = nullptr;
};
COMPONENT(ButtonBackToLobby);

class ButtonRestore final : public ActionButton {
 public:
  void Inject(shop::IPurchaseService& purchases) { _purchases = &purchases; }

 private:
  void Execute() override {
    scope.Start([this] { return _purchases->RestorePurchases(); });
  }
  shop::IPurchaseService* _purchases = nullptr;
};
COMPONENT(ButtonRestore);

class ButtonOpenURL final : public ActionButton {
 private:
  void Execute() override { OpenAddress(_url); }
  std::string _url;
  BOOST_DESCRIBE_CLASS(ButtonOpenURL, (), (), (), (_url))
};
COMPONENT(ButtonOpenURL);

/// The store's page, where the player can say what they think of the game.
class ButtonRateUs final : public ActionButton {
 public:
  void Inject(IDevice& device, IWindowsService& windows) { _device = &device, _windows = &windows; }

 private:
  void Execute() override {
    if (_device->IsOnline())
      _device->OpenStorePage();
    else
      _windows->OpenInHigherLayer<UIWindowWarning>(WarningType::error_no_internet);
  }
  IDevice* _device = nullptr;
  IWindowsService* _windows = nullptr;
};
COMPONENT(ButtonRateUs);

/// Only there where the player can choose anything.
class ButtonPrivacyPolicy final : public ActionButtonContinuous {
 public:
  void Inject(Optional<ads::IGdprService> consent) { _consent = consent; }
  void OnCreated() override {
    if (!_consent || !_consent->HasCmpFlow()) GetObject().SetActive(false);
  }

 private:
  Task<> ExecuteAsync(Token) override { return _consent->TryLoadAndShowCmpFlowAsync(); }
  Optional<ads::IGdprService> _consent;
};
COMPONENT(ButtonPrivacyPolicy);

/// Says what something that can be bought is good for. There is no button without a text.
class ButtonPurchasableGroupTooltip final : public ActionButton {
 public:
  void Inject(IUITooltip& tooltip) { _tooltip = &tooltip; }
  void OnCreated() override { GetObject().SetActive(!_localizationKey.empty()); }

 private:
  void Execute() override {
    TooltipModel model;
    model.Parent = GetObject();
    model.Canvas = GetObject().FindTopmost<Canvas>();
    const auto corners = GetTransform().GetWorldCorners();
    model.Position = (corners[0] + corners[3]) * 0.5f;
    model.PivotType = PivotType::TopCenter;
    model.Content.Key.Key = _localizationKey;
    scope.Start([this, model] { return _tooltip->ShowForSeconds(model, kSeconds); });
  }

  static constexpr float kSeconds = 8;
  std::string _localizationKey;
  BOOST_DESCRIBE_CLASS(ButtonPurchasableGroupTooltip, (), (), (), (_localizationKey))

  IUITooltip* _tooltip = nullptr;
};
COMPONENT(ButtonPurchasableGroupTooltip);

}  // namespace
}  // namespace game::ui
