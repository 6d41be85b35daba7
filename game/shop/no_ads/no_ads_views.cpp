#include "engine/container/parameters.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/shop/no_ads/no_ads_timer.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::shop {
namespace {

class NoAdsExpireNotificationPanelView final : public ui::PayloadNotificationPanelView<NoAdsExpireMessage> {
 private:
  void OnInitialize(const NoAdsExpireMessage& message) override {
    static constexpr std::string_view kTexts[]{"no_ads_expire_now", "no_ads_expire_days", "no_ads_expire_last_day",
                                               "no_ads_expire_last_hour"};
    _text->SetLocalizationKey(std::string(kTexts[std::size_t(message.Period)]), {}, {message.Value});
  }

  Ref<LocalizedText> _text;
  BOOST_DESCRIBE_CLASS(NoAdsExpireNotificationPanelView, (), (), (), (_text))
};
COMPONENT(NoAdsExpireNotificationPanelView);

/// How long there are no ads yet. Leads to where the shop sells more of that.
class NoAdsStatusButton final : public ui::ActionButton {
 public:
  void Inject(const NoAdsTimer& timer, const ILocalizationProvider& texts, Optional<IShopBundleFocus> shop) {
    _timer = &timer, _texts = &texts, _shop = shop;
  }
  void OnEnabled() override {
    activeScope.Add(_timer->GetSecondsLeft().Bind(
        [this](double left) { _time->SetText(core::TimeLeftString(TimeSpan::FromSeconds(left), *_texts)); }));
  }

 private:
  void Execute() override {
    if (_shop) _shop->OpenShopWindowAndFocusBundle(ShopBundle::NoAds);
  }

  Ref<Text> _time;
  BOOST_DESCRIBE_CLASS(NoAdsStatusButton, (), (), (), (_time))

  const NoAdsTimer* _timer = nullptr;
  const ILocalizationProvider* _texts = nullptr;
  Optional<IShopBundleFocus> _shop;
};
COMPONENT(NoAdsStatusButton);

}  // namespace
}  // namespace game::shop
