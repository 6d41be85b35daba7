#include "game/events/lobby/events_screen.hpp"

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/lobby/event_card.hpp"
#include "game/events/lobby/event_end.hpp"
#include "game/events/lobby/events_tab.hpp"
#include "game/events/shop/event_shop.hpp"
#include "game/events/stages/event_pass.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {
namespace {

/// The card of an event: what it is, when it runs, and a way into it.
class SeasonPanelView final : public Component {
 public:
  void Inject(const EventGameLauncher& launcher, const EventExtension& extension, EventEnd& end,
              assets::IEventContentLoader& content, const core::IServerTimeProvider& clock,
              const lobby::ISeasonPreviewSpriteProvider& pictures, ui::IErrorWindowOpenerService& errors) {
    _extension = &extension, _end = &end;
    _launcher = &launcher, _content = &content, _clock = &clock, _pictures = &pictures, _errors = &errors;
  }

  void OnEnabled() override {
    activeScope.Add(Every(0, kStepSeconds, [this] { Show(); }));
  }

  void Setup(const EventConfigData& event, std::function<void()> open) {
    _event = &event;
    GetObject().SetName(event.ID);
    _title->SetLocalizationKey(event.LocalizationKey);
    _picture->SetSprite(_pictures->GetSprite({event.ID, lobby::Placement::Rect}));
    scope.Add(_play->Clicked().Subscribe(open));
    scope.Add(_extend->Clicked().Subscribe([this] { scope.Start([this] { return _end->OfferExtension(*_event); }); }));
    scope.Add(_download->Clicked().Subscribe([this] {
      if (!_errors->TryOpenNoInternetWindow())
        scope.Start([this] { return _content->LoadEventContent(_event->ID, true); });
    }));
    Show();
  }
  EventCard Describe() const {
    using enum assets::AssetLoadStatus::Status;
    const auto content = _launcher->GetContentStatus(*_event);
    return DescribeCard(*_event, content, content == Loaded && _launcher->HasLevel(*_event), _clock->GetServerTime(),
                        {_extension->GetEnd(*_event), _extension->IsOffered(*_event)});
  }

 private:
  static constexpr double kStepSeconds = 0.5;

  void Show() {
    const EventCard card = Describe();
    if (std::exchange(_shown, card.Text) != card.Text) {
      _text->SetLocalizationKey(card.Text.Key, {}, card.Text.Args);
      auto& countdown = _text->GetObject().Need<ui::Countdown>();
      card.Next.IsSet() ? countdown.CountTo({.Time = card.Next, .IsServerTimeBased = true}) : countdown.Stop();
    }
    _icon->SetSprite(FindSprite(card.Icon));
    _plate->SetColor(card.TextColor);
    _live->SetActive(card.IsLive);
    _veil->SetActive(!card.IsLive);
    _play->GetObject().SetActive(card.Button == EventCard::Action::Open);
    _download->GetObject().SetActive(card.Button == EventCard::Action::Download);
    _extend->GetObject().SetActive(card.Button == EventCard::Action::Extend);
    _progress->GetObject().SetActive(card.IsDownloading);
    if (card.IsDownloading) _progress->SetProgress(_content->GetEventLoadStatus(_event->ID).Progress.Get(), 0.3f);
  }

  Ref<LocalizedText> _title, _text;
  Ref<Image> _picture, _icon, _plate;
  Ref<Object> _live, _veil;
  Ref<Button> _play, _download, _extend;
  Ref<ProgressBar> _progress;
  BOOST_DESCRIBE_CLASS(SeasonPanelView, (), (), (),
                       (_title, _text, _picture, _icon, _plate, _live, _veil, _play, _download, _extend, _progress))

  const EventGameLauncher* _launcher = nullptr;
  const EventExtension* _extension = nullptr;
  EventEnd* _end = nullptr;
  assets::IEventContentLoader* _content = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  const EventConfigData* _event = nullptr;
  data::LocalizationKey _shown;
};
COMPONENT(SeasonPanelView);

/// A box of the day: how fast a level has to be for it, and what lies in it.
class UIChallengeBoxView final : public Component {
 public:
  void Inject(ui::IUITooltip& tooltip) { _tooltip = &tooltip; }
  void OnCreated() override {
    scope.Add(_button->Clicked().Subscribe([this] {
      auto tooltip = ui::TooltipAbove(GetObject(), {});
      tooltip.Rewards = _rewards;
      _tooltip->Show(tooltip);
    }));
  }

