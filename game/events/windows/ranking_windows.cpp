#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/late_picture.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/text_field.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/events/windows/ranking_row_view.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {

COMPONENT(RankingRowView);

/// So many places have medals of their own, which say which they are.
constexpr int kNumberedMedals = 3;
/// Of gold, silver and bronze, and everybody else's.
constexpr Color kPapers[] = {{1, 0.85f, 0.46f}, {0.82f, 0.87f, 0.95f}, {0.96f, 0.76f, 0.58f}, {}};

static void DressAs(const RankingRow& row, characters::ICharacterView& figure) {
  row.IsPlayer ? figure.Restore() : figure.ChangeConcretes(row.Clothes);
}

void RankingRowView::OnCreated() {
  scope.Add(_medalButton->Clicked().Subscribe([this] {
    const int kind = std::min(_shownPlace, kNumberedMedals + 1);
    _tooltip->Show(ui::TooltipAbove(_medalButton->GetObject(), {fmt::format("event_rankings_badge_{}", kind)}));
  }));
  scope.Add(_gift->Clicked().Subscribe([this] {
    auto tooltip = ui::TooltipAbove(_gift->GetObject(), {"event_ranking_reward_tooltip", {_shownPlace}});
    tooltip.Rewards = _rewards;
    _tooltip->Show(tooltip);
  }));
}

void RankingRowView::Show(const EventConfigData& event, int place, const RankingRow& row) {
  const auto* prize = _prizes->TryGet(event.Name, place);
  _shownPlace = place;
  _rewards = prize ? prize->rewards : data::Rewards();
  _gift->GetObject().SetActive(!_rewards.empty());
  const bool hasMedal = prize && prize->HasAsset();
  _medalButton->GetObject().SetActive(hasMedal);
  if (hasMedal) _medal->SetSprite(FindSprite(prize->assetName));
  _place->GetObject().SetActive(!hasMedal || place > kNumberedMedals);
  _place->SetText(std::to_string(place));
  _name->SetText(row.Name);
  _points->SetText(std::to_string(row.Points));
  _player->SetActive(row.IsPlayer);
  _paper->SetColor(kPapers[std::size_t(std::min(place, kNumberedMedals + 1) - 1)]);
  DressAs(row, *_portrait);
}

namespace {

/// Everybody, with the player in sight, who can change name and clothes.
class EventsRankingWindow final : public ui::PayloadWindow<std::string> {
 public:
  void Inject(const EventsFacade& events, EventRanking& ranking, const ui::IWindowsService& windows) {
    _events = &events, _ranking = &ranking, _windows = &windows;
  }

 private:
  void OnOpening(const std::string& eventId) override {
    _event = _events->TryGetEvent(eventId);
    if (!_event) return;
    _place->Show(_event->GetPodium());
    _title->SetLocalizationKey(_event->LocalizationKey);
    _time->CountTo({.Time = _event->Term.EndDate, .IsServerTimeBased = true});
    scope.Add(_windows->WindowBeginClosing().Subscribe([this](auto&) { Show(); }));  // of the wardrobe
    _name->SetTextSilently(_ranking->GetName());
    scope.Add(_name->Ended().Subscribe([this](const std::string& name) {
      _ranking->SetName(name);
      _name->SetTextSilently(_ranking->GetName());
      Show();
    }));
    _list->Setup([this] { return int(_rows.size()); },
                 [this](int index, Object& cell, Bag&) {
                   cell.Need<RankingRowView>().Show(*_event, index + 1, _rows.at(std::size_t(index)));
                 });
    Show();
    _list->JumpTo(std::max(0, EventRanking::GetPlace(_rows) - 3));
  }
  void Show() {
    _rows = _ranking->GetRows(*_event);
    _list->Refresh();
    for (std::size_t i = 0; auto& winner : _winners->GetChildren()) {
      winner->SetActive(i < _rows.size());
      if (i < _rows.size()) ShowWinner(_rows[i], *winner);
      ++i;
    }
  }
  static void ShowWinner(const RankingRow& row, Object& winner) {
    DressAs(row, *winner.Find<characters::ICharacterView>(Search::All));
    winner.FindPath("name/text")->Need<Text>().SetText(row.Name);
  }

  Ref<RecyclingList> _list;
  Ref<TextField> _name;
  Ref<LatePicture> _place;
  /// From the first on.
  Ref<Object> _winners;
  Ref<LocalizedText> _title;
  Ref<ui::Countdown> _time;
  BOOST_DESCRIBE_CLASS(EventsRankingWindow, (PayloadWindow<Payload>), (), (),
                       (_list, _name, _place, _winners, _title, _time))

  const EventsFacade* _events = nullptr;
  EventRanking* _ranking = nullptr;
  const ui::IWindowsService* _windows = nullptr;
  const EventConfigData* _event = nullptr;
  std::vector<RankingRow> _rows;
};
COMPONENT(EventsRankingWindow);

/// The place, and what it has brought.
class EventFinishWindow final : public ui::PayloadWindow<UIWindowEventFinish::Payload> {
 public:
  void Inject(const EventsFacade& events, const characters::IWardrobeItemsFacade& wardrobe, MessageBroker& broker) {
    _events = &events, _wardrobe = &wardrobe, _broker = &broker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const auto& event = _events->GetEvents().at(payload.EventID);
    _podium->Show(event.GetPodium());
    _text->SetLocalizedArgumentToText("0", event.LocalizationKey);
    _place->SetLocalizationKey("event_place", {}, {payload.Place});
    _medal->GetObject().GetParent()->SetActive(!payload.Medal.empty());
    if (!payload.Medal.empty()) _medal->SetSprite(FindSprite(payload.Medal));
    _rewards->Find<currencies::IRewardsRow>(Search::All)->SetRewards(payload.Rewards);
    _rewards->transform.SetLocalScale(0);
    _figure->ChangeConcretes(_wardrobe->GetRandomCharacter({event.Name}));
    _unseen = payload.Unseen;
    scope.Add(_next->Clicked().Subscribe([this] { Close(); }));
  }
  void OnOpenAnimFinished() override {
    _broker->Publish(core::MessagePlacement(core::placements::kEventRankingResult));
    _figure->Play(characters::CharacterClip::Happiness);
    Punch(_place->GetObject(), {0.3f, 0.3f}, 0.5f, 3, 0.5f);
    scope.Start([this]() -> Task<> {
      co_await Delay(0.8);
      co_await Scale(*_rewards, 1.2f, 0.4f).Ease(Ease::OutBack);
      if (_unseen) _unseen->heldBack.clear();
    });
  }

  Ref<LocalizedText> _text, _place;
  Ref<LatePicture> _podium;
  Ref<Image> _medal;
  Ref<Object> _rewards;
  Ref<characters::ICharacterView> _figure;
  Ref<Button> _next;
  BOOST_DESCRIBE_CLASS(EventFinishWindow, (PayloadWindow<Payload>), (), (),
                       (_text, _place, _podium, _medal, _rewards, _figure, _next))

  const EventsFacade* _events = nullptr;
  const characters::IWardrobeItemsFacade* _wardrobe = nullptr;
  MessageBroker* _broker = nullptr;
  std::shared_ptr<currencies::NewGifts> _unseen;
};
COMPONENT(EventFinishWindow);

}  // namespace
}  // namespace game::events
