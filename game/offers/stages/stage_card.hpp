#pragma once
#include "engine/container/parameters.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/progress_bar.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/offers/stages/stage_offers.hpp"
#include "game/platform/api/audio.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::offers {

/// One stage: what it gives, and what it asks for.
class StageCard final : public Component {
 public:
  void Inject(StageOffers& offers, const data::IIAPProductProvider& catalogue,
              currencies::IEffectsRewardsService& effects, platform::IAudioEvents& audio, ui::IUITooltip& tooltip) {
    _offers = &offers, _catalogue = &catalogue, _effects = &effects, _audio = &audio, _tooltip = &tooltip;
  }
  void OnCreated() override;

  /// A claim is celebrated here, until `Celebrated`.
  void Show(const Stage& stage);
  const Signal<>& Celebrated() const { return _celebrated; }

 private:
  /// As large as they fit.
  void ShowRewards(const data::Rewards& rewards);
  void ShowPrice();
  Task<> Celebrate(data::Rewards rewards);
  /// The stage before comes first.
  void Refuse();

  Ref<Object> _rewards, _claimed, _waiting, _lock, _buy;
  Ref<ProgressBar> _progress;
  Ref<Text> _count;
  Ref<Object> _pay;
  Ref<Image> _background;
  BOOST_DESCRIBE_CLASS(StageCard, (), (), (),
                       (_rewards, _claimed, _waiting, _lock, _buy, _progress, _count, _pay, _background))

  StageOffers* _offers = nullptr;
  const data::IIAPProductProvider* _catalogue = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  platform::IAudioEvents* _audio = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  Stage _stage;
  Task<> _refusing;
  Signal<> _celebrated;
};

}  // namespace game::offers