  void Show(const ChallengeBoxStatus& box, int tier, int seconds, bool isForPass) {
    _rewards = box.ChallengeBox.rewards;
    for (int star = 0; auto& view : _stars->GetChildren()) view->SetActive(star++ < tier);
    const bool isClaimed = box.IsClaimed();
    _box->SetAlpha(isClaimed ? 0.5f : 1);
    _done->SetActive(isClaimed);
    _pass->SetActive(!isClaimed && isForPass);
    _time->GetObject().SetActive(!isClaimed && !isForPass);
    if (seconds % 60)
      _time->SetLocalizationKey("event_box_clock", {}, {fmt::format("{:02}:{:02}", seconds / 60, seconds % 60)});
    else
      _time->SetLocalizationKey("event_box_minutes", {}, {seconds / 60});
  }

 private:
  Ref<LocalizedText> _time;
  Ref<CanvasGroup> _box;
  Ref<Object> _stars, _done, _pass;
  Ref<Button> _button;
  BOOST_DESCRIBE_CLASS(UIChallengeBoxView, (), (), (), (_time, _box, _stars, _done, _pass, _button))

  ui::IUITooltip* _tooltip = nullptr;
  data::Rewards _rewards;
};
COMPONENT(UIChallengeBoxView);

/// An event that runs: what the player has of it, and the way into the next level.
class EventStatusController final : public Component {
 public:
  void Inject(EventsFacade& events, ChallengeBoxes& boxes, EventGameLauncher& launcher, EventsTab::Tickets& tickets,
              const core::IServerTimeProvider& clock, const lobby::ISeasonPreviewSpriteProvider& pictures,
              const currencies::IValuablesAssetsProvider& valuables, ui::IUITooltip& tooltip, const EventStages& stages,
              EventRanking& ranking, EventPass& pass, const EventExtension& extension, const EventShop& shop,
              Optional<shop::IShopBundleFocus> shopWindow, ui::IWindowsService& windows) {
    _events = &events, _boxes = &boxes, _launcher = &launcher, _tickets = &tickets, _clock = &clock;
    _pictures = &pictures, _valuables = &valuables, _tooltip = &tooltip, _stages = &stages, _ranking = &ranking;
    _pass = &pass, _extension = &extension, _shop = &shop, _shopWindow = shopWindow, _windows = &windows;
  }
  void OnCreated() override {
    scope.Add(_ticketButton->Clicked().Subscribe([this] { ExplainTickets(); }));
    scope.Add(_gifts->Clicked().Subscribe(
        [this] { _windows->OpenInHigherLayer<UIWindowEventReward>(_pass->Show(*_event)); }));
    scope.Add(_place->Clicked().Subscribe([this] { _windows->OpenInHigherLayer<UIWindowEventsRanking>(_event->ID); }));
    scope.Add(_pass->Bought().Subscribe([this] {
      if (!IsRunning()) return;
      ShowDay();
      activeScope.Start([this] { return ShowPassRewards(); });
    }));
  }
  void OnEnabled() override {
    activeScope.Add(Every(1, 1, [this] {
      if (_event && _clock->GetServerTime().Date() != _day) ShowDay();
    }));
  }

  void Show(const EventConfigData& event) {
    _event = &event;
    _name->SetLocalizationKey(event.LocalizationKey);
    _picture->SetSprite(_pictures->GetSprite({event.ID, lobby::Placement::Rect}));
    const TicketsType type = _events->GetTickets(event);
    _ticket->SetSprite(_valuables->GetAmountSprite(type));
    activeScope.Add(_tickets->GetData().GetReactiveProperty(type).Bind(
        [this](int count) { _ticketCount->SetText(fmt::format("{}", count)); }));
    _isExtended = _extension->IsRunning(event);
    _ticketButton->GetObject().SetActive(!_isExtended);
    _place->SetInteractable(!_isExtended);
    _time->CountTo({.Time = _extension->GetLastMoment(event), .IsServerTimeBased = true}, [this] { _over.Emit(); });
    ShowDay();
  }
  /// Whoever comes hears first of golden gifts that have arrived meanwhile, and of tickets.
  void Greet() {
    if (!IsRunning()) return;
    activeScope.Start([this]() -> Task<> {
      co_await ShowPassRewards();
      ExplainTickets();
    });
  }
  /// The term is over while the player looks at it.
  const Signal<>& Over() const { return _over; }

