#include "game/currencies/rewards/reward_receiving_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {
namespace {

using Payload = UIWindowRewardReceiving::Payload;

constexpr float kFlySeconds = 0.7f;
/// How long the player sees the counter roll.
constexpr float kCountSeconds = 0.6f;

class RewardReceivingWindow final : public ui::PayloadWindow<Payload> {
 public:
  void Inject(ui::IWindowsService& windows, const IRewardSpriteProvider& pictures, MessageBroker& broker) {
    _windows = &windows;
    _pictures = &pictures;
    _broker = &broker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _payload = payload;
    _reward->SetActive(false);
    _counter->GetObject().SetActive(false);
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }
  void OnClosed() override { _payload.closed->Set(); }

  Task<> Play() {
    for (std::size_t i = 0; i < _payload.rewards.size(); ++i) {
      co_await Show(_payload.rewards[i]);
      _payload.heldBack[i].reset();
      if (_counter->IsRunning()) co_await Delay(kCountSeconds);
    }
    if (_payload.onEndAnimation) CallGuarded(_payload.onEndAnimation);
    while (!_windows->IsTopmost<UIWindowRewardReceiving>() || !_windows->CloseTopmostWindow()) co_await NextFrame();
  }

  /// It pops up in the middle and flies to its counter, if it has one.
  Task<> Show(std::shared_ptr<const data::IReward> reward) {
    const Sprite picture = _pictures->GetSprite(*reward);
    if (!picture) co_return;
    const auto valuable = TryGetRewardValuableType(*reward);
    _icon->SetSprite(picture);
    _amount->SetText(valuable ? fmt::format("+{}", dynamic_cast<const data::AReward&>(*reward).Value) : "");
    _counter->GetObject().SetActive(valuable.has_value());
    if (valuable) _counter->Show(*valuable);
    _reward->transform.SetLocalScale(0);
    _reward->SetActive(true);
    co_await Sequence(*_reward)
        .Append(Scale(*_reward, 1.2f, 0.167f))
        .Append(Scale(*_reward, 1, 0.167f))
        .Interval(0.334f)
        .Append(Scale(*_reward, 1.2f, 0.167f))
        .Append(Scale(*_reward, 0, 0.167f));
    _reward->SetActive(false);
    _broker->Publish(MessageRewardReceiveAnimation(reward));
    if (valuable) co_await Fly(picture);
  }

  Task<> Fly(Sprite picture) {
    Object& flight = GetWorld().templates.Instantiate("RewardFlight", GetObject());
    flight.Find<Image>()->SetSprite(picture);
    co_await Move(flight, _counter->GetIcon().transform.GetPosition(), kFlySeconds).Ease(Ease::InOutSine);
    flight.Destroy();
  }

  Ref<Object> _reward;
  Ref<Image> _icon;
  Ref<Text> _amount;
  Ref<ValuableCounter> _counter;
  BOOST_DESCRIBE_CLASS(RewardReceivingWindow, (PayloadWindow<Payload>), (), (), (_reward, _icon, _amount, _counter))

  Payload _payload;
  ui::IWindowsService* _windows = nullptr;
  const IRewardSpriteProvider* _pictures = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(RewardReceivingWindow);

}  // namespace
}  // namespace game::currencies
