#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/loop/application.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/energy.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/daily/levels/daily_level_launcher.hpp"
#include "game/daily/levels/day_star_sound.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::daily {
namespace {

constexpr float kPopSeconds = 0.35f, kCelebrationSeconds = 1.4f, kFlightSeconds = 0.8f;
/// In the first of two rows.
constexpr int kDaysInRow = 4;
constexpr float kFlightHeight = 300, kLockedAlpha = 0.75f;

/// One day of a bundle.
class DayInBundleView final : public Component {
 public:
  void Show(const DayInBundleProgress& day, Sprite picture) {
    _title->SetArgumentsToLocalizationText({day.DayNumber});
    _picture->SetSprite(picture);
    _active->SetActive(day.State == DayState::Active);
    _done->SetActive(day.State == DayState::Complete);
    _lock->SetActive(day.State == DayState::Locked);
    _countdown->SetActive(day.State == DayState::Cooldown);
    const bool isOpen = day.State == DayState::Active || day.State == DayState::Complete;
    _stars->SetActive(isOpen);
    _picture->GetObject().GetOrAdd<CanvasGroup>().SetAlpha(isOpen ? 1 : kLockedAlpha);
    for (int star = 0; star < kLevelsInDay; ++star)
      _stars->GetChild(std::size_t(star)).FindChild("on")->SetActive(star < day.StarCount);
  }
  /// The last star has just been won, and maybe the day.
  void PlayStar(const DayInBundleProgress& day) {
    PopUp(*_stars->GetChild(std::size_t(day.StarCount - 1)).FindChild("on"), kPopSeconds);
    if (day.State == DayState::Complete) PopUp(*_done, kPopSeconds);
  }
  /// It can't be played now, and this is why.
  void Refuse() {
    for (auto& reason : {_lock, _countdown, _done})
      if (reason->IsActive()) PunchRotation(*reason, 16, 0.5f, 8);
  }
  const Signal<>& Clicked() const { return _button->Clicked(); }

 private:
  Ref<LocalizedText> _title;
  Ref<Image> _picture;
  Ref<Object> _active, _done, _lock, _countdown, _stars;
  Ref<Button> _button;
  BOOST_DESCRIBE_CLASS(DayInBundleView, (), (), (),
                       (_title, _picture, _active, _done, _lock, _countdown, _stars, _button))
};
COMPONENT(DayInBundleView);

/// The bundle that is played: its stars on their way to gifts, its days, and a button for the next level. What was won
/// in a level is celebrated here.
class DailyBundleScreen final : public Component {
 public:
  void Inject(DailyBundles& bundles, const DailyLevelTables& tables, DailyGameLauncher& launcher,
              assets::IDailyLevelsContentLoader& content, const currencies::IEnergyPriceProvider& prices,
              const core::IServerTimeProvider& clock, Application& application, ui::IQuietMoment& quiet,
              ui::IErrorWindowOpenerService& errors, ui::IWindowsService& windows, TouchLock& touches,
              MessageBroker& broker) {
    _bundles = &bundles, _tables = &tables, _launcher = &launcher, _content = &content, _prices = &prices;
    _clock = &clock, _application = &application, _quiet = &quiet, _errors = &errors, _windows = &windows;
    _touches = &touches, _broker = &broker;
  }

  void OnCreated() override {
    for (int day = 1; day <= kDaysInBundle; ++day) {
      auto& view =
          GetWorld().templates.Instantiate<DayInBundleView>("DayInBundleView", _days->GetChild(day > kDaysInRow));
      _views.emplace_back(view);
      scope.Add(view.Clicked().Subscribe([this, day] { Press(day); }));
    }
    scope.Add(_download->Clicked().Subscribe([this] { Download(); }));
    scope.Add(_bundles->Changed().Subscribe([this] { Show(); }));
    scope.Add(_content->OnContentStatusChanged().Subscribe([this](const assets::ContentChangeStatus&) { ShowPlay(); }));
    scope.Add(_content->Progress().Subscribe([this](const assets::ContentLoadingProcess& process) {
      if (auto* bundle = _bundles->GetCurrent(); bundle && bundle->BundleID == process.ContentID)
        _progress->SetProgress(process.Progress, 0.2f);
    }));
    _celebration->SetActive(false);
  }

