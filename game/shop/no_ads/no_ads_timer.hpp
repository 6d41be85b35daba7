#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "game/ads/api/ads_user_model.hpp"
#include "game/ads/api/no_ads.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/initialization.hpp"
#include "game/core/api/timers.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::shop {

enum class NoAdsExpireInformationPeriod { Now, Days, LastDay, LastHour };

/// Published when a time without interstitial ads draws to its end.
struct NoAdsExpireMessage final : Implements<ui::INotificationMessage> {
  explicit NoAdsExpireMessage(NoAdsExpireInformationPeriod period, int value = 0) : Period(period), Value(value) {}
  std::string_view GetNotificationPanel() const override { return "NoAdsExpireNotificationPanelView"; }
  std::any GetPayload() const override { return *this; }

  NoAdsExpireInformationPeriod Period;
  /// The number of days.
  int Value;
};

/// What the player is told when so many seconds are left.
struct NoAdsNotice {
  /// Told once for each product that was bought, under this key.
  std::optional<int> key;
  NoAdsExpireInformationPeriod period;
  int days = 0;
};
/// At the start of the game, for the time that it was closed.
std::optional<NoAdsNotice> GetNoticeAtStart(double secondsLeft);
/// While it counts down from one number to another.
std::optional<NoAdsNotice> GetNoticeBetween(double secondsBefore, double secondsLeft);

/// Counts down to the end of a time without interstitial ads, and tells the player when it draws near. Whoever is rid
/// of all ads has no use for that.
class NoAdsTimer final : public Implements<core::IInitializable<core::PostLoadProgressInitializeState>> {
 public:
  NoAdsTimer(player_data::IUserDataProvider<ads::AdsUserModel>& ads,
             player_data::IUserDataProvider<player_data::PurchasesProgress>& purchases, core::ITimerService& timers,
             const core::IServerTimeProvider& clock, const ads::INoAdsService& noAds, Preferences& preferences,
             MessageBroker& broker)
      : _ads(ads),
        _purchases(purchases),
        _timers(timers),
        _clock(clock),
        _noAds(noAds),
        _preferences(preferences),
        _broker(broker) {}

  void Initialization() override;
  const Property<bool>& IsTimerActive() const { return _isActive; }
  const Property<double>& GetSecondsLeft() const { return _secondsLeft; }

 private:
  Task<> TellAtStart();
  void Begin();
  void OnTick(double secondsLeft);
  void Tell(const NoAdsNotice& notice);

  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  player_data::IUserDataProvider<player_data::PurchasesProgress>& _purchases;
  core::ITimerService& _timers;
  const core::IServerTimeProvider& _clock;
  const ads::INoAdsService& _noAds;
  Preferences& _preferences;
  MessageBroker& _broker;
  Property<bool> _isActive;
  Property<double> _secondsLeft;
  std::unique_ptr<core::ITimer> _timer;

 public:
  Scope scope;
};

}  // namespace game::shop
