#pragma once
#include "engine/files/preferences.hpp"
#include "game/ads/api/interstitial_config.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/remote_models.hpp"
#include "services/ads/consent.hpp"
#include "services/analytics/analytics.hpp"
#include "services/crash_reports/crash_reports.hpp"
#include "services/device/device.hpp"
#include "services/notifications/notifications.hpp"
#include "services/publisher/publisher.hpp"

namespace game::analytics {

/// Says at each start by what reports are split: what the device knows first, then what comes from afar.
class UserProperties final
    : public Implements<core::IInitializable<core::PreloaderInitializeState>, core::IManualInitialization> {
 public:
  template <class Model>
  using Remote = data::IRemoteModelProvider<Model>;

  UserProperties(IAnalytics& analytics, IPublisher& publisher, ICrashReports& crashReports, const IDevice& device,
                 const IConsent& consent, const INotifications& notifications, Preferences& preferences,
                 const core::BuildSettings& settings, const Remote<data::AssetDownloadRemoteModel>& downloads,
                 const Remote<data::ExperimentNameRemoteModel>& experiment,
                 const Remote<data::ExperimentCohortRemoteModel>& cohort,
                 const Remote<ads::InterstitialRemoteConfig>& interstitials,
                 const Remote<data::SeasonUnlockConditionRemoteModel>& seasons)
      : _analytics(analytics),
        _publisher(publisher),
        _crashReports(crashReports),
        _device(device),
        _consent(consent),
        _notifications(notifications),
        _preferences(preferences),
        _settings(settings),
        _downloads(downloads),
        _experiment(experiment),
        _cohort(cohort),
        _interstitials(interstitials),
        _seasons(seasons) {}

  void Initialization() override;
  void ManualInitialization() override;

 private:
  using GetValue = std::function<std::string()>;

  /// A value that can't be had or sent is a line in the log.
  void Set(std::string_view name, const GetValue& getValue) const;
  /// It explains crashes, too.
  void SetEverywhere(std::string_view name, const GetValue& getValue) const;
  void TellPublisher();
  /// As long as the player allows it.
  void NameDevice();

  /// Empty unless the player takes part in one.
  std::string GetExperiment() const;

  IAnalytics& _analytics;
  IPublisher& _publisher;
  ICrashReports& _crashReports;
  const IDevice& _device;
  const IConsent& _consent;
  const INotifications& _notifications;
  Preferences& _preferences;
  const core::BuildSettings& _settings;
  const Remote<data::AssetDownloadRemoteModel>& _downloads;
  const Remote<data::ExperimentNameRemoteModel>& _experiment;
  const Remote<data::ExperimentCohortRemoteModel>& _cohort;
  const Remote<ads::InterstitialRemoteConfig>& _interstitials;
  const Remote<data::SeasonUnlockConditionRemoteModel>& _seasons;
  bool _isDeviceNamed = false;
  Subscription _onConsent;
};

}  // namespace game::analytics
