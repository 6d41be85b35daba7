#include "game/journey/cooldown/cooldown_window.hpp"

#include "engine/async/timers.hpp"
#include "engine/container/parameters.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/quests.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {
namespace {

constexpr currencies::Valuable kStopwatch = currencies::MetaBoosterType::Stopwatch;
constexpr float kCountSeconds = 0.833f, kStepSeconds = 0.167f;
constexpr int kFlights = 3;

/// Whatever ends the wait first ends the window: stopwatches, a video, or time itself.
class CooldownWindow final : public ui::PayloadWindow<UIWindowCooldown::Payload> {
 public:
  void Inject(Optional<IQuestsFacade> quests, const data::ISheetDataProvider<JourneyVariablesData>& variables,
              currencies::IUserDataValuableStorageAdapter& valuables, currencies::IValuableFlights& flights,
              const currencies::IValuablesAssetsProvider& pictures, ui::IUITooltip& tooltip, TouchLock& touches,
              Optional<shop::IShopBundleFocus> shop) {
    _shop = shop;
    _quests = quests, _valuables = &valuables, _flights = &flights, _pictures = &pictures;
    _tooltip = &tooltip, _touches = &touches;
    if (!variables.GetSheetData().empty()) _variables = variables.GetSheetData().begin()->second;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _questId = payload.questId;
    _person->Change(payload.questGiverId);
    _person->TakeOff(characters::CharacterPart::Item);
    const int minutes = _variables.RVTimeSkip / 60;
    _minutes->SetLocalizationKey("rv_button", {}, {minutes});
    _video->SetModel({.Payment = currencies::PurchasePayment::CreateForAd(
                          ads::RewardedAdContext::journey_quest_cooldown, {}, "rv_button_args", {minutes}),
                      .Reward = {{},
                                 [this] { ShowShorter([this] { return FlyMinutes(); }); },
                                 [world = &GetWorld(), quest = _questId, seconds = _variables.RVTimeSkip] {
                                   auto* quests = world->GetContainer().TryGet<IQuestsFacade>();
                                   if (quests) quests->ReduceQuestCooldownTimer(quest, seconds);
                                 }},
                      .IsDisableView = true});
    ShowTime(GetSecondsLeft());
    if (GetSecondsLeft() == 0) return;  // nobody waits
    scope.Add(_stopwatches->Clicked().Subscribe([this] { SpendStopwatches(); }));
    scope.Add(Every(0.2, 0.2, [this] {
      if (_isCounting || _isOver) return;
      ShowTime(GetSecondsLeft());
      if (GetSecondsLeft() == 0) scope.Start([this] { return Finish(); });
    }));
  }

  int GetSecondsLeft() const {
    const auto* quest = _quests ? _quests->FindQuest(_questId) : nullptr;
    return quest && quest->GetState() == QuestState::Cooldown ? std::max(0, _quests->GetSecondsLeft(*quest)) : 0;
  }
  /// One for each begun share of the time.
  int GetPrice(int seconds) const {
    const int share = std::max(1, _variables.StopwatchTimeSkip);
    return (seconds + share - 1) / share;
  }
  void ShowTime(int seconds) {
    _time->Show(TimeSpan::FromSeconds(seconds));
    _price->SetText(fmt::format("x{}", GetPrice(seconds)));
    _shown = seconds;
  }

  void SpendStopwatches() {
    const int seconds = GetSecondsLeft(), price = GetPrice(seconds);
    if (_isCounting || _isOver || seconds == 0) return;
    auto seen = _flights->HoldBack(kStopwatch, -price);  // until they fly
    if (_valuables->TryChangeAmount(kStopwatch, -price)) {
      _quests->ReduceQuestCooldownTimer(_questId, seconds);
      return ShowShorter([this, seen = std::move(seen)]() mutable { return FlyStopwatches(std::move(seen)); });
    }
    seen.reset();
    PunchPosition(*_stopwatches, {24, 0}, 0.4f, 8);
    if (_shop) return _shop->OpenShopWindowAndFocusBundle(shop::ShopBundle::StopwatchBundles);
    _tooltip->Show(ui::TooltipAbove(_stopwatches->GetObject(), {"journey_no_stopwatches"}));
  }

