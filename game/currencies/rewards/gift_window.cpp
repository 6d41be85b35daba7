#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"

namespace game::currencies {

NewGifts::NewGifts(data::Rewards gifts, IValuableFlights& flights) : rewards(std::move(gifts)) {
  for (auto& reward : rewards)
    if (auto* amount = dynamic_cast<const data::AReward*>(reward.get()))
      heldBack.push_back(flights.HoldBack(GetRewardValuableType(*amount), amount->Value));
}

namespace {

constexpr float kAppearSeconds = 0.5f, kShakeSeconds = 0.6f, kOpenSeconds = 0.45f, kButtonSeconds = 0.35f;

class GiftWindow final : public ui::PayloadWindow<UIWindowDailyLevelReward::Payload> {
 public:
  void Inject(MessageBroker& broker, ui::IRewardTooltipFirstAppear& explanations) {
    _broker = &broker, _explanations = &explanations;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _gifts = payload.gifts;
    _rewards->Find<IRewardsRow>()->SetRewards(_gifts->rewards);
    _rewards->transform.SetLocalScale(0);
    _chest->transform.SetLocalScale(0);
    _claim->GetObject().transform.SetLocalScale(0);
    scope.Add(_claim->Clicked().Subscribe([this] { OnBackClick(); }));
  }
  void OnOpenAnimFinished() override {
    scope.Start([this] { return Play(); });
  }
  void OnClosed() override { _gifts->heldBack.clear(); }

  Task<> Play() {
    co_await Scale(*_chest, 1, kAppearSeconds).Ease(Ease::OutBack);
    _broker->Publish(core::MessagePlacement(core::placements::kDailyChestProgress));
    co_await PunchRotation(*_chest, 9, kShakeSeconds, 12);
    Punch(*_chest, {0.22f, 0.22f}, kOpenSeconds, 3, 0.4f);
    co_await Scale(*_rewards, _rewardsScale, kOpenSeconds).Ease(Ease::OutBack);
    Scale(_claim->GetObject(), 1, kButtonSeconds).Ease(Ease::OutBack);
    co_await _explanations->TryForceShowOnFirstAppearing(_gifts->rewards, _rewards);
  }

  Ref<Object> _chest, _rewards;
  Ref<Button> _claim;
  float _rewardsScale = 1.3f;
  BOOST_DESCRIBE_CLASS(GiftWindow, (PayloadWindow<Payload>), (), (), (_chest, _rewards, _claim, _rewardsScale))

  MessageBroker* _broker = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  std::shared_ptr<NewGifts> _gifts;
};
COMPONENT(GiftWindow);

}  // namespace
}  // namespace game::currencies
