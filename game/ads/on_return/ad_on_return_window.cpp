#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/ads/on_return/ad_on_return.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/ui/api/window.hpp"

namespace game::ads {
namespace {

class IncentivisedAppOpenAdWindow final : public ui::PayloadWindow<UIWindowIncentivisedAppOpenAd::Payload> {
 private:
  void OnOpening(const Payload& payload) override {
    _rewards->Need<currencies::IRewardsRow>().SetRewards({payload.Reward});
    _over = payload.Over;
    scope.Add(_over->Subscribe([this] { Close(); }));
  }

  Ref<Object> _rewards;
  BOOST_DESCRIBE_CLASS(IncentivisedAppOpenAdWindow, (PayloadWindow<Payload>), (), (), (_rewards))

  std::shared_ptr<Signal<>> _over;
};
COMPONENT(IncentivisedAppOpenAdWindow);

}  // namespace
}  // namespace game::ads
