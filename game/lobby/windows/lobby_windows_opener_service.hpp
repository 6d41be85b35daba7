#pragma once
#include "engine/container/container.hpp"
#include "game/core/api/version_control.hpp"
#include "game/events/api/events.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/player_data/api/cloud.hpp"
#include "game/shop/api/subscriptions.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::ui {
struct INotificationPanelService;
struct IWindowsService;
}  // namespace game::ui

namespace game::lobby {

class NewsController;

/// Opens the windows that are due, one after the other: the call for an update of the game, a new event or else the
/// news, and the choice between the progress on the device and that in the cloud.
class LobbyWindowsOpenerService final : public Implements<ILobbyWindowsOpenerService> {
 public:
  LobbyWindowsOpenerService(core::IVersionControl& versions, NewsController& news, ui::IWindowsService& windows,
                            ui::INotificationPanelService& notices, player_data::IProgressResolver& resolver,
                            player_data::IUserAuthenticationProvider& authentication,
                            events::IWindowEventLaunchOpenTrigger& events,
                            shop::ISubscriptionRewardsReceiveTrigger& subscriptions,
                            Optional<tutorials::IFeatureTutorialAccessChecker> tutorials, ui::IQuietMoment& quiet)
      : _versions(versions),
        _news(news),
        _windows(windows),
        _notices(notices),
        _resolver(resolver),
        _authentication(authentication),
        _events(events),
        _tutorials(tutorials),
        _subscriptions(subscriptions),
        _quiet(quiet) {}

  Task<bool> TryOpenWindowsInLobby(std::shared_ptr<const core::LobbySceneStatePayload> payload, Token token) override;

 private:
  /// False if there is nothing new, or a lesson about something else is due.
  Task<bool> TryAnnounceEvent();
  Task<> ResolveProgress();
  /// Until the player has closed what is open.
  Task<> WaitForWindows();

  core::IVersionControl& _versions;
  NewsController& _news;
  ui::IWindowsService& _windows;
  ui::INotificationPanelService& _notices;
  player_data::IProgressResolver& _resolver;
  player_data::IUserAuthenticationProvider& _authentication;
  events::IWindowEventLaunchOpenTrigger& _events;
  Optional<tutorials::IFeatureTutorialAccessChecker> _tutorials;
  shop::ISubscriptionRewardsReceiveTrigger& _subscriptions;
  Task<> _resolving;
  ui::IQuietMoment& _quiet;

 public:
  Scope scope;
};

}  // namespace game::lobby
