#include "game/events/lobby/event_launch_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/scene.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"

namespace game::events {
namespace {

/// An event has begun. Its button leads to it.
class EventLaunchWindow final : public ui::PayloadWindow<UIWindowEventLaunch::Payload> {
 public:
  void Inject(const EventsFacade& events, const characters::IWardrobeItemsFacade& wardrobe, EventsScreenState& state) {
    _events = &events, _wardrobe = &wardrobe, _state = &state;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const auto& event = _events->GetEvents().at(payload.EventID);
    _podium->Show(event.GetPodium());
    _figure->ChangeConcretes(_wardrobe->GetRandomCharacter({event.Name}));
    _description->SetLocalizationKey("event_start_window_event_desc");
    _description->SetLocalizedArgumentToText("0", event.LocalizationKey);
    _time->CountTo({.Time = event.Term.EndDate, .IsServerTimeBased = true});
    scope.Add(_play->Clicked().Subscribe([this, id = payload.EventID] {
      _state->EventID = id;
      _state->Changed.Emit();
      if (auto* navigation = GetScene().GetContainer().TryGet<lobby::INavigationService>())
        navigation->NavigateTo(std::make_shared<core::LobbySceneStatePayload>(lobby::LobbyScreenType::Events));
      Close();
    }));
  }
  void OnOpenAnimFinished() override { _figure->Play(characters::CharacterClip::Happiness); }

  Ref<LatePicture> _podium;
  Ref<characters::ICharacterView> _figure;
  Ref<LocalizedText> _description;
  Ref<ui::Countdown> _time;
  Ref<Button> _play;
  BOOST_DESCRIBE_CLASS(EventLaunchWindow, (PayloadWindow<Payload>), (), (),
                       (_podium, _figure, _description, _time, _play))

  const EventsFacade* _events = nullptr;
  const characters::IWardrobeItemsFacade* _wardrobe = nullptr;
  EventsScreenState* _state = nullptr;
};
COMPONENT(EventLaunchWindow);

}  // namespace

Task<bool> EventLaunch::TryOpenEventLaunchWindow() {
  constexpr double kArrivalSeconds = 1.5;  // first the player sees where they are, such as in a new season
  const auto event = _events.CanLaunch();
  const auto isNews = [&] { return event && _clock.IsCertain().Get() && !_once.IsCompleted(GetLaunchEventId(*event)); };
  if (!isNews()) co_return false;
  co_await Delay(kArrivalSeconds);
  co_await Until([this] { return _windows.AllClosedAndNotOpening(); });
  if (!isNews()) co_return false;  // they have found it themselves
  _once.Complete(GetLaunchEventId(*event));
  _launcher.Download(_events.GetEvents().at(*event), false);
  co_return co_await _windows.Show<UIWindowEventLaunch>({*event});
}

}  // namespace game::events