  void OnEnabled() override {
    activeScope.Add(_application->focusChanged.Subscribe([this](bool isFocused) {
      if (isFocused) activeScope.Start([this] { return CheckClock(); });
    }));
    _news = _bundles->TakeNews();
    Show();
    if (!WasLedHere() || _news) activeScope.Start([this] { return Welcome(); });
  }
  /// The player may have left in the middle of it.
  void OnDisabled() override {
    _news.reset();
    _celebration->SetActive(false);
  }

 private:
  // ---- what it shows

  /// As it was before the news, if there are any.
  void Show() {
    if (_isCelebrating) return;
    if (_news) {
      DailyBundleProgress before = _news->bundle;
      auto& day = before.DayProgress[_news->day];
      --day.StarCount;
      day.State = DayState::Active;
      if (_news->day < kDaysInBundle) before.DayProgress[_news->day + 1].State = DayState::Locked;
      ShowBundle(before);
    } else if (auto* bundle = _bundles->GetCurrent()) {
      ShowBundle(*bundle);
    }
    ShowPlay();
  }

  void ShowBundle(const DailyBundleProgress& bundle) {
    ShowDays(bundle);
    _bar->Setup(_tables->GetSteps(bundle.BundleID), bundle.GetTotalStarCount());
  }

  void ShowDays(const DailyBundleProgress& bundle) {
    for (auto& [number, day] : bundle.DayProgress) {
      const auto* level = _tables->FindLevel(bundle.BundleID, number, 0);
      _views.at(std::size_t(number) - 1)->Show(day, level ? FindSprite(level->LevelIconName) : Sprite());
    }
  }

  /// One road leads to a level, and it only costs something if the level can start.
  void ShowPlay() {
    using enum assets::AssetLoadStatus::Status;
    const auto* level = _news ? nullptr : _bundles->GetPlayableLevel();
    const auto status = level ? _content->GetContentLoadStatus(level->LevelBundleID) : Loaded;
    if (level && status == Loaded && !GetWorld().templates.Has(level->LevelID)) return _bundles->LeaveOut(*level);
    _play->SetActive(level && status == Loaded);
    _download->GetObject().SetActive(level && status == NotLoaded);
    _progress->GetObject().SetActive(level && status == Loading);
    _tomorrow->SetActive(!level && !_news);
    if (!_play->IsActive()) return;
    using currencies::PurchasePayment;
    const auto price = _prices->TryGetDailyEnterPrice();
    _play->Find<currencies::IPurchaseButton>()->SetModel(
        {.Payment = price ? PurchasePayment::CreateForCurrency(*price, "play_for_currency")
                          : PurchasePayment::CreateForFree("play_btn"),
         .Reward = {{}, [launcher = _launcher] { launcher->TryPlayDailyLevel(); }},
         .PurchaseName = "energy",
         .NeedsNetwork = currencies::PurchaseModel::Network::Never});
  }

  // ---- what the player does

  void Press(int day) {
    const auto* level = _bundles->GetPlayableLevel();
    if (_news) return;
    if (!level || level->Position != day) return _views.at(std::size_t(day) - 1)->Refuse();
    _broker->Publish(core::MessagePlacement(core::placements::kDailyDaySelected));
    if (_play->IsActive()) _play->Find<currencies::IPurchaseButton>()->PurchaseRequest();
    if (_download->GetObject().IsActive()) Download();
  }

  void Download() {
    const auto* level = _bundles->GetPlayableLevel();
    if (!level || _errors->TryOpenNoInternetWindow()) return;
    _progress->SetProgress(0);
    _content->LoadDailyLevelBundle(level->LevelBundleID, true);
  }

  /// Without a trusted clock there are no days: back to the seasons.
  Task<> CheckClock() {
    if (co_await core::HasServerTime(*_clock)) co_return;
    if (auto* navigation = GetScene().GetContainer().TryGet<lobby::INavigationService>())
      navigation->NavigateTo(std::make_shared<core::ClassicScreenPayload>());
  }

  // ---- what there is to celebrate