 private:
  /// To somebody who has none.
  void ExplainTickets() {
    if (!_isExtended && !_tickets->GetData().GetAmount(_events->GetTickets(*_event)))
      _tooltip->Show(ui::TooltipAbove(_ticketButton->GetObject(), {"ticket_hint"}));
  }
  /// Each day has another level, and new boxes.
  void ShowDay() {
    _day = _clock->GetServerTime().Date();
    ShowPlay();
    ShowBoxes();
    ShowProgress();
    _offer->SetActive(_events->IsPassBought(*_event) && !_isExtended && _shopWindow && _shop->GetOffer());
  }

  void ShowProgress() {
    const auto& track = _stages->GetTrack(*_event);
    _gifts->GetObject().SetActive(!track.GetStages().empty());
    if (!track.GetStages().empty()) {
      const int found = _events->GetProgress(*_event).TotalFoundItemCount;
      const auto& stage = track.GetCurrent(found);
      _stage->SetText(std::to_string(stage.Number));
      _found->SetCount(std::min(found - stage.Points + stage.Size, stage.Size), stage.Size);
    }
    _placeNumber->SetText(std::to_string(EventRanking::GetPlace(_ranking->GetRows(*_event))));
  }
  /// What the pass adds to the stages that were reached before.
  Task<> ShowPassRewards() {
    if (auto paid = _pass->TakePaid(*_event); !paid.Stages.empty())
      co_await _windows->Show<UIWindowEventPassReward>(paid);
  }

  /// Only what can be played is offered.
  void ShowPlay() {
    _play->SetActive(_launcher->HasLevel(*_event));
    using currencies::PurchasePayment;
    _play->Find<currencies::IPurchaseButton>(Search::All)
        ->SetModel({.Payment = _isExtended ? PurchasePayment::CreateForFree("play_btn")
                                           : PurchasePayment::CreateForAdIfTicketsNotEnough(
                                                 _events->GetPrice(*_event), ads::RewardedAdContext::season_event_start,
                                                 "event_play_btn"),
                    .Reward = {.OnPaid = [launcher = _launcher, id = _event->ID] { launcher->Launch(id); }}});
  }

  void ShowBoxes() {
    const auto& boxes = _boxes->GetBoxes(*_event);
    const auto& variables = _events->GetVariables();
    const int seconds[]{variables.ChallengeTime1, variables.ChallengeTime2, variables.ChallengeTime3};
    const auto views = _boxViews->FindAll<UIChallengeBoxView>(Search::All);
    for (std::size_t i = 0; i < views.size(); ++i)
      views[i]->Show(boxes.at(i), int(i) + 1, seconds[i], i + 1 == views.size() && !_events->IsPassBought(*_event));
  }

  Ref<LocalizedText> _name;
  Ref<ui::Countdown> _time;
  Ref<Text> _ticketCount, _stage, _placeNumber;
  Ref<ProgressBar> _found;
  Ref<Image> _picture, _ticket;
  Ref<Button> _ticketButton, _gifts, _place;
  Ref<Object> _play, _boxViews, _offer;
  BOOST_DESCRIBE_CLASS(EventStatusController, (), (), (),
                       (_name, _time, _ticketCount, _stage, _placeNumber, _found, _picture, _ticket, _ticketButton,
                        _gifts, _place, _play, _boxViews, _offer))

