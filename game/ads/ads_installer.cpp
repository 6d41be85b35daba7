#include "game/ads/banner/banner.hpp"
#include "game/ads/consent/gdpr_service.hpp"
#include "game/ads/installers.hpp"
#include "game/ads/interstitials/interstitials.hpp"
#include "game/ads/on_return/ad_on_return.hpp"
#include "game/ads/units/ads_initializer.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::ads {
namespace {

using currencies::CurrencyType;

void BindSamples(Container& container) {
  using Payload = UIWindowInterstitialInterrupt::Payload;
  devtools::BindWindowSample<UIWindowInterstitialInterrupt>(container, [] {
    return Payload{.Title = "great_job_title",
                   .Content = {"interstitial_interrupt_content", {15}},
                   .Reward = std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 50)};
  });
  devtools::BindWindowSample<UIWindowInterstitialInterrupt>(
      container, [] { return Payload{.Title = "keys_request_title", .Content = {"keys_request_content", {3}}}; });
  devtools::BindWindowSample<UIWindowIncentivisedAppOpenAd>(container, [] {
    return UIWindowIncentivisedAppOpenAd::Payload{std::make_shared<data::RewardCurrency>(CurrencyType::Coin, 3)};
  });
  devtools::BindWindowSample<UIWindowOfflineAds>(container, [] { return 1.f; });
}

}  // namespace

void AdsInstaller::Install(Container& container) {
  container.Bind<AdsInitializer>().Interfaces();
  container.Bind<GdprService>().Interfaces();
  container.Bind<Banner>().Interfaces();
  data::BindRemoteModel<AppOpenAdRemoteModel>(container);
  data::BindRemoteModel<InterstitialRemoteConfig>(container);
  data::BindRemoteModel<ConfigurationRemoteModel>(container);
  data::BindRemoteModel<RewardRemoteModel>(container);
  data::BindRemoteModel<ConfigurationTemporaryNoAdsRemoteModel>(container);
  data::BindRemoteModel<OfflineInterstitialConfigurationRemoteModel>(container);
  data::BindRemoteModel<InterstitialBiddingRemoteModel>(container);
  container.Bind<Interrupt>().Self();
  container.Bind<Interstitials>().Self().Interfaces();
  container.Bind<AdOnReturn>().Self().Interfaces();
  BindSamples(container);
  devtools::BindPage(container, "Ads", [&container] {
    const auto& ads = container.Get<Interstitials>();
    const auto& onReturn = container.Get<AdOnReturn>();
    return std::vector<devtools::Row>{
        {.name = "Why none comes now", .get = [&ads] { return std::string(EnumName(ads.GetHindrance())); }},
        {.name = "On return", .get = [&onReturn] { return std::string(EnumName(onReturn.GetAvailability())); }}};
  });
}

}  // namespace game::ads