  /// The wait is shorter already; now the player sees it.
  void ShowShorter(std::function<Task<>()> fly) {
    if (_isCounting || _isOver) return;
    _isCounting = true;
    scope.Start([this, fly = std::move(fly)]() -> Task<> {
      {
        TouchLock::Guard untouched(*_touches, "CooldownWindow");
        co_await fly();
        co_await Counter(*this, _shown, GetSecondsLeft(), kCountSeconds, [this](int left) { ShowTime(left); });
      }
      _isCounting = false;
      if (GetSecondsLeft() == 0) co_await Finish();
    });
  }

  Task<> FlyMinutes() {
    Object& flight = _minutes->GetObject();
    const Vec2 start = flight.transform.GetPosition();
    flight.SetActive(true);
    Sequence(flight).Append(Scale(flight, 1.3f, 0.2f)).Append(Scale(flight, 0.4f, 0.25f));
    co_await Move(flight, _clock->transform.GetPosition(), 0.45f).Ease(Ease::InOutSine);
    flight.SetActive(false);
    flight.transform.SetPosition(start);
    Pulse();
  }

  /// Out of the player's counter, one after the other.
  Task<> FlyStopwatches(std::shared_ptr<void> seen) {
    seen.reset();
    for (int i = 0; i < kFlights; ++i) {
      Object& flight = GetWorld().templates.Instantiate("RewardFlight", GetObject());
      flight.FindChild("icon")->Need<Image>().SetSprite(_pictures->GetFlyEffectSprite(kStopwatch));
      const Vec2 from = _counter->transform.GetPosition(), to = _clock->transform.GetPosition();
      flight.transform.SetPosition(from);
      Path(flight, {from, {from.x - 260, (from.y + to.y) / 2}, to}, 0.45f)
          .Ease(Ease::InOutSine)
          .OnComplete([this, flight = Ref(flight)] {
            flight->Destroy();
            Pulse();
          });
      co_await Delay(i + 1 < kFlights ? 0.1 : 0.45);
    }
  }

  void Pulse() {
    KillTweens(*_clock);
    _clock->transform.SetLocalScale(1);
    Sequence(*_clock).Append(Scale(*_clock, 1.15f, 0.08f)).Append(Scale(*_clock, 1, 0.12f));
  }

  Task<> Finish() {
    if (std::exchange(_isOver, true)) co_return;
    {
      TouchLock::Guard untouched(*_touches, "CooldownWindow");
      Fade(*_offers, 0, kStepSeconds);
      co_await Scale(*_waiting, 0, kStepSeconds);
      _speech->SetLocalizationKey("journey_wait_done");
      _done->SetActive(true);
      co_await PopUp(*_done, 2 * kStepSeconds);
      _person->Play(characters::CharacterClip::Happiness);
      co_await Delay(1.2);
    }
    Close();
  }

  Ref<characters::ICharacterView> _person;
  Ref<Object> _clock, _counter, _waiting, _done;
  Ref<ui::Countdown> _time;
  Ref<Text> _price;
  Ref<LocalizedText> _speech, _minutes;
  Ref<Button> _stopwatches;
  Ref<currencies::IPurchaseButton> _video;
  Ref<CanvasGroup> _offers;
  BOOST_DESCRIBE_CLASS(CooldownWindow, (PayloadWindow<Payload>), (), (),
                       (_person, _clock, _counter, _waiting, _done, _time, _price, _speech, _minutes, _stopwatches,
                        _video, _offers))

  Optional<IQuestsFacade> _quests;
  JourneyVariablesData _variables;
  currencies::IUserDataValuableStorageAdapter* _valuables = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
  const currencies::IValuablesAssetsProvider* _pictures = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  TouchLock* _touches = nullptr;
  Optional<shop::IShopBundleFocus> _shop;

  std::string _questId;
  int _shown = 0;
  bool _isCounting = false, _isOver = false;
};
COMPONENT(CooldownWindow);

}  // namespace
}  // namespace game::journey