  EventsFacade* _events = nullptr;
  ChallengeBoxes* _boxes = nullptr;
  EventGameLauncher* _launcher = nullptr;
  EventsTab::Tickets* _tickets = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
  const currencies::IValuablesAssetsProvider* _valuables = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  const EventStages* _stages = nullptr;
  EventRanking* _ranking = nullptr;
  EventPass* _pass = nullptr;
  const EventExtension* _extension = nullptr;
  const EventShop* _shop = nullptr;
  Optional<shop::IShopBundleFocus> _shopWindow;
  ui::IWindowsService* _windows = nullptr;
  const EventConfigData* _event = nullptr;
  DateTime _day;
  bool _isExtended = false;
  Signal<> _over;
};
COMPONENT(EventStatusController);

/// All events, or one of them. The next visit begins where this one ends.
class EventsScreen final : public Component {
 public:
  void Inject(const EventsFacade& events, const EventExtension& extension, const EventGameLauncher& launcher,
              EventsScreenState& state, EventEnd& end, MessageBroker& broker, tutorials::IOneTimeEventsProvider& once,
              const ui::IQuietMoment& quiet, analytics::ILiveEventsTracker& tracker) {
    _events = &events, _launcher = &launcher, _state = &state, _end = &end, _broker = &broker, _once = &once;
    _quiet = &quiet, _tracker = &tracker, _extension = &extension;
  }

  void OnCreated() override {
    for (auto& [id, event] : _events->GetEvents()) {
      if (event.ContentStatus == data::ContentStatus::NotReady) continue;
      auto& card = GetWorld().templates.Instantiate<SeasonPanelView>("SeasonPanelView", *_cards);
      card.Setup(event, [this, id = id] {
        _tracker->TrackEventEnter(id);
        Open(id);
        _status->Greet();
      });
    }
    scope.Add(_back->Clicked().Subscribe([this] { Open({}); }));
    scope.Add(_status->Over().Subscribe([this] {
      Open({});
      if (!IsRunning()) return _broker->Publish(MessageEventOver());
      activeScope.Start([this] { return ShowNews(); });
    }));
  }
  void OnEnabled() override {
    _broker->Publish(MessageEventsTabOpen());
    Open(_state->EventID);
    activeScope.Start([this] { return ShowNews(); });
  }

 private:
  /// An empty id leads to all of them.
  void Open(std::string eventId) {
    const auto* event = _events->TryGetEvent(eventId);
    const bool isOne = event &&
                       (std::ranges::count(_events->GetActiveEvents(), event) || _extension->IsRunning(*event)) &&
                       _launcher->GetContentStatus(*event) == assets::AssetLoadStatus::Status::Loaded;
    _state->EventID = isOne ? eventId : "";
    _list->SetActive(!isOne);
    _status->GetObject().SetActive(isOne);
    _back->GetObject().SetActive(isOne);
    if (!isOne) return Sort();
    _once->Complete(GetLaunchEventId(eventId));
    _status->Show(*event);
  }

  /// What can be played comes first.
  void Sort() {
    auto cards = _cards->FindAll<SeasonPanelView>();
    std::ranges::stable_sort(cards, {}, [](auto* card) { return card->Describe().Order; });
    for (auto* card : cards) card->GetObject().SetAsLastSibling();
  }

  /// Events that are over have something to say first, one after the other; but whoever is paying for a last level
  /// plays that before.
  Task<> ShowNews() {
    co_await Until([this] { return _quiet->IsFree(); });
    for (auto due = _end->GetDue(); !due.empty(); due = _end->GetDue()) co_await _end->Show(*due.front());
    _status->Greet();
  }

  Ref<Object> _list, _cards;
  Ref<EventStatusController> _status;
  Ref<Button> _back;
  BOOST_DESCRIBE_CLASS(EventsScreen, (), (), (), (_list, _cards, _status, _back))

  const EventsFacade* _events = nullptr;
  const EventExtension* _extension = nullptr;
  const EventGameLauncher* _launcher = nullptr;
  EventsScreenState* _state = nullptr;
  EventEnd* _end = nullptr;
  MessageBroker* _broker = nullptr;
  tutorials::IOneTimeEventsProvider* _once = nullptr;
  const ui::IQuietMoment* _quiet = nullptr;
  analytics::ILiveEventsTracker* _tracker = nullptr;
};
COMPONENT(EventsScreen);

}  // namespace
}  // namespace game::events
