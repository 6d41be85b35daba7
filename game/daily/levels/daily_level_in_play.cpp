#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/drawable.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/analytics/api/daily_events.hpp"
#include "game/analytics/api/mission_history.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/core/api/placements.hpp"
#include "game/core/api/timers.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/daily/installers.hpp"
#include "game/daily/levels/daily_level_launcher.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hidden_object.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mode.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::daily {
namespace {

constexpr int kOrangeSeconds = 30, kRedSeconds = 10;
constexpr double kStartWindowSeconds = 3, kConfettiSeconds = 2;

// ---- windows

/// Says how much time there is. It goes by itself.
class DailyLevelWindow final : public ui::PayloadWindow<int> {
 public:
  static constexpr std::string_view kName = "UIWindowDailyLevel";

 private:
  void OnOpening(const int& seconds) override { _time->SetText(core::ToClock(seconds)); }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this]() -> Task<> {
      co_await Delay(kStartWindowSeconds);
      Close();
    });
  }

  Ref<Text> _time;
  BOOST_DESCRIBE_CLASS(DailyLevelWindow, (PayloadWindow<int>), (), (), (_time))
};
COMPONENT(DailyLevelWindow);

struct TimeOutPayload {
  level::Progress found;
  /// Seconds that can be had once more; 0 if there are none.
  int revive = 0;
  Sprite missing;
  /// Set when more time was paid. Held by the offer alone: where that goes unpaid, the player gives up.
  std::shared_ptr<Completion<>> more;
  std::shared_ptr<std::string> paidWith;
};

/// The time is over. It offers more, once; who goes back gives up.
class TimeOutWindow final : public ui::PayloadWindow<TimeOutPayload> {
 private:
  void OnOpening(const TimeOutPayload& payload) override {
    _found->SetCount(payload.found.Current, payload.found.Target);
    if (_missing) _missing->SetSprite(payload.missing);
    if (_left) _left->SetArgumentsToLocalizationText({payload.found.Target - payload.found.Current});
    if (_more) _more->SetArgumentsToLocalizationText({payload.revive});
    scope.Add(_skip->Clicked().Subscribe([this] { OnBackClick(); }));
    if (!_revive) return;
    auto& button = *_revive->Find<currencies::IPurchaseButton>();
    button.SetModel(
        {.Payment = currencies::PurchasePayment::CreateForAd(ads::RewardedAdContext::daily_levels, {}, "daily_revive"),
         .Reward = {.OnSuccessPurchase = [this] { Close(); }, .OnPaid = [more = payload.more] { more->Set(); }}});
    scope.Add(button.OnPurchaseRequestResult().Subscribe([paidWith = payload.paidWith](auto result) {
      if (result == currencies::PurchaseRequestResult::Currency) *paidWith = "Vararoz";
    }));
  }

  Ref<ProgressBar> _found;
  Ref<Image> _missing;
  Ref<LocalizedText> _left, _more;
  Ref<Button> _skip;
  Ref<Object> _revive;
  BOOST_DESCRIBE_CLASS(TimeOutWindow, (PayloadWindow<TimeOutPayload>), (), (),
                       (_found, _missing, _left, _more, _skip, _revive))
};
COMPONENT(TimeOutWindow);

struct UIWindowDailyLevelRevive {
  static constexpr std::string_view kName = "UIWindowDailyLevelRevive";
  using Payload = TimeOutPayload;
};
struct UIWindowDailyLevelLose {
  static constexpr std::string_view kName = "UIWindowDailyLevelLose";
  using Payload = TimeOutPayload;
};

// ---- the countdown

/// Plays a level against the clock, which stands still while a window or the waiting screen is open, or a helper lets
/// the player touch nothing. Ends with a way back to the lobby, or when it is told that the level is won.
class DailyGameTimeView final : public Component {
 public:
  void Inject(ui::IWindowsService& windows, const ui::IWaitingScreenService& waitingScreen, const TouchLock& touches,
              core::IGameStateMachine& states, ui::ILoaderService& loader, ui::IQuietMoment& quiet,
              analytics::IDailyEventsTracker& tracker, analytics::IMissionHistory& history) {
    _windows = &windows;
    _waitingScreen = &waitingScreen;
    _touches = &touches;
    _states = &states;
    _loader = &loader;
    _undisturbed = quiet.KeepAway();
    _tracker = &tracker;
    _history = &history;
  }

