#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/preferences.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/clocks.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/events/api/events.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {

struct FeatureUnlockTutorialRemoteModel {
  static constexpr std::string_view kKey = "feature_unlock_tutorial";
  std::string Version = "0.0.1";
  bool IsForceTutorialEnabled = true;
  BOOST_DESCRIBE_CLASS(FeatureUnlockTutorialRemoteModel, (), (Version, IsForceTutorialEnabled), (), ())
};

/// What has just opened is shown at home: only its button is light, until it is pressed, or can't be any more. One can
/// wait at a time, also until the next start. Where a window invites to an event, its button is the one.
class FeatureUnlockTutorial final : public Extends<MessageReceiver<FeatureUnlockEvent>, IFeatureUnlockTutorialLauncher,
                                                   IFeatureTutorialAccessChecker> {
 public:
  static constexpr std::string_view kKey = "games.zelmor.feature_unlock_pending_tutorial";

  /// A button of the home screen: the child of something.
  struct Button {
    FeatureType feature;
    std::string_view parent, name, text;
  };
  static const Button* FindButton(FeatureType feature);
  /// Now, if the home screen is open.
  Task<> Show(const Button& button);

  FeatureUnlockTutorial(MessageBroker& messages, Preferences& preferences, World& world,
                        const data::IRemoteModelProvider<FeatureUnlockTutorialRemoteModel>& config,
                        const IFeatureUnlockProvider& features, const core::IServerTimeProvider& clock,
                        const events::ICurrentEventLaunchAvailability& events, ui::INotificationPanelService& notices,
                        ui::IQuietMoment& quiet, ui::IWindowsService& windows)
      : Extends(messages),
        _preferences(preferences),
        _world(world),
        _config(config),
        _features(features),
        _clock(clock),
        _events(events),
        _notices(notices),
        _quiet(quiet),
        _onWindow(windows.WindowOpeningFinished().Subscribe([this](ui::BaseWindow& window) { Accompany(window); })) {}

  std::optional<FeatureType> CheckAvailabilityAndClearOnDisabled() override;
  Task<> TryShowTutorialFeatureUnlock(std::shared_ptr<const core::LobbySceneStatePayload> payload,
                                      Token token) override;

 private:
  void OnReceive(const FeatureUnlockEvent& event) override;
  bool CanBeShown(FeatureType feature) const;
  void Accompany(const ui::BaseWindow& window);
  /// It isn't repeated, however it ends.
  Task<> ShowOnce(const Button& button);

  Preferences& _preferences;
  World& _world;
  const data::IRemoteModelProvider<FeatureUnlockTutorialRemoteModel>& _config;
  const IFeatureUnlockProvider& _features;
  const core::IServerTimeProvider& _clock;
  const events::ICurrentEventLaunchAvailability& _events;
  ui::INotificationPanelService& _notices;
  ui::IQuietMoment& _quiet;
  Subscription _onWindow;

 public:
  Scope scope;
};

}  // namespace game::tutorials
