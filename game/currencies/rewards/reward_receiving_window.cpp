#include "game/currencies/rewards/reward_receiving_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::currencies {
namespace {

using Payload = UIWindowRewardReceiving::Payload;

class RewardReceivingWindow final
    : public Extends<ui::PayloadWindow<Payload>, IValuableAmountWindowCustomEffectRewards> {
 public:
  void Inject(ui::IWindowsService& windows, IValuablesAssetsProvider& pictures, MessageBroker& broker) {
    _windows = &windows;
    _pictures = &pictures;
    _broker = &broker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _payload = payload;
    _reward->SetActive(false);
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }
  void OnClosed() override { _payload.closed->Set(); }

  Task<> Play() {
    for (auto& reward : _payload.rewards) co_await Show(reward);
    if (_payload.onEndAnimation) CallGuarded(_payload.onEndAnimation);
    while (!_windows->IsTopmost<UIWindowRewardReceiving>() || !_windows->CloseTopmostWindow()) co_await NextFrame();
  }

  /// It pops up in the middle and flies to where it is kept.
  Task<> Show(std::shared_ptr<const data::IReward> reward) {
    auto* amount = dynamic_cast<const data::AReward*>(reward.get());
    Sprite picture = amount ? _pictures->GetFlyEffectSprite(GetRewardValuableType(*reward)) : Sprite();
    if (!picture) co_return;
    _icon->SetSprite(picture);
    _amount->SetText(fmt::format("+{}", amount->Value));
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
    co_await Fly(picture, dynamic_cast<const data::RewardCurrency*>(amount) != nullptr);
  }

  Task<> Fly(Sprite picture, bool goesUp) {
    Object& flight = GetWorld().templates.Instantiate("RewardFlight", GetObject());
    flight.Find<Image>()->SetSprite(picture);
    float edge = GetTransform().GetSize().y / 2;
    co_await Move(flight, {0, goesUp ? edge : -edge}, 1, Space::Anchored).Ease(Ease::InOutSine);
    flight.Destroy();
  }

  Ref<Object> _reward;
  Ref<Image> _icon;
  Ref<Text> _amount;
  BOOST_DESCRIBE_CLASS(RewardReceivingWindow, (PayloadWindow<Payload>), (), (), (_reward, _icon, _amount))

  Payload _payload;
  ui::IWindowsService* _windows = nullptr;
  IValuablesAssetsProvider* _pictures = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(RewardReceivingWindow);

}  // namespace
}  // namespace game::currencies
