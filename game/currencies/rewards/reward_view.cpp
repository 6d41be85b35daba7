#include "game/currencies/rewards/reward_view.hpp"

#include "engine/render/canvas.hpp"
#include "engine/scene/world.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::currencies {

COMPONENT(RewardView);

void RewardView::OnStarted() {
  scope.Add(_button->Clicked().Subscribe(
      [this] { activeScope.Start([this] { return _descriptions->Show(_reward, GetObject()); }); }));
}

void RewardView::Show(std::shared_ptr<const data::IReward> reward, Sprite picture) {
  _reward = std::move(reward);
  _icon->SetSprite(_pictures->TryDraw(*_reward, _icon->GetObject()) ? Sprite() : picture);
  const auto* amount = dynamic_cast<const data::AReward*>(_reward.get());
  _amount->SetText(amount ? std::to_string(amount->Value) : "");
}

namespace {

class RewardsRow final : public Extends<Component, IRewardsRow> {
 public:
  void Inject(const IRewardSpriteProvider& pictures) { _pictures = &pictures; }

  void SetRewards(const data::Rewards& rewards) override {
    while (GetObject().GetChildCount() > 0) GetObject().GetChildren().back()->DestroyNow();
    for (auto& reward : rewards)
      if (const Sprite picture = _pictures->GetSprite(*reward)) {
        auto& view = GetWorld().templates.Instantiate<RewardView>("RewardView", GetObject());
        view.GetObject().Need<Button>().SetInteractable(_withTooltipOnClick);
        view.Show(reward, picture);
      }
  }

 private:
  bool _withTooltipOnClick = true;
  BOOST_DESCRIBE_CLASS(RewardsRow, (), (), (), (_withTooltipOnClick))

  const IRewardSpriteProvider* _pictures = nullptr;
};
COMPONENT(RewardsRow);

}  // namespace
}  // namespace game::currencies
