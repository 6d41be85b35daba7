#include "game/events/lobby/event_status.hpp"

#include "engine/async/timers.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "game/core/api/timers.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {

COMPONENT(EventStatusController);

namespace {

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
      _time->SetLocalizationKey("event_box_clock", {}, {core::ToClock(seconds)});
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

}  // namespace

void EventStatusController::OnCreated() {
  scope.Add(_ticketButton->Clicked().Subscribe([this] { ExplainTickets(); }));
  scope.Add(
      _gifts->Clicked().Subscribe([this] { _windows->OpenInHigherLayer<UIWindowEventReward>(_pass->Show(*_event)); }));
  scope.Add(_place->Clicked().Subscribe([this] { _windows->OpenInHigherLayer<UIWindowEventsRanking>(_event->ID); }));
  scope.Add(_pass->Bought().Subscribe([this] {
    if (!IsRunning()) return;
    ShowDay();
    activeScope.Start([this] { return ShowPassRewards(*_event); });
  }));
}

void EventStatusController::OnEnabled() {
  activeScope.Add(Every(1, 1, [this] {
    if (!_event) return;
    if (_clock->GetServerTime().Date() != _day) ShowDay();
    ShowOffer();
  }));
}

void EventStatusController::Show(const EventConfigData& event) {
  _event = &event;
  _name->SetLocalizationKey(event.LocalizationKey);
  _picture->SetSprite(_pictures->GetSprite({event.Name, lobby::Placement::Rect}));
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

void EventStatusController::Greet() {
  if (!IsRunning()) return;
  activeScope.Start([this]() -> Task<> {
    co_await ShowPassRewards(*_event);
    ExplainTickets();
  });
}

void EventStatusController::ExplainTickets() {
  if (!_isExtended && !_tickets->GetData().GetAmount(_events->GetTickets(*_event)))
    _tooltip->Show(ui::TooltipAbove(_ticketButton->GetObject(), {"ticket_hint"}));
}

void EventStatusController::ShowDay() {
  _day = _clock->GetServerTime().Date();
  ShowPlay();
  ShowBoxes();
  ShowProgress();
  ShowOffer();
}

void EventStatusController::ShowProgress() {
  const auto& track = _stages->GetTrack(*_event);
  _gifts->GetObject().SetActive(!track.GetStages().empty());
  if (!track.GetStages().empty())
    _progress->Show(track, _events->GetProgress(*_event).TotalFoundItemCount, _events->IsPassBought(*_event));
  _placeNumber->SetText(std::to_string(_ranking->GetPlace(*_event)));
}

void EventStatusController::ShowOffer() {
  _offer->SetActive(_events->IsPassBought(*_event) && !_isExtended && _shopWindow && _shop->GetOffer());
}

Task<> EventStatusController::ShowPassRewards(const EventConfigData& event) {
  if (auto paid = _pass->TakePaid(event); !paid.Stages.empty()) co_await _windows->Show<UIWindowEventPassReward>(paid);
}

void EventStatusController::ShowPlay() {
  _play->SetActive(_launcher->HasLevels(*_event));
  using currencies::PurchasePayment;
  _play->Find<currencies::IPurchaseButton>(Search::All)
      ->SetModel({.Payment = _isExtended ? PurchasePayment::CreateForFree("play_btn")
                                         : PurchasePayment::CreateForAdIfTicketsNotEnough(
                                               _events->GetPrice(*_event), ads::RewardedAdContext::season_event_start,
                                               "event_play_btn"),
                  .Reward = {.OnPaid = [launcher = _launcher, id = _event->ID] { launcher->Launch(id); }}});
}

void EventStatusController::ShowBoxes() {
  const auto& boxes = _boxes->GetBoxes(*_event);
  const auto& variables = _events->GetVariables();
  const int seconds[]{variables.ChallengeTime1, variables.ChallengeTime2, variables.ChallengeTime3};
  const auto views = _boxViews->FindAll<UIChallengeBoxView>(Search::All);
  for (std::size_t i = 0; i < views.size(); ++i)
    views[i]->Show(boxes.at(i), int(i) + 1, seconds[i], i + 1 == views.size() && !_events->IsPassBought(*_event));
}

}  // namespace game::events
