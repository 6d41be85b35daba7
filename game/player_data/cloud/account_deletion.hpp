#pragma once
#include "engine/container/message_broker.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/platform/api/social.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/cloud/save_load_service_handler.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::analytics {
struct IAccountEventsTracker;
}

namespace game::player_data {

/// The common question, but its answer doesn't invite.
struct UIWindowAccountDeletion {
  static constexpr std::string_view kName = "UIWindowAccountDeletion";
  using Payload = ui::ModalWindowPayload;
};

/// Deletes everything that the game knows of the player, once they have confirmed it, and begins anew.
class AccountDeleteModalBehaviour {
 public:
  AccountDeleteModalBehaviour(ui::IWindowsService& windows, core::IServerTimeProvider& clock,
                              IUserDataContainerBinder& binder, IDataContainersProvider& progress,
                              ICloudSavePresenter& cloud, SaveLoadServiceHandler& forwarding,
                              ui::IWaitingScreenService& waiting, Preferences& preferences,
                              platform::ISocialExtended& social, IDevice& device, MessageBroker& broker,
                              analytics::IAccountEventsTracker& analytics, core::IGameStateMachine& states)
      : _windows(windows),
        _clock(clock),
        _binder(binder),
        _progress(progress),
        _cloud(cloud),
        _forwarding(forwarding),
        _waiting(waiting),
        _preferences(preferences),
        _social(social),
        _device(device),
        _broker(broker),
        _analytics(analytics),
        _states(states) {}

  /// Asks the player first.
  void Execute();

 private:
  Task<> Delete();

  ui::IWindowsService& _windows;
  core::IServerTimeProvider& _clock;
  IUserDataContainerBinder& _binder;
  IDataContainersProvider& _progress;
  ICloudSavePresenter& _cloud;
  SaveLoadServiceHandler& _forwarding;
  ui::IWaitingScreenService& _waiting;
  Preferences& _preferences;
  platform::ISocialExtended& _social;
  IDevice& _device;
  MessageBroker& _broker;
  analytics::IAccountEventsTracker& _analytics;
  core::IGameStateMachine& _states;

 public:
  Scope scope;
};

}  // namespace game::player_data
