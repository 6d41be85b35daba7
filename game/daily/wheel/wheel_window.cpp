#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/particle_system.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/daily/wheel/wheel_of_fortune.hpp"
#include "game/ui/api/window.hpp"

namespace game::daily {
namespace {

constexpr float kSectorAngle = 360.f / float(WheelOfFortune::kSectors);
/// How far from its middle a sector may stop, as a share of its half.
constexpr float kSpread = 0.75f;
constexpr float kSpinSeconds = 8, kIdleSeconds = 40, kLookSeconds = 1.2f, kFadeSeconds = 0.3f;
constexpr int kTurns = 6;

/// The wheel turns to a prize that the player has already.
class WheelWindow final : public ui::Window {
 public:
  void Inject(WheelOfFortune& wheel, const currencies::IRewardSpriteProvider& pictures,
              currencies::IEffectsRewardsService& effects, currencies::IValuableFlights& flights, TouchLock& touches,
              MessageBroker& broker) {
    _wheel = &wheel, _pictures = &pictures, _effects = &effects, _flights = &flights;
    _touches = &touches, _broker = &broker;
  }

 private:
  void OnOpening() override {
    scope.Add(_wheel->Cleared().Subscribe([this] {
      if (!_isSpinning) ShowSectors();
    }));
    scope.Add(_wheel->PriceChanged().Subscribe([this] { ShowPrice(); }));
    ShowSectors();
    ShowPrice();
    Idle();
  }

  void ShowSectors() {
    _sectors->DestroyChildrenNow();
    const auto& sectors = _wheel->GetSectors();
    for (std::size_t i = 0; i < sectors.rewards.size(); ++i) {
      Object& sector = GetWorld().templates.Instantiate("WheelSector", *_sectors);
      sector.transform.SetLocalRotation(-kSectorAngle * float(i));
      const auto& reward = sectors.rewards[i];
      sector.FindChild("empty")->SetActive(!reward);
      sector.FindChild("reward")->SetActive(bool(reward));
      if (!reward) continue;
      sector.FindPath("reward/icon")->Need<Image>().SetSprite(_pictures->GetSprite(*reward));
      const auto* amount = dynamic_cast<const data::AReward*>(reward.get());
      sector.FindPath("reward/amount")
          ->Need<Text>()
          .SetText(amount && amount->Value ? std::to_string(amount->Value) : "");
    }
  }

  /// The button pays, grants the prize and begins the spin, all at once.
  void ShowPrice() {
    if (_isSpinning) return;
    _hint->SetActive(!_wheel->CanSpin().Get());
    using currencies::PurchasePayment;
    const auto price = std::dynamic_pointer_cast<const data::RewardCurrency>(_wheel->GetPrice());
    const auto& prize = _wheel->GetSectors().GetPrize();
    _spin->Find<currencies::IPurchaseButton>()->SetModel(
        {.Payment = price ? PurchasePayment::CreateForCurrency(*price, "wof_spin_for_currency")
                          : PurchasePayment::CreateForFree("wof_spin_free"),
         .Reward = {prize ? data::Rewards{prize} : data::Rewards(), [this] { Start(); }},
         .PurchaseName = "wheel_of_fortune",
         // Free spins go by the trusted clock, as the days of the wheel do.
         .NeedsNetwork =
             price ? currencies::PurchaseModel::Network::Never : currencies::PurchaseModel::Network::Always});
  }

  void Idle() { _turning = Spin(*_circle, -360, kIdleSeconds).Ease(Ease::Linear).Loops(kEndless, Loop::Incremental); }

  void Start() {
    const auto& prize = _wheel->GetSectors().GetPrize();
    auto gifts = std::make_shared<currencies::NewGifts>(prize ? data::Rewards{prize} : data::Rewards(), *_flights);
    _isSpinning = true;
    _wheel->CountSpin();
    scope.Start([this, gifts] { return Turn(gifts); });
  }

  Task<> Turn(std::shared_ptr<currencies::NewGifts> gifts) {
    // The next wheel is dealt whatever becomes of this window.
    struct Guard {
      ~Guard() {
        wheel.Deal();
        window._isSpinning = false;
        window.SetClosableFromUser(true);
      }
      WheelWindow& window;
      WheelOfFortune& wheel;
    };
    {
      Guard guard{*this, *_wheel};
      SetClosableFromUser(false);
      {
        TouchLock::Guard lock(*_touches, "WheelWindow");
        Fade(_controls->Need<CanvasGroup>(), 0, kFadeSeconds);
        _broker->Publish(core::MessagePlacement(core::placements::kWheelOnSpin));
        co_await TurnTo(_wheel->GetSectors().winner);
        _shine->SetActive(true);
        if (!gifts->rewards.empty()) _broker->Publish(core::MessagePlacement(core::placements::kWheelRewardGranted));
        co_await Delay(kLookSeconds);
      }
      if (!gifts->rewards.empty()) {
        Task<> shown = _effects->PlayReceive(gifts->rewards);
        gifts->heldBack.clear();
        co_await shown;
      }
    }
    _shine->SetActive(false);
    ShowSectors();
    ShowPrice();
    Fade(_controls->Need<CanvasGroup>(), 1, kFadeSeconds);
    Idle();
  }

  /// Clockwise, until the sector lies under the pointer.
  Tween TurnTo(std::size_t sector) {
    _turning.Kill();
    const float half = kSectorAngle / 2 * kSpread;
    const float goal = kSectorAngle * float(sector) + Random::Shared().Between(-half, half);
    const float way = std::fmod(_circle->transform.GetLocalRotation() - goal + 720, 360.f);
    return Spin(*_circle, -way - 360 * kTurns, kSpinSeconds).Ease(Ease::InOutQuart);
  }

  Ref<Object> _circle, _sectors, _spin, _controls, _hint, _shine;
  BOOST_DESCRIBE_CLASS(WheelWindow, (Window), (), (), (_circle, _sectors, _spin, _controls, _hint, _shine))

  WheelOfFortune* _wheel = nullptr;
  const currencies::IRewardSpriteProvider* _pictures = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
  TouchLock* _touches = nullptr;
  MessageBroker* _broker = nullptr;
  Tween _turning;
  bool _isSpinning = false;
};
COMPONENT(WheelWindow);

/// On the button that leads to the wheel: "Spin", or "Free" where that costs nothing.
class WheelCaption final : public Component {
 public:
  void Inject(const WheelOfFortune& wheel) { _wheel = &wheel; }
  void OnEnabled() override {
    GetObject().Need<LocalizedText>().SetLocalizationKey(_wheel->GetPrice() ? "wof_spin_free" : "purchase_free");
  }

 private:
  BOOST_DESCRIBE_CLASS(WheelCaption, (), (), (), ())

  const WheelOfFortune* _wheel = nullptr;
};
COMPONENT(WheelCaption);

}  // namespace
}  // namespace game::daily
