/*
 * Shows one season's poster, its release date and a button whose meaning depends on two things:
 * whether the player has a hook for the season, and whether the device allows notifications.
 * Opening fills the window and starts a loop that watches the permission. A press goes through
 * Choose, which changes the hook or opens the settings, and ShowChoice then redraws the button
 * from the current state. The hooks themselves live in SeasonReleaseHooks, so the window keeps no
 * copy of them.
 */
#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/messages.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/platform/notifications/season_releases.hpp"
#include "game/ui/api/window.hpp"
#include "services/notifications/notifications.hpp"

namespace game::platform {
namespace {

class SeasonReleaseWindow final : public ui::PayloadWindow<UIWindowSeasonReleaseNotification::Payload> {
 public:
  // Has to run before OnOpening, which uses these pointers without checking them.
  void Inject(SeasonReleaseHooks& hooks, INotifications& notifications, ILocalizationProvider& texts,
              const data::IRemoteModelProvider<SeasonsReleaseRemoteModel>& releases,
              const core::ILocalTimeProvider& clock, MessageBroker& messages) {
    _hooks = &hooks, _notifications = &notifications, _texts = &texts, _releases = &releases, _clock = &clock;
    _messages = &messages;
  }

 private:
  void OnOpening(const Payload& payload) override {
    // Set first, because the poster, the date and the choice all go by it.
    _season = payload.SeasonID;
    _poster->Show(_season);
    ShowDate(_texts->GetLocalizationTextByKey(payload.SeasonNameLocalizationKey));
    ShowChoice();
    scope.Add(_button->Find<Button>()->Clicked().Subscribe([this] {
      // Goes out on each press before the choice is made, so cancelling and opening the settings
      // are reported too.
      _messages->Publish(core::MessagePlacement("msg_season_release_notification_requested_" + _season));
      Choose();
    }));
    scope.Start([this] { return FollowPermission(); });
  }

  void ShowDate(const std::string& season) {
    const auto date = _releases->GetModel().GetReleaseDate(_season);
    // The date without its hour is compared with the present moment. A season due today at 18:00
    // therefore counts as passed from midnight on, and gets the same text as one without a date.
    if (!date || date->Date() <= _clock->GetLocalTime())
      return _available->SetLocalizationKey("upd_season_soon_desc", {}, {season});
    // The keys have two digits: March is looked up as "03_month".
    const std::string month = _texts->GetLocalizationTextByKey(fmt::format("{:02}_month", date->Month()));
    _available->SetArgumentsToLocalizationText(
        {season, fmt::format("{:02}", date->Day()), month, fmt::format("{:04}", date->Year())});
  }

  /// A device that can't tell shows none.
  bool AreAllowed() const {
    try {
      return _notifications->AreAllowed();
    } catch (const std::exception&) {
      return false;
    }
  }

  /// The player may come back from the device's settings.
  Task<> FollowPermission() {
    constexpr double kInterval = 0.3;
    for (;;) {
      // Read before and after the pause, so the button is redrawn only when the answer has
      // changed. The loop has no end of its own and runs in the window's scope.
      const bool areAllowed = AreAllowed();
      co_await Delay(kInterval);
      if (areAllowed != AreAllowed()) ShowChoice();
    }
  }

  void ShowChoice() {
    // The hook outweighs the permission: a player who has one can cancel it even when
    // notifications are off, and sees no hint. Without a hook, the permission decides between
    // notifying and opening the settings.
    const bool isHooked = _hooks->HasNotificationHook(_season), areAllowed = AreAllowed();
    const char* text = isHooked ? "upd_btn_cancel" : areAllowed ? "upd_btn_notify" : "upd_btn_open_settings";
    // The style also names the sprite, so "button-green" needs a sprite "ui/button-green".
    const std::string style = isHooked ? "button-orange" : areAllowed ? "button-green" : "button-blue";
    _button->Find<LocalizedText>()->SetLocalizationKey(text);
    _button->Find<Text>()->SetStyle(style);
    _button->Need<Image>().SetSprite(FindSprite("ui/" + style));
    _bell->SetActive(isHooked);
    _disabledHint->SetActive(!isHooked && !areAllowed);
  }

  // Opening the settings returns without a redraw, because nothing has changed yet.
  // FollowPermission updates the button if the player grants the permission there, and a further
  // press is then needed to add the hook.
  void Choose() {
    if (_hooks->HasNotificationHook(_season))
      _hooks->RemoveNotificationHook(_season);
    else if (AreAllowed())
      _hooks->AddNotificationHook(_season);
    else
      return _notifications->OpenSettings();
    ShowChoice();
  }

  Ref<LocalizedText> _available;
  Ref<lobby::ISeasonPoster> _poster;
  Ref<Object> _button, _bell, _disabledHint;
  BOOST_DESCRIBE_CLASS(SeasonReleaseWindow, (PayloadWindow<Payload>), (), (),
                       (_available, _poster, _button, _bell, _disabledHint))

  SeasonReleaseHooks* _hooks = nullptr;
  INotifications* _notifications = nullptr;
  ILocalizationProvider* _texts = nullptr;
  const data::IRemoteModelProvider<SeasonsReleaseRemoteModel>* _releases = nullptr;
  const core::ILocalTimeProvider* _clock = nullptr;
  MessageBroker* _messages = nullptr;
  std::string _season;
};
COMPONENT(SeasonReleaseWindow);

}  // namespace
}  // namespace game::platform
