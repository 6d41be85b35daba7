#include "game/currencies/rewards/reward_receiving_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/layout.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/currencies/counters/valuable_counter.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {
namespace {

using Payload = UIWindowRewardReceiving::Payload;

/// Between one reward and the next, in coming and in going.
constexpr float kStepSeconds = 0.08f;
constexpr float kPopSeconds = 0.3f, kLookSeconds = 1.1f, kFlySeconds = 0.6f;
/// How long the player sees the counters roll.
constexpr float kCountSeconds = 0.6f;
/// From the middle of the counters to the upper edge.
constexpr float kTopMargin = 200;
constexpr std::size_t kMostInRow = 4, kMostInCrowdedRow = 5;

class RewardReceivingWindow final : public ui::PayloadWindow<Payload> {
 public:
  void Inject(const IRewardSpriteProvider& pictures, MessageBroker& broker) {
    _pictures = &pictures;
    _broker = &broker;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _payload = payload;
    _title->SetActive(!payload.title.empty());
    _title->FindChild("text")->Need<LocalizedText>().SetLocalizationKey(payload.title);
    _rewards->Find<IRewardsRow>()->SetRewards(payload.rewards);
    const auto views = _rewards->GetChildren();
    for (auto& view : views) view->transform.SetLocalScale(0);
    const bool isCrowded = views.size() > 2 * kMostInRow;
    const std::size_t most = isCrowded ? kMostInCrowdedRow : kMostInRow, rows = (views.size() + most - 1) / most;
    auto& grid = _rewards->Need<GridGroup>();
    grid.columns = int(rows ? (views.size() + rows - 1) / rows : 1);
    if (isCrowded) grid.alignment = Alignment::Top;  // grows away from the counters
    _rewards->transform.SetLocalScale(views.size() == 1 ? 2 : views.size() <= 3 ? 1.3f : isCrowded ? 0.85f : 1);
    _counters->transform.SetLocalScale(views.size() <= 3 ? 1.15f : 0.85f);
    if (payload.title.empty()) {  // in place of those of the screen, not over what is to be read below
      _counters->Need<GridGroup>().alignment = Alignment::Top;
      _counters->transform.SetAnchoredPosition({0, _counters->GetParent()->transform.GetSize().y / 2 - kTopMargin});
    }
    for (auto& reward : payload.rewards)
      if (auto type = TryGetRewardValuableType(*reward))
        GetWorld().templates.Instantiate<ValuableCounter>("ValuableCounter", *_counters).SetState(*type);
    _cover->SetActive(payload.title.empty() && _counters->GetChildCount() > 0);
  }
  void OnOpenAnimFinishedAndTouchUnlocked() override {
    scope.Start([this] { return Play(); });
  }

  /// All pop up, stay until the player has seen them or taps, and fly to their counters.
  Task<> Play() {
    float delay = 0;
    for (auto& view : _rewards->GetChildren())
      Scale(*view, 1, kPopSeconds).Ease(Ease::OutBack).Delay(std::exchange(delay, delay + kStepSeconds));
    co_await FirstOf(Next(_next->Need<Button>().Clicked()), Delay(delay + kPopSeconds + kLookSeconds));

    std::size_t view = 0, counter = 0;
    for (std::size_t i = 0; i < _payload.rewards.size(); ++i) {
      const auto& reward = _payload.rewards[i];
      _broker->Publish(MessageRewardReceiveAnimation(reward));
      Object* goal = TryGetRewardValuableType(*reward) ? &_counters->GetChild(counter++) : nullptr;
      if (!_pictures->GetSprite(*reward)) continue;
      Leave(_rewards->GetChild(view++), goal, std::move(_payload.heldBack[i]));
      co_await Delay(kStepSeconds);
    }
    co_await Delay(kFlySeconds + kCountSeconds);
    if (_payload.onEndAnimation) CallGuarded(_payload.onEndAnimation);
    Close();
  }

  /// To its counter, which rolls then; without one it goes where it stands.
  static void Leave(Object& view, Object* counter, std::shared_ptr<void> heldBack) {
    KillTweens(view);
    Scale(view, 0.3f, kFlySeconds).Ease(Ease::InCubic).OnEnd([view = Ref(view), heldBack]() mutable {
      heldBack.reset();
      if (view) view->transform.SetLocalScale(0);
    });
    if (counter)
      Move(view, counter->Need<ValuableCounter>().GetIcon().transform.GetPosition(), kFlySeconds).Ease(Ease::InOutSine);
  }

  Ref<Object> _title, _counters, _cover, _rewards, _next;
  BOOST_DESCRIBE_CLASS(RewardReceivingWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _counters, _cover, _rewards, _next))

  Payload _payload;
  const IRewardSpriteProvider* _pictures = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(RewardReceivingWindow);

}  // namespace
}  // namespace game::currencies
