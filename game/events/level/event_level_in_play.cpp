#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/canvas.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/analytics/api/mission_history.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/core/api/timers.hpp"
#include "game/events/extension/event_extension.hpp"
#include "game/events/installers.hpp"
#include "game/events/level/event_points.hpp"
#include "game/events/level/event_results.hpp"
#include "game/events/level/multiplier_sound.hpp"
#include "game/events/ranking/event_prizes.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mode.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/finds.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {
namespace {

constexpr double kConfettiSeconds = 1.5;

/// Clock and points stand still while something else has the player's attention.
class PlayTime final {
 public:
  PlayTime(const ui::IWindowsService& windows, const tutorials::ITutorialEvents& tutorials,
           const ui::ILoaderService& loader, const ui::IWaitingScreenService& waitingScreen)
      : _windows(windows), _tutorials(tutorials), _loader(loader), _waitingScreen(waitingScreen) {}

  bool Runs() const {
    return !_loader.IsActive() && !_waitingScreen.IsOpen() && _windows.AllClosedAndNotOpening() &&
           !_tutorials.IsTutorialActive();
  }

 private:
  const ui::IWindowsService& _windows;
  const tutorials::ITutorialEvents& _tutorials;
  const ui::ILoaderService& _loader;
  const ui::IWaitingScreenService& _waitingScreen;
};

// ---- the clock

/// Counts the seconds of a level, and lets its stars go out one by one.
class EventModeTimePressureView final : public Component {
 public:
  void Inject(const PlayTime& time, const EventsFacade& events, MessageBroker& broker) {
    _time = &time, _events = &events, _broker = &broker;
  }
  void OnCreated() override { Show(); }
  void OnUpdate() override {
    if (_isOver || !_time->Runs()) return;
    _passed += Now().frame;
    Show();
  }
  void Stop() { _isOver = true; }

  int GetPassedTime() const { return int(_passed) + 1; }
  int GetStars() const { return events::GetStars(_events->GetVariables(), GetPassedTime()); }

 private:
  void Show() {
    const int seconds = GetPassedTime();
    if (std::exchange(_shown, seconds) == seconds) return;
    _text->SetText(core::ToClock(seconds));
    for (; _stars > GetStars(); --_stars) LoseStar(_starViews->GetChild(std::size_t(_stars - 1)));
  }

  void LoseStar(Object& star) {
    Sequence(star).Append(Scale(star, 1.3f, 0.166f)).Append(Scale(star, 0, 0.333f));
    _broker->Publish(core::MessagePlacement(core::placements::kEventStarLost));
    Object& effect = GetWorld().templates.Instantiate("LosingStar", GetObject());
    effect.transform.SetPosition(star.transform.GetPosition());
    effect.DestroyAfter(2);
    Punch(GetObject(), {0.08f, 0.08f}, 0.4f, 2, 0.5f);
  }

  Ref<Text> _text;
  Ref<Object> _starViews;
  BOOST_DESCRIBE_CLASS(EventModeTimePressureView, (), (), (), (_text, _starViews))

  const PlayTime* _time = nullptr;
  const EventsFacade* _events = nullptr;
  MessageBroker* _broker = nullptr;
  double _passed = 0;
  int _shown = 0, _stars = 3;
  bool _isOver = false;
};
COMPONENT(EventModeTimePressureView);

// ---- the points

/// A bar that each find fills up to the next cell. It grows with them, so that it is felt without looking at it.
class MultiplierProgressGameplayView final : public Component {
 public:
  void Inject(const PlayTime& time, const EventsFacade& events, MessageBroker& broker) {
    _time = &time, _events = &events, _broker = &broker;
  }
  void OnCreated() override {
    _fire->SetActive(false);
    _fill->SetFill(0);
  }

  void Start(const EventConfigData& event) {
    const Ladder ladder = _events->GetLadder(event);
    GetObject().SetActive(!ladder.empty());
    if (ladder.empty()) return;
    _event = &event;
    _points.emplace(ladder, _events->GetVariables().PointsPerItem);
    ShowLocks(ladder);
    ShowCell(false);
  }
  void OnUpdate() override {
    if (!_points || _isOver) return;
    if (_time->Runs()) _points->Sink(float(Now().frame));
    Show();
  }

