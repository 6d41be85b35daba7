#include "game/events/lobby/events_screen.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/events/lobby/event_status.hpp"
#include "game/events/lobby/season_panel_view.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::events {
namespace {

/// All events, or one of them. The next visit begins where this one ends.
class EventsScreen final : public Component {
 public:
  void Inject(const EventsFacade& events, const EventExtension& extension, const core::IServerTimeProvider& clock,
              EventGameLauncher& launcher, EventsScreenState& state, EventEnd& end, MessageBroker& broker,
              tutorials::IOneTimeEventsProvider& once, const ui::IQuietMoment& quiet,
              ui::IErrorWindowOpenerService& errors, analytics::ILiveEventsTracker& tracker) {
    _events = &events, _launcher = &launcher, _state = &state, _end = &end, _broker = &broker, _once = &once;
    _quiet = &quiet, _errors = &errors, _tracker = &tracker, _extension = &extension;
    _clock = &clock;
  }

  void OnCreated() override {
    std::set<std::string> names;
    for (auto& [id, event] : _events->GetEvents()) {
      if (event.ContentStatus == data::ContentStatus::NotReady || !names.insert(event.Name).second) continue;
      GetWorld()
          .templates.Instantiate<SeasonPanelView>("SeasonPanelView", *_cards)
          .Setup(event.Name, [this](const std::string& chosen) {
            _tracker->TrackEventEnter(chosen);
            Open(chosen);
            _status->Greet();
          });
    }
    scope.Add(_back->Clicked().Subscribe([this] { Open({}); }));
    scope.Add(_status->Over().Subscribe([this] {
      Open({});
      if (!IsRunning()) _broker->Publish(MessageEventOver());
    }));
  }
  void OnEnabled() override {
    _broker->Publish(MessageEventsTabOpen());
    activeScope.Add(_state->Changed.Subscribe([this] { Open(_state->EventID); }));
    Open(_state->EventID);
    activeScope.Start([this] { return ShowNews(); });
  }

 private:
  /// An empty id leads to all of them. So does that of an event that has yet to be downloaded, until it is there.
  void Open(const std::string& eventId) {
    using enum assets::AssetLoadStatus::Status;
    const auto* event = _events->TryGetEvent(eventId);
    if (event && !std::ranges::count(_events->GetActiveEvents(), event) && !_extension->IsRunning(*event))
      event = nullptr;
    const bool isThere = event && _launcher->GetContentStatus(*event) == Loaded;
    _state->EventID = event ? event->ID : "";
    _list->SetActive(!isThere);
    _status->GetObject().SetActive(isThere);
    _back->GetObject().SetActive(isThere);
    if (isThere) {
      if (_clock->IsCertain().Get()) _once->Complete(GetLaunchEventId(event->ID));
      return _status->Show(*event);
    }
    Sort();
    if (event) activeScope.Start([this, event] { return Fetch(*event); });
  }

  Task<> Fetch(const EventConfigData& event) {
    using enum assets::AssetLoadStatus::Status;
    if (_launcher->GetContentStatus(event) == NotLoaded && !_errors->TryOpenNoInternetWindow())
      _launcher->Download(event, true);
    co_await While([&] { return _launcher->GetContentStatus(event) == Loading; });
    if (_state->EventID != event.ID) co_return;  // the player has chosen something else meanwhile
    Open(_launcher->GetContentStatus(event) == Loaded ? event.ID : "");
    _status->Greet();
  }

  /// What can be played comes first.
  void Sort() {
    auto cards = _cards->FindAll<SeasonPanelView>();
    std::ranges::stable_sort(cards, {}, &SeasonPanelView::GetOrder);
    for (auto* card : cards) card->GetObject().SetAsLastSibling();
  }

  /// Events that are over have something to say first. Some end while the player looks at them.
  Task<> ShowNews() {
    co_await ShowEnds();
    _status->Greet();
    for (;;) {
      co_await Delay(1);
      co_await ShowEnds();
    }
  }
  /// One after the other; but whoever is paying for a last level plays that before.
  Task<> ShowEnds() {
    co_await Until([this] { return _quiet->IsFree(); });
    for (auto due = _end->GetDue(); !due.empty(); due = _end->GetDue()) {
      co_await _status->ShowPassRewards(*due.front());  // it may have been paid for in the last minute
      co_await _end->Show(*due.front());
    }
  }

  Ref<Object> _list, _cards;
  Ref<EventStatusController> _status;
  Ref<Button> _back;
  BOOST_DESCRIBE_CLASS(EventsScreen, (), (), (), (_list, _cards, _status, _back))

  const EventsFacade* _events = nullptr;
  const EventExtension* _extension = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  EventGameLauncher* _launcher = nullptr;
  EventsScreenState* _state = nullptr;
  EventEnd* _end = nullptr;
  MessageBroker* _broker = nullptr;
  tutorials::IOneTimeEventsProvider* _once = nullptr;
  const ui::IQuietMoment* _quiet = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  analytics::ILiveEventsTracker* _tracker = nullptr;
};
COMPONENT(EventsScreen);

}  // namespace
}  // namespace game::events
