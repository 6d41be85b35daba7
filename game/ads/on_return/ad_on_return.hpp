#pragma once
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/ads/interstitials/interstitials.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/loader.hpp"

namespace game::ads {

struct AppOpenAdUnitPreferences {
  bool IsEnabled = false;
  /// Seconds: the start waits so long for it; and whoever was away for longer sees it.
  float Timeout = 2;
  int MinLaunches = 3;
  BOOST_DESCRIBE_CLASS(AppOpenAdUnitPreferences, (), (IsEnabled, Timeout, MinLaunches), (), ())
};

struct IncentivisedAppOpenUnitPreferences : AppOpenAdUnitPreferences {
  IncentivisedAppOpenUnitPreferences() { Timeout = 90; }
  data::RewardCurrency Reward{currencies::CurrencyType::Coin, 3};
  BOOST_DESCRIBE_CLASS(IncentivisedAppOpenUnitPreferences, (AppOpenAdUnitPreferences), (Reward), (), ())
};

struct AppOpenAdRemoteModel {
  static constexpr std::string_view kKey = "app_open_ad";
  std::string Version = "0.0.1";
  AppOpenAdUnitPreferences ColdStartPreferences;
  IncentivisedAppOpenUnitPreferences FocusStartPreferences;
  BOOST_DESCRIBE_CLASS(AppOpenAdRemoteModel, (), (Version, ColdStartPreferences, FocusStartPreferences), (), ())
};

/// Why whoever opens the game sees no ad.
enum class Availability {
  none,
  granted,
  restricted_no_ads,
  restricted_not_loaded,
  restricted_focus_lost_reason,
  restricted_not_enabled,
  restricted_afk_not_passed,
  restricted_launch_count_not_passed
};
BOOST_DESCRIBE_ENUM(Availability, none, granted, restricted_no_ads, restricted_not_loaded, restricted_focus_lost_reason,
                    restricted_not_enabled, restricted_afk_not_passed, restricted_launch_count_not_passed)

/// What the player gets for the ad that covers it.
struct UIWindowIncentivisedAppOpenAd {
  static constexpr std::string_view kName = "UIWindowIncentivisedAppOpenAd";
  struct Payload {
    std::shared_ptr<const data::IReward> Reward;
    /// The ad is over, and the window goes.
    std::shared_ptr<Signal<>> Over = std::make_shared<Signal<>>();
  };
};

/// An ad for whoever comes back after a while, and a small thank-you for it. Another one can come with the start.
class AdOnReturn final
    : public Implements<IAdUnitOwner, IAdAtStart, core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  AdOnReturn(services::IAds& ads, Application& application, const Interstitials& interstitials,
             const data::IRemoteModelProvider<AppOpenAdRemoteModel>& model, const core::ISessionCountProvider& launches,
             const core::ILocalTimeProvider& clock, Preferences& preferences, shop::IPurchaseService& purchases,
             ui::IQuietMoment& quiet, ui::IWindowsService& windows, ui::ILoaderContext& loader,
             currencies::IRewardReceiver& receiver, currencies::IEffectsRewardsService& effects)
      : _ad(ads, services::AdFormat::AppOpen, {"app_open"}),
        _ads(ads),
        _application(application),
        _interstitials(interstitials),
        _model(model),
        _launches(launches),
        _clock(clock),
        _preferences(preferences),
        _purchases(purchases),
        _quiet(quiet),
        _windows(windows),
        _loader(loader),
        _receiver(receiver),
        _effects(effects) {}

  void Initialization() override;
  std::vector<services::AdUnit> GetUnits() override { return _ad.GetUnits(); }
  void OnAdsStarted() override { TryLoad(); }
  Task<> ShowAtStart() override;
  /// For whoever comes back now.
  Availability GetAvailability() const;

 private:
  Availability GetAvailability(const AppOpenAdUnitPreferences& rules) const;
  /// Nothing is loaded for who will see none.
  void TryLoad();
  void OnFocus(bool hasFocus);
  Task<> Show();

  FullScreenAd _ad;
  services::IAds& _ads;
  Application& _application;
  const Interstitials& _interstitials;
  const data::IRemoteModelProvider<AppOpenAdRemoteModel>& _model;
  const core::ISessionCountProvider& _launches;
  const core::ILocalTimeProvider& _clock;
  Preferences& _preferences;
  shop::IPurchaseService& _purchases;
  ui::IQuietMoment& _quiet;
  ui::IWindowsService& _windows;
  ui::ILoaderContext& _loader;
  currencies::IRewardReceiver& _receiver;
  currencies::IEffectsRewardsService& _effects;
  /// A payment is under way, which may lead out of the game several times.
  bool _isPaying = false;
  /// By that, or by whatever covered the game when they left, such as another ad.
  bool _wasTakenAway = false;
  bool _hasProgress = false;
  Bag _subscriptions;

 public:
  Scope scope;
};

}  // namespace game::ads
