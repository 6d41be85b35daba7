#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/core/api/clocks.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"
#include "game/ui/windows/delayed_ui_button.hpp"

namespace game::ui {
namespace {

/// A question that the player accepts with a button, or declines by closing it. What can't be declined only tells
/// something.
class ModalWindow final : public PayloadWindow<ModalWindowPayload> {
 public:
  void Inject(core::IServerTimeProvider& clock, IWindowsService& windows) {
    _clock = &clock;
    _windows = &windows;
  }

 private:
  void OnOpening(const ModalWindowPayload& payload) override {
    _contentText->SetLocalizationKey(payload.ContentKey);
    if (!payload.AcceptKey.empty())
      _acceptButton->GetObject().FindChild("label")->Need<LocalizedText>().SetLocalizationKey(payload.AcceptKey);
    _acceptButton->ShowAfter(payload.AcceptDelaySeconds);
    scope.Add(_acceptButton->GetObject().Need<Button>().Clicked().Subscribe([this, payload] { Accept(payload); }));
    if (!payload.HideCloseButton) return;
    GetObject().FindChild("close")->SetActive(false);
    _icon->SetSprite(FindSprite("ui/info-icon"));
  }

  /// What follows is up to the caller, also whether this window closes.
  void Accept(const ModalWindowPayload& payload) {
    if (payload.OnAcceptInternetRequired && !_clock->IsSynced().Get())
      _windows->OpenInCurrentLayer<UIWindowWarning>(WarningType::error_no_internet);
    else if (payload.OnAccept)
      payload.OnAccept();
  }

  Ref<LocalizedText> _contentText;
  Ref<DelayedUIButton> _acceptButton;
  Ref<Image> _icon;
  BOOST_DESCRIBE_CLASS(ModalWindow, (PayloadWindow<ModalWindowPayload>), (), (), (_contentText, _acceptButton, _icon))

  core::IServerTimeProvider* _clock = nullptr;
  IWindowsService* _windows = nullptr;
};
COMPONENT(ModalWindow);

}  // namespace
}  // namespace game::ui
