#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/core/api/timers.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/events/windows/ranking_row_view.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::events {
namespace {

namespace placements = core::placements;
constexpr float kPopSeconds = 0.35f, kCountSeconds = 0.5f, kRowHeight = 180, kClimbSeconds = 0.7f, kLookSeconds = 1;
/// Of the window that only says what was found.
constexpr float kHeightOfFinds = 1070;

/// What a level has brought: first things and gifts, then points and a place, then the time and a box. What has no news
/// is left out.
class EventEpisodeRewardWindow final : public ui::PayloadWindow<EventEpisodeReward> {
 public:
  void Inject(const EventsFacade& events, const EventStages& stages, MessageBroker& broker,
              const characters::IWardrobeItemsFacade& wardrobe, ui::IRewardTooltipFirstAppear& explanations) {
    _events = &events, _stages = &stages, _broker = &broker, _wardrobe = &wardrobe, _explanations = &explanations;
  }

 private:
  void OnOpening(const EventEpisodeReward& result) override {
    _result = result;
    const std::string& event = GetEvent().Name;
    _podium->Show(GetEvent().GetPodium());
    _figure->ChangeConcretes(_wardrobe->GetRandomCharacter({event}));
    auto& templates = GetWorld().templates;
    if (const std::string name = event + "EventPS"; templates.Has(name)) templates.Instantiate(name, *_particles);
    _table->SetActive(HasNews());
    if (!HasNews()) GetObject().transform.SetHeight(kHeightOfFinds);
    for (auto* part : {&_stagePart, &_rankingPart, &_boxPart, &_buttons}) (*part)->SetActive(false);
    scope.Add(_skip->Clicked().Subscribe([this] { Close(); }));
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }

  Task<> Play() {
    const auto& event = GetEvent();
    _figure->Play(characters::CharacterClip::Happiness);
    if (LeadsToStage()) co_await ShowStages(event);
    if (_result.Points > 0) co_await ShowPlace(event);
    if (_result.BoxTier > 0) co_await ShowBox();
    if (!HasNews()) co_await ShowFinds();
    Close();
  }

  const EventConfigData& GetEvent() const { return _events->GetEvents().at(_result.EventID); }
  bool LeadsToStage() const {
    return _result.Found > 0 && !_stages->GetTrack(GetEvent()).IsComplete(_result.TotalFound);
  }
  bool HasNews() const { return LeadsToStage() || _result.Points > 0 || _result.BoxTier > 0; }

  // ---- the steps

  Task<> ShowStages(const EventConfigData& event) {
    const auto& track = _stages->GetTrack(event);
    Show("event_items_found", *_stagePart);
    const int total = _result.TotalFound + _result.Found * _result.Multiplier;
    int from = _result.TotalFound;
    const auto prepare = [&](const currencies::RewardStage& stage) {
      _stage->Prepare(stage, from - stage.Points + stage.Size);
    };
    prepare(track.GetCurrent(from));
    co_await Count(_result.Found);
    if (_result.Multiplier > 1) {
      _number->SetText(fmt::format("{} × {}", _result.Found, _result.Multiplier));
      co_await Punch(_number->GetObject(), {0.3f, 0.3f}, kPopSeconds, 3, 0.5f);
    }
    for (auto& paid : _result.Stages) {
      prepare(paid);
      co_await _stage->FillTo(paid.Size);
      from = paid.Points;
      if (paid.Silver.empty() && paid.Platinum.empty()) continue;
      co_await _stage->Unwrap();
      co_await WaitForPlayer();
    }
    if (track.IsComplete(total)) co_return;
    const auto& next = track.GetCurrent(total);
    if (!_result.Stages.empty()) prepare(next);
    co_await _stage->FillTo(total - next.Points + next.Size);
    co_await WaitForPlayer();
  }