  void Add(const level::IHiddenObject& found) {
    if (!_points || _isOver) return;
    if (auto ladder = _events->GetLadder(*_event); !ladder.empty()) {
      ShowLocks(ladder);
      _points->SetLadder(std::move(ladder));
    }
    const auto find = _points->Add();
    auto& label = GetWorld().templates.Instantiate<ui::FoundMarker>("EventPointsView", *GetHud());
    label.GetObject().FindPath("plate/count")->Need<Text>().SetColor(find.color);
    label.Setup(find.word, fmt::format("+{}", find.points), found.GetPositionCenter(), kLabelSeconds);
    Object& spark = GetWorld().templates.Instantiate("EventPointsFlight", *GetHud());
    spark.transform.SetPosition(label.GetTransform().GetPosition());
    Move(spark, GetTransform().GetPosition(), kFlightSeconds).Ease(Ease::InQuad);
    spark.DestroyAfter(kFlightSeconds + 0.1f);
  }
  void SetForceMax(bool isForced) {
    if (!_points || _isOver) return;
    _points->SetForceMax(isForced);
    _fire->SetActive(isForced);
  }
  void Stop() { _isOver = true; }
  int GetPoints() const { return _points ? _points->GetPoints() : 0; }

 private:
  static constexpr int kCells = 5;
  static constexpr float kRiseSeconds = 0.2f, kFlightSeconds = 0.35f, kLabelSeconds = 0.8f, kGrowth = 0.045f;

  /// Over the whole screen.
  Object* GetHud() const { return GetObject().FindTopmost<Canvas>()->GetObject().FindChild("safeArea"); }

  /// On the cells that the pass opens.
  void ShowLocks(const Ladder& ladder) {
    for (int i = 0; i < kCells; ++i) _locks->GetChild(std::size_t(i)).SetActive(i >= ladder.rbegin()->first);
  }

  /// It sinks slowly, and rises at once.
  void Show() {
    const float fill = std::max(_points->GetValue() - 1, 0.f) / kCells;
    _fill->SetFill(std::min(fill, _fill->GetFill() + float(Now().frame) / kRiseSeconds / kCells));
    const int cell = int(_points->GetValue()), before = std::exchange(_cell, cell);
    if (cell != before) ShowCell(cell > before);
  }

  void ShowCell(bool isHigher) {
    const auto& cell = _points->GetCell();
    const Color color = Color::From(cell.ColorPoints);
    _multiplier->SetText(fmt::format("×{}", cell.Multiplier));
    Tint(*_fill, color, 0.2f);
    Tint(*_glow, color.WithAlpha(0.18f * float(_cell)), 0.2f);
    _growth = Scale(GetObject(), 1 + kGrowth * float(_cell), 0.2f).Ease(Ease::OutBack);
    if (!isHigher) return;
    Punch(_multiplier->GetObject(), {0.5f, 0.5f}, 0.33f, 2, 0.3f);
    _broker->Publish(MessageEventMultiplierValueIncreased(_cell));
  }

  Ref<Image> _fill, _glow;
  Ref<Text> _multiplier;
  Ref<Object> _locks, _fire;
  BOOST_DESCRIBE_CLASS(MultiplierProgressGameplayView, (), (), (), (_fill, _glow, _multiplier, _locks, _fire))

  const PlayTime* _time = nullptr;
  const EventsFacade* _events = nullptr;
  MessageBroker* _broker = nullptr;
  const EventConfigData* _event = nullptr;
  std::optional<EventPoints> _points;
  int _cell = 0;
  bool _isOver = false;
  Tween _growth;
};
COMPONENT(MultiplierProgressGameplayView);

// ---- what the level asks for

class EventLevelInPlay final : public Implements<level::ILevelInPlay, IEventLevel> {
 public:
  EventLevelInPlay(level::ILevelMediator& level, level::IGameFactory& levels, World& world, const EventsFacade& events,
                   const EventExtension& extension, EventResults& results, const core::IServerTimeProvider& clock,
                   ui::IWindowsService& windows, core::IGameStateMachine& states, ui::IQuietMoment& quiet,
                   analytics::ILiveEventsTracker& tracker, analytics::IMissionHistory& history, TouchLock& touches,
                   MessageBroker& broker)
      : _level(level),
        _levels(levels),
        _world(world),
        _results(results),
        _windows(windows),
        _states(states),
        _tracker(tracker),
        _history(history),
        _touches(touches),
        _broker(broker),
        _event(*events.TryGetPlayed(level.GetEpisodeSettings().SeasonID)),
        _extension(extension.IsRunning(_event) ? extension.TryGetProduct(_event) : nullptr),
        _mission{_event.ID, level.GetEpisodeSettings().EpisodeNumber,
                 events.GetEpisodeOccurrence(_event, clock.GetServerTime()),
                 history.GetAttemptsOnDay(level.GetEpisodeSettings())},
        _undisturbed(quiet.KeepAway()) {}
  ~EventLevelInPlay() {
    if (_clock) _clock->GetObject().Destroy();
    if (_bar) _bar->GetObject().Destroy();
  }

