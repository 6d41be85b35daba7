#include "game/events/lobby/season_panel_view.hpp"

#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "game/ui/api/countdown.hpp"

namespace game::events {

COMPONENT(SeasonPanelView);

constexpr float kStepSeconds = 0.5f;
/// With the gifts of an event that runs.
constexpr float kHeight = 860, kLiveHeight = 1000;
/// Of what it says, beside a button and without one.
constexpr float kWidth = 490, kFullWidth = 998;

void SeasonPanelView::OnEnabled() {
  activeScope.Add(Every(0, kStepSeconds, [this] { Show(); }));
}

void SeasonPanelView::Setup(std::string name, std::function<void(const std::string&)> open) {
  _name = std::move(name);
  GetObject().SetName(_name);
  _title->SetLocalizationKey(FindRun().LocalizationKey);
  _picture->SetSprite(_pictures->GetSprite({_name, lobby::Placement::Rect}));
  for (auto& button : {_play, _download}) scope.Add(button->Clicked().Subscribe([this, open] { open(FindRun().ID); }));
  scope.Add(_extend->Clicked().Subscribe(
      [this] { scope.Start([this, event = &FindRun()] { return _end->OfferExtension(*event); }); }));
  for (std::size_t i = 0; auto& view : _medals->GetChildren())
    scope.Add(view->Find<Button>()->Clicked().Subscribe([this, i = i++, view = Ref(*view)] {
      _tooltip->Show(ui::TooltipAbove(*view, {"event_ranked_value", {_prizes->GetMedals(_name).at(i).Score}}));
    }));
  Show();
}

const EventConfigData& SeasonPanelView::FindRun() const {
  const auto runs = _events->GetRuns(_name);
  const auto run = std::ranges::find_if(runs, [this](auto* event) {
    return !_events->IsOver(*event) || _extension->IsRunning(*event) || _extension->IsOffered(*event);
  });
  return run == runs.end() ? *runs.back() : **run;
}

EventCard SeasonPanelView::Describe(const EventConfigData& event) const {
  using enum assets::AssetLoadStatus::Status;
  const auto content = _launcher->GetContentStatus(event);
  const DateTime now = _clock->GetServerTime();
  return DescribeCard(event, content, content == Loaded && _launcher->HasLevels(event), now,
                      {.IsSeen = _events->IsOver(event) && !event.Term.IsOver(now),
                       .ExtendedUntil = _extension->GetEnd(event),
                       .IsExtensionOffered = _extension->IsOffered(event)});
}

void SeasonPanelView::Show() {
  const auto& event = FindRun();
  const EventCard card = Describe(event);
  const std::pair said{card.Text, card.Next};
  if (std::exchange(_shown, said) != said) {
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
  const bool isAlone = card.Button == EventCard::Action::None && !card.IsDownloading;
  _state->transform.SetWidth(isAlone ? kFullWidth : kWidth);
  if (card.IsDownloading) _progress->SetProgress(_content->GetEventLoadStatus(_name).Progress.Get(), 0.3f);
  GetTransform().SetHeight(card.IsLive ? kLiveHeight : kHeight);
  _gifts->SetActive(card.IsLive);
  if (card.IsLive) ShowGifts(event);
  ShowMedals();
}

void SeasonPanelView::ShowGifts(const EventConfigData& event) {
  const auto& track = _stages->GetTrack(event);
  const int reached = track.GetReached(_events->ReadProgress(event).TotalFoundItemCount);
  const int all = int(track.GetStages().size());
  _stagesReached->SetCount(reached, all);
  _giftsText->SetLocalizationKey(reached < all ? "eventList_reward_hint" : "eventList_reward_completed", {},
                                 {reached, all});
}

void SeasonPanelView::ShowMedals() {
  const auto medals = _prizes->GetMedals(_name);
  for (std::size_t i = 0; auto& view : _medals->GetChildren()) {
    view->SetActive(i < medals.size());
    if (i < medals.size()) view->Need<Image>().SetSprite(FindSprite(medals[i].Name));
    ++i;
  }
}

}  // namespace game::events