  /// From a level that was given up, or from a task. Such players know already what there is.
  bool WasLedHere() {
    const auto* navigation = GetScene().GetContainer().TryGet<lobby::INavigationService>();
    const auto way = navigation ? navigation->GetPayload() : nullptr;
    return std::exchange(_way, way) != way && dynamic_cast<const core::DailyScreenPayload*>(way.get());
  }

  Task<> Welcome() {
    co_await Until([this] { return _quiet->IsFree(); });
    if (_news) co_return co_await Celebrate();
    _bar->ExplainNextGift();
    if (_play->IsActiveInTree()) Punch(*_play, {0.06f, 0.06f}, 0.4f, 1, 0);
  }

  /// The star appears, flies to the bar and leads to gifts; then the day changes, and maybe the bundle.
  Task<> Celebrate() {
    struct Guard {
      explicit Guard(DailyBundleScreen& screen) : screen(screen) { screen._isCelebrating = true; }
      ~Guard() {
        screen._isCelebrating = false;
        screen._news.reset();
        screen._celebration->SetActive(false);
      }
      DailyBundleScreen& screen;
    };
    auto gifts = _news->gifts;
    {
      Guard guard(*this);
      TouchLock::Guard lock(*_touches, "DailyBundleScreen");
      co_await FlyStar();
      const DailyBundleProgress& bundle = _news->bundle;
      ShowDays(bundle);
      const DayInBundleProgress& day = bundle.DayProgress.at(_news->day);
      _views.at(std::size_t(_news->day) - 1)->PlayStar(day);
      _broker->Publish(DayStarCollectMessage(day.State == DayState::Complete));
      co_await _bar->PlayTo(bundle.GetTotalStarCount());
    }
    if (gifts) co_await _windows->Show<currencies::UIWindowDailyLevelReward>({gifts});
    Show();
  }

  Task<> FlyStar() {
    Object& star = *_celebration->FindChild("star");
    star.transform.SetAnchoredPosition({});
    star.transform.SetLocalRotation(0);
    _celebration->SetActive(true);
    auto& group = _celebration->Need<CanvasGroup>();
    group.SetAlpha(0);
    Fade(group, 1, kPopSeconds);
    star.transform.SetLocalScale(0);
    _broker->Publish(core::MessagePlacement(core::placements::kDailyLevelFinishedShow));
    co_await Scale(star, 1, kPopSeconds).Ease(Ease::OutBack);
    _broker->Publish(core::MessagePlacement(core::placements::kDailyLevelFinishedStarShow));
    co_await Delay(kCelebrationSeconds);
    _broker->Publish(core::MessagePlacement(core::placements::kDailyFlightOfStar));
    Spin(star, -360, kFlightSeconds);
    Scale(star, 0.3f, kFlightSeconds).Ease(Ease::InQuad);
    co_await Jump(star, _bar->GetStar().transform.GetPosition(), kFlightHeight, 1, kFlightSeconds)
        .Ease(Ease::InOutQuart);
    _celebration->SetActive(false);
  }

  Ref<GiftBar> _bar;
  Ref<Object> _days, _play, _tomorrow, _celebration;
  Ref<Button> _download;
  Ref<ProgressBar> _progress;
  BOOST_DESCRIBE_CLASS(DailyBundleScreen, (), (), (),
                       (_bar, _days, _play, _tomorrow, _celebration, _download, _progress))

  DailyBundles* _bundles = nullptr;
  const DailyLevelTables* _tables = nullptr;
  DailyGameLauncher* _launcher = nullptr;
  assets::IDailyLevelsContentLoader* _content = nullptr;
  const currencies::IEnergyPriceProvider* _prices = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  Application* _application = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  ui::IWindowsService* _windows = nullptr;
  TouchLock* _touches = nullptr;
  MessageBroker* _broker = nullptr;

  std::vector<Ref<DayInBundleView>> _views;
  std::optional<DailyLevelNews> _news;
  bool _isCelebrating = false;
  /// On which the player came last.
  std::shared_ptr<const core::LobbySceneStatePayload> _way;
};
COMPONENT(DailyBundleScreen);

}  // namespace
}  // namespace game::daily
