#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/text_field.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/events/windows/ranking_row_view.hpp"
#include "game/ui/api/window.hpp"

namespace game::events {

COMPONENT(RankingRowView);

void RankingRowView::Show(int place, const RankingRow& row) {
  _place->SetText(std::to_string(place));
  _name->SetText(row.Name);
  _points->SetText(std::to_string(row.Points));
  for (int medal = 1; auto& view : _medals->GetChildren()) view->SetActive(medal++ == place);
  _place->GetObject().SetActive(place > int(_medals->GetChildCount()));
  _player->SetActive(row.IsPlayer);
  row.IsPlayer ? _portrait->Restore() : _portrait->ChangeConcretes(row.Clothes);
}

namespace {

/// Everybody, with the player in sight, whose name can be changed.
class EventsRankingWindow final : public ui::PayloadWindow<std::string> {
 public:
  void Inject(const EventsFacade& events, EventRanking& ranking) { _events = &events, _ranking = &ranking; }

 private:
  void OnOpening(const std::string& eventId) override {
    _event = _events->TryGetEvent(eventId);
    if (!_event) return;
    _name->SetTextSilently(_ranking->GetName());
    scope.Add(_name->Ended().Subscribe([this](const std::string& name) {
      _ranking->SetName(name);
      _name->SetTextSilently(_ranking->GetName());
      Show();
    }));
    _list->Setup([this] { return int(_rows.size()); },
                 [this](int index, Object& cell, Bag&) {
                   cell.Need<RankingRowView>().Show(index + 1, _rows.at(std::size_t(index)));
                 });
    Show();
    _list->JumpTo(std::max(0, EventRanking::GetPlace(_rows) - 3));
  }
  void Show() {
    _rows = _ranking->GetRows(*_event);
    _list->Refresh();
  }

  Ref<RecyclingList> _list;
  Ref<TextField> _name;
  BOOST_DESCRIBE_CLASS(EventsRankingWindow, (PayloadWindow<Payload>), (), (), (_list, _name))

  const EventsFacade* _events = nullptr;
  EventRanking* _ranking = nullptr;
  const EventConfigData* _event = nullptr;
  std::vector<RankingRow> _rows;
};
COMPONENT(EventsRankingWindow);

/// The place, and what it has brought.
class EventFinishWindow final : public ui::PayloadWindow<UIWindowEventFinish::Payload> {
 public:
  void Inject(const EventsFacade& events, const characters::IWardrobeItemsFacade& wardrobe) {
    _events = &events, _wardrobe = &wardrobe;
  }

 private:
  void OnOpening(const Payload& payload) override {
    if (auto* event = _events->TryGetEvent(payload.EventID))
      _text->SetLocalizedArgumentToText("0", event->LocalizationKey);
    _place->SetLocalizationKey("event_place", {}, {payload.Place});
    _medal->GetObject().SetActive(!payload.Medal.empty());
    if (!payload.Medal.empty()) _medal->SetSprite(FindSprite(payload.Medal));
    _rewards->Find<currencies::IRewardsRow>(Search::All)->SetRewards(payload.Rewards);
    _rewards->transform.SetLocalScale(0);
    _figure->ChangeConcretes(_wardrobe->GetRandomCharacter({payload.EventID}));
    scope.Add(_next->Clicked().Subscribe([this] { Close(); }));
  }
  void OnOpenAnimFinished() override {
    _figure->Play(characters::CharacterClip::Happiness);
    Punch(_place->GetObject(), {0.3f, 0.3f}, 0.5f, 3, 0.5f);
    scope.Start([this]() -> Task<> {
      co_await Delay(0.8);
      co_await Scale(*_rewards, 1.2f, 0.4f).Ease(Ease::OutBack);
    });
  }

  Ref<LocalizedText> _text, _place;
  Ref<Image> _medal;
  Ref<Object> _rewards;
  Ref<characters::ICharacterView> _figure;
  Ref<Button> _next;
  BOOST_DESCRIBE_CLASS(EventFinishWindow, (PayloadWindow<Payload>), (), (),
                       (_text, _place, _medal, _rewards, _figure, _next))

  const EventsFacade* _events = nullptr;
  const characters::IWardrobeItemsFacade* _wardrobe = nullptr;
};
COMPONENT(EventFinishWindow);

}  // namespace
}  // namespace game::events
