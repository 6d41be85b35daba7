#pragma once
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::ui {
struct IUITooltipRewardDescriptionService;
}

namespace game::currencies {

/// A reward as it looks everywhere: its picture, and the amount if it has one. A tap explains it.
class RewardView final : public Extends<Component, IRewardView> {
 public:
  void Inject(ui::IUITooltipRewardDescriptionService& descriptions, const IRewardSpriteProvider& pictures) {
    _descriptions = &descriptions;
    _pictures = &pictures;
  }
  void OnStarted() override;

  const std::shared_ptr<const data::IReward>& GetReward() const override { return _reward; }
  Object& GetIcon() const override { return _icon->GetObject(); }
  void Show(std::shared_ptr<const data::IReward> reward, Sprite picture);

 private:
  Ref<Button> _button;
  Ref<Image> _icon;
  Ref<Text> _amount;
  BOOST_DESCRIBE_CLASS(RewardView, (), (), (), (_button, _icon, _amount))

  ui::IUITooltipRewardDescriptionService* _descriptions = nullptr;
  const IRewardSpriteProvider* _pictures = nullptr;
  std::shared_ptr<const data::IReward> _reward;
};

}  // namespace game::currencies