  void OnLevelStarted() override {
    auto& hud = *_levels.FindHud();
    _clock = _world.templates.Instantiate<EventModeTimePressureView>("EventModeTimePressureView",
                                                                     hud.GetTimerAreaTransform());
    Object& valuables = hud.GetValuablesAreaTransform();
    for (auto& counter : valuables.GetChildren()) counter->SetActive(false);
    if (!_extension) {
      _bar = _world.templates.Instantiate<MultiplierProgressGameplayView>("MultiplierProgressGameplayView", valuables);
      _bar->Start(_event);
    }
    if (auto* back = hud.GetSafeArea().Find<ui::IButtonBackToLobby>(Search::All))
      back->SetSpecificAction([this, clock = _clock] {
        if (clock) AskToLeave();
      });
    _tracker.TrackEventEpisodeStart(_mission);
  }
  void OnCorrectFound(level::IHiddenObject& found) override {
    if (_bar) _bar->Add(found);
  }
  void SetForceMaxPointsMultiplier(bool isForced) override {
    if (_bar) _bar->SetForceMax(isForced);
  }

  /// The player has at once what the level brings, and then sees it.
  void OnLevelComplete() override {
    std::optional<EventEpisodeReward> reward;
    CallGuarded([&] { reward = End(); });  // whatever fails there, the player goes on
    scope.Start([this, reward] { return Leave(reward); });
  }

 private:
  EventEpisodeReward End() {
    _isOver = true;
    _clock->Stop();
    if (_bar) _bar->Stop();
    const EventEpisodeReward reward = _results.Record(
        {_mission, _clock->GetPassedTime(), _clock->GetStars(), _bar ? _bar->GetPoints() : 0,
         _level.GetAllHiddenObjects().GetTotalProgress(), _extension ? _extension->ExtensionItemMultiplier : 1});
    ForgetBoosters();
    return reward;
  }
  Task<> Leave(std::optional<EventEpisodeReward> reward) {
    co_await level::ThrowConfetti(_world, _touches, _broker, core::placements::kEventEpisodeCompleteSound,
                                  kConfettiSeconds);
    _windows.ForceCloseAllOpenWindowsImmediately();
    if (reward) co_await _windows.Show<UIWindowEventEpisodeReward>(*reward);
    GoHome();
  }
  void GoHome() {
    _states.Enter<core::ILoadLobbySceneState>(
        std::make_shared<core::LobbySceneStatePayload>(lobby::LobbyScreenType::Events));
  }
  void AskToLeave() {
    ui::ModalWindowPayload question{.ContentKey = "event_exit_text", .OnAcceptInternetRequired = false};
    question.OnAccept = [this, clock = _clock] {
      if (!clock || std::exchange(_isOver, true)) return;  // a booster has won the level meanwhile
      _tracker.TrackEventEpisodeAbandoned(_mission);
      ForgetBoosters();
      _windows.ForceCloseAllOpenWindowsImmediately();
      GoHome();
    };
    _windows.OpenInHigherLayer<ui::UIWindowModal>(question);
  }
  void ForgetBoosters() { _history.ForgetBoosters(_level.GetEpisodeSettings()); }

  level::ILevelMediator& _level;
  level::IGameFactory& _levels;
  World& _world;
  EventResults& _results;
  ui::IWindowsService& _windows;
  core::IGameStateMachine& _states;
  analytics::ILiveEventsTracker& _tracker;
  analytics::IMissionHistory& _history;
  TouchLock& _touches;
  MessageBroker& _broker;
  const EventConfigData& _event;
  /// Null in the event's own days.
  const EventExtensionSheetData* _extension;
  analytics::EventMission _mission;
  Ref<EventModeTimePressureView> _clock;
  Ref<MultiplierProgressGameplayView> _bar;
  std::shared_ptr<void> _undisturbed;
  bool _isOver = false;

 public:
  Scope scope;
};

}  // namespace

void EventGameplayInstaller::Install(Container& container) {
  container.Bind<PlayTime>().Self();
  container.Bind<EventStages>().Self();
  container.Bind<EventExtension>().Self().Interfaces();
  container.Bind<EventRanking>().Self().Interfaces();
  container.Bind<EventPrizes>().Self();
  container.Bind<EventResults>().Self();
  level::BindLevelMode<EventLevelInPlay>(container, level::GameModeType::Event);
}

}  // namespace game::events