  void Start(level::ILevelMediator& level, const DailyLevelBundleData& row) {
    _level = &level;
    _row = &row;
    _episode = level.GetEpisodeSettings();
    _tracker->TrackDailyLevelLaunch(GetMission());
    ShowTime(row.Time);
    scope.Start([this] { return Play(); });
  }

  /// The level is won.
  void End() {
    scope.Cancel();
    _tracker->TrackDailyLevelCompleted(GetMission(), _seconds);
    ForgetBoosters();
  }

  void AskToLeave() {
    ui::ModalWindowPayload question{.ContentKey = "event_exit_text", .OnAcceptInternetRequired = false};
    question.OnAccept = [this, seconds = _seconds] {
      _tracker->TrackDailyLevelAbandoned(GetMission(), seconds);
      scope.Cancel();
      Leave();
    };
    _windows->OpenInHigherLayer<ui::UIWindowModal>(question);
  }

 private:
  Task<> Play() {
    co_await While([this] { return _loader->IsActive(); });
    co_await _windows->ShowInCurrentLayer<DailyLevelWindow>(_row->Time);
    co_await Count(_row->Time);
    _tracker->TrackDailyLevelStep(GetMission(), "");
    if (const auto paidWith = co_await EndTime<UIWindowDailyLevelRevive>(_row->Revive)) {
      _tracker->TrackDailyLevelStep(GetMission(), *paidWith);
      co_await Count(_row->Revive);
      _tracker->TrackDailyLevelFailed(GetMission());
      co_await EndTime<UIWindowDailyLevelLose>(0);
    }
    Leave();
  }

  /// What was paid for more time, if it was.
  template <class W>
  Task<std::optional<std::string>> EndTime(int revive) {
    auto more = std::make_shared<Completion<>>();
    const Task<> hasMore = more->GetTask();
    const auto paidWith = std::make_shared<std::string>("Rewarded_Video");
    auto& items = _level->GetAllHiddenObjects();
    const auto missing = items.GetNotFoundObjects();
    co_await _windows->ShowInCurrentLayer<W>(
        {.found = items.GetTotalProgress(),
         .revive = revive,
         .missing = missing.empty() ? Sprite() : FindSprite("items/" + missing.front()->GetID()),
         .more = std::move(more),
         .paidWith = paidWith});
    const bool isPaid = co_await hasMore.Quiet();  // a video may still run
    co_return isPaid ? std::optional(*paidWith) : std::nullopt;
  }

  Task<> Count(int seconds) {
    _seconds = 0;
    for (double passed = 0; passed < seconds; co_await NextFrame()) {
      if (CanPlay()) passed += Now().frame;
      _seconds = int(passed);
      ShowTime(int(std::ceil(seconds - passed)));
    }
    ShowTime(0);
  }

  bool CanPlay() const {
    return _windows->AllClosedAndNotOpening() && !_waitingScreen->IsOpen() && !_touches->IsLocked();
  }

  void ShowTime(int seconds) {
    if (std::exchange(_shown, seconds) == seconds) return;
    _time->SetText(core::ToClock(seconds));
    _plate->SetColor(Color::From(seconds > kOrangeSeconds ? "#62A2E3" : seconds > kRedSeconds ? "#C76B29" : "#C54224"));
    if (seconds <= kRedSeconds && seconds > 0) Punch(GetObject(), {0.12f, 0.12f}, 0.3f, 2, 0.5f);
  }

  /// Nothing has changed: the level waits as it was.
  void Leave() {
    ForgetBoosters();
    auto payload = std::make_shared<core::DailyScreenPayload>(_row->ID, false);
    auto enter = [states = _states, payload] { states->Enter<core::ILoadLobbySceneState>(payload); };
    if (!_windows->CloseTopmostWindow(enter)) enter();
  }

