#include "game/devtools/login/login_installer.hpp"

#include "engine/container/lifecycle.hpp"
#include "engine/input/back_key.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text_field.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/login/devs_identifiers_provider.hpp"
#include "game/player_data/api/settings_window.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::devtools {
namespace {

/// Stays until a valid password was typed, or somebody closes it.
class DevModeLoginView final : public Component {
 public:
  void Inject(DevsIdentifiersProvider& developers, BackKey& backKey) {
    _developers = &developers;
    _backTaken = backKey.Take([this] { GetObject().Destroy(); });
  }

 private:
  void OnCreated() override {
    scope.Add(_close->Clicked().Subscribe([this] { GetObject().Destroy(); }));
    scope.Add(_login->Clicked().Subscribe([this] {
      _login->SetInteractable(false);
      scope.Start([this] { return TryPassword(); });
    }));
  }

  Task<> TryPassword() {
    if (co_await _developers->PasswordIsValid(_password->GetText())) GetObject().Destroy();
    _login->SetInteractable(true);
  }

  Ref<TextField> _password;
  Ref<Button> _login, _close;
  BOOST_DESCRIBE_CLASS(DevModeLoginView, (), (), (), (_password, _login, _close))

  DevsIdentifiersProvider* _developers = nullptr;
  std::shared_ptr<void> _backTaken;
};
COMPONENT(DevModeLoginView);

/// Puts the button into the settings window.
class DevModeSwitchButton final : public Implements<engine::IInitializable> {
 public:
  DevModeSwitchButton(World& world, ui::IWindowsService& windows, const DevsIdentifiersProvider& developers)
      : _world(world), _windows(windows), _developers(developers) {}

  void Initialize() override {
    _onOpened = _windows.WindowOpened().Subscribe([this](ui::BaseWindow& window) {
      if (!_developers.HasAccess() || !_windows.IsTopmost<player_data::UIWindowSettings>()) return;
      auto& button = _world.templates.Instantiate<Button>("DevModeSwitchButton", window.GetObject());
      button.scope.Add(button.Clicked().Subscribe([this] {
        if (!_view) _view = _world.templates.Instantiate("DevModeLoginView", _world.GetKept().GetRoot());
      }));
    });
  }

 private:
  World& _world;
  ui::IWindowsService& _windows;
  const DevsIdentifiersProvider& _developers;
  Ref<Object> _view;
  Subscription _onOpened;
};

}  // namespace

void LoginInstaller::Install(Container& container) {
  data::BindRemoteModel<DevsIdentifiersRemoteModel>(container);
  container.Bind<DevsIdentifiersProvider>().Self().Interfaces();
  container.Bind<DevModeSwitchButton>().Interfaces();
}

}  // namespace game::devtools