  /// The player climbs past those who are behind now.
  Task<> ShowPlace(const EventConfigData& event) {
    Show("event_win_score", *_rankingPart);
    const int before = EventRanking::GetPlace(_result.RankingBefore), place = EventRanking::GetPlace(_result.Ranking);
    const auto& rows = _result.Ranking;
    const int first = std::clamp(place - 1, 1, std::max(1, int(rows.size()) - 2));
    auto views = _rankingPart->FindAll<RankingRowView>(Search::All);
    for (std::size_t i = 0; i < views.size(); ++i) {
      const int shown = first + int(i);
      views[i]->GetObject().SetActive(shown <= int(rows.size()));
      if (shown <= int(rows.size())) views[i]->Show(event, shown, rows.at(std::size_t(shown - 1)));
    }
    Object& player = views.at(std::size_t(std::clamp(place - first, 0, int(views.size()) - 1)))->GetObject();
    const Vec2 home = player.transform.GetAnchoredPosition();
    if (before > place) player.transform.SetAnchoredPosition({home.x, -2 * kRowHeight});
    co_await Count(_result.Points);
    if (before > place) {
      Tell(placements::kEpisodeRewardRankIncreasing);
      player.SetAsLastSibling();
      co_await Move(player, home, kClimbSeconds, Space::Anchored).Ease(Ease::OutBack);
      co_await Punch(player, {0.06f, 0.06f}, kPopSeconds, 2, 0.3f);
    }
    co_await WaitForPlayer();
  }

  Task<> ShowBox() {
    Show("event_win_time", *_boxPart);
    _number->SetText(core::ToClock(_result.PassedTime));
    for (int star = 0; auto& view : _stars->GetChildren()) view->SetActive(star++ < _result.Stars);
    _rewards->Find<currencies::IRewardsRow>(Search::All)->SetRewards(_result.BoxRewards);
    _rewards->transform.SetLocalScale(0);
    Appear(*_chest);
    co_await Delay(kPopSeconds);
    co_await PunchRotation(*_chest, 9, 0.6f, 12);
    Tell(placements::kEpisodeRewardChestOpened);
    if (_result.UnseenBox) _result.UnseenBox->heldBack.clear();
    co_await Scale(*_rewards, 1.3f, kPopSeconds).Ease(Ease::OutBack);
    _explaining = Explain();
    co_await WaitForPlayer();
    _explaining = {};
  }

  /// Once the buttons are there, so that they stay free.
  Task<> Explain() {
    co_await Delay(kPopSeconds);
    co_await _explanations->TryForceShowOnFirstAppearing(_result.BoxRewards, _rewards);
  }

  /// Nothing is left to be won, and nothing to be answered.
  Task<> ShowFinds() {
    _what->SetLocalizationKey("event_items_found");
    co_await Count(_result.Found);
    co_await Delay(kLookSeconds);
  }

  // ---- what they have in common

  void Show(std::string title, Object& part) {
    for (auto* each : {&_stagePart, &_rankingPart, &_boxPart}) (*each)->SetActive(&**each == &part);
    _buttons->SetActive(false);
    _what->SetLocalizationKey(std::move(title));
    _number->SetText("0");
    Appear(part);
    Tell(placements::kEpisodeRewardLayerShifted);
  }
  Task<> Count(int number) {
    co_await Delay(kPopSeconds);
    Tell(placements::kEpisodeRewardPointsEarned);
    co_await Counter(*this, 0, number, kCountSeconds, [this](int count) { _number->SetText(std::to_string(count)); });
  }
  Task<> WaitForPlayer() {
    Appear(*_buttons);
    co_await Next(_next->Clicked());
    _buttons->SetActive(false);
  }
  static void Appear(Object& part) {
    part.SetActive(true);
    PopUp(part, kPopSeconds);
  }
  void Tell(std::string_view placement) { _broker->Publish(core::MessagePlacement(placement)); }

  Ref<LatePicture> _podium;
  Ref<characters::ICharacterView> _figure;
  Ref<LocalizedText> _what;
  Ref<Text> _number;
  /// An event may have an effect of its own there, such as snow.
  Ref<Object> _particles;
  Ref<Object> _table, _stagePart, _rankingPart, _boxPart, _chest, _stars, _rewards, _buttons;
  Ref<currencies::IRewardStageView> _stage;
  Ref<Button> _next, _skip;
  BOOST_DESCRIBE_CLASS(EventEpisodeRewardWindow, (PayloadWindow<Payload>), (), (),
                       (_podium, _figure, _what, _number, _particles, _table, _stagePart, _rankingPart, _boxPart,
                        _chest, _stars, _rewards, _buttons, _stage, _next, _skip))

  const EventsFacade* _events = nullptr;
  const EventStages* _stages = nullptr;
  MessageBroker* _broker = nullptr;
  const characters::IWardrobeItemsFacade* _wardrobe = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  EventEpisodeReward _result;
  Task<> _explaining;
};
COMPONENT(EventEpisodeRewardWindow);

}  // namespace
}  // namespace game::events