  void ForgetBoosters() { _history->ForgetBoosters(_episode); }

  analytics::DailyLevelMission GetMission() const {
    const auto found = _level->GetAllHiddenObjects().GetTotalProgress();
    return {_row->LevelBundleID, GetLevelNumber(*_row), _history->GetAttempts(_episode), found.Target, found.Current};
  }

  Ref<Text> _time;
  Ref<Image> _plate;
  BOOST_DESCRIBE_CLASS(DailyGameTimeView, (), (), (), (_time, _plate))

  ui::IWindowsService* _windows = nullptr;
  const ui::IWaitingScreenService* _waitingScreen = nullptr;
  const TouchLock* _touches = nullptr;
  core::IGameStateMachine* _states = nullptr;
  ui::ILoaderService* _loader = nullptr;
  std::shared_ptr<void> _undisturbed;
  analytics::IDailyEventsTracker* _tracker = nullptr;
  analytics::IMissionHistory* _history = nullptr;
  level::ILevelMediator* _level = nullptr;
  const DailyLevelBundleData* _row = nullptr;
  level::EpisodeSettings _episode;
  /// Since the countdown began.
  int _seconds = 0, _shown = -1;
};
COMPONENT(DailyGameTimeView);

// ---- what the level asks for

class DailyLevelInPlay final : public Implements<level::ILevelInPlay> {
 public:
  DailyLevelInPlay(level::ILevelMediator& level, level::IGameFactory& levels, World& world,
                   const DailyLevelTables& tables, DailyBundles& bundles, TouchLock& touches, MessageBroker& broker,
                   core::IGameStateMachine& states)
      : _level(level),
        _levels(levels),
        _world(world),
        _row(tables.GetDailyLevelDataBySheetID(level.GetEpisodeSettings().SeasonID)),
        _bundles(bundles),
        _touches(touches),
        _broker(broker),
        _states(states) {}
  ~DailyLevelInPlay() {
    if (_countdown) _countdown->GetObject().Destroy();
  }

  void OnLevelStarted() override {
    auto& hud = *_levels.FindHud();
    _countdown = _world.templates.Instantiate<DailyGameTimeView>("DailyGameTimeView", hud.GetTimerAreaTransform());
    _countdown->Start(_level, _row);
    if (auto* back = hud.GetSafeArea().Find<ui::IButtonBackToLobby>(Search::All))
      back->SetSpecificAction([countdown = _countdown] {
        if (countdown) countdown->AskToLeave();
      });
  }
  /// The star is the player's at once; the lobby celebrates it.
  void OnLevelComplete() override {
    if (_countdown) _countdown->End();
    _bundles.Complete(_row);
    scope.Start([this]() -> Task<> {
      co_await level::ThrowConfetti(_world, _touches, _broker, core::placements::kDailyLevelFinished, kConfettiSeconds);
      _states.Enter<core::ILoadLobbySceneState>(std::make_shared<core::DailyScreenPayload>(_row.ID, true));
    });
  }

 private:
  level::ILevelMediator& _level;
  level::IGameFactory& _levels;
  World& _world;
  const DailyLevelBundleData& _row;
  DailyBundles& _bundles;
  TouchLock& _touches;
  MessageBroker& _broker;
  core::IGameStateMachine& _states;
  Ref<DailyGameTimeView> _countdown;

 public:
  Scope scope;
};

}  // namespace

void DailyGameplayInstaller::Install(Container& container) {
  level::BindLevelMode<DailyLevelInPlay>(container, level::GameModeType::Daily);
  const auto timeOut = [] {
    return TimeOutPayload{
        {11, 14}, 30, FindSprite("items/bucket"), std::make_shared<Completion<>>(), std::make_shared<std::string>()};
  };
  devtools::BindWindowSample<DailyLevelWindow>(container, [] { return 90; });
  devtools::BindWindowSample<UIWindowDailyLevelRevive>(container, timeOut);
  devtools::BindWindowSample<UIWindowDailyLevelLose>(container, timeOut);
}

}  // namespace game::daily
