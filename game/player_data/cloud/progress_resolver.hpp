#pragma once
#include "game/core/api/game_state_machine.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/purchases.hpp"
#include "game/player_data/cloud/progress_windows.hpp"
#include "game/player_data/cloud/save_load_service_handler.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::player_data {

enum class ProgressStatus { Failed, Unauthorized, UpToDate, Outdated };

/// Tells the settings window how the cloud's copy compares.
struct IRemoteProgressPresenceProvider {
  virtual ~IRemoteProgressPresenceProvider() = default;
  virtual Task<ProgressStatus> IsRemoteProgressExist() = 0;
};

class ProgressResolver final : public Implements<IProgressResolver, IRemoteProgressPresenceProvider> {
 public:
  ProgressResolver(IUserAuthenticationProvider& authentication, ICloudSavePresenter& cloud, IDevice& device,
                   SaveLoadServiceHandler& forwarding, IInAppTime& time,
                   IUserDataProvider<ClassicModeProgress>& classic, IUserDataProvider<LocationsRewardModel>& locations,
                   IUserDataProvider<PurchasesProgress>& purchases, IUserDataContainerBinder& binder,
                   IDataContainersProvider& progress, ISaveTriggerProvider& saves, ui::IWindowsService& windows,
                   core::IGameStateMachine& states, const core::ICurrentGameStateProvider& current)
      : _authentication(authentication),
        _cloud(cloud),
        _device(device),
        _forwarding(forwarding),
        _time(time),
        _classic(classic),
        _locations(locations),
        _purchases(purchases),
        _binder(binder),
        _progress(progress),
        _saves(saves),
        _windows(windows),
        _states(states),
        _current(current) {}

  Task<> RunResolutionAsync(bool onlyDeviceCheck, std::function<void()> onProgressOverridden) override;
  Task<ProgressStatus> IsRemoteProgressExist() override;

 private:
  Task<> RunWhenSignedIn(bool onlyDeviceCheck, std::function<void()> onProgressOverridden);
  bool IsResolveProgressRequired(const RemoteProgress& remote, bool onlyDeviceCheck) const;
  void Ask(RemoteProgress remote, std::function<void()> onProgressOverridden);
  /// The local progress is what the player goes on with. It takes over what was paid for in the other one.
  void Accept(const RemoteProgress& remote);
  void KeepLocal(const RemoteProgress& remote);
  void KeepRemote(const RemoteProgress& remote);

  IUserAuthenticationProvider& _authentication;
  ICloudSavePresenter& _cloud;
  IDevice& _device;
  SaveLoadServiceHandler& _forwarding;
  IInAppTime& _time;
  IUserDataProvider<ClassicModeProgress>& _classic;
  IUserDataProvider<LocationsRewardModel>& _locations;
  IUserDataProvider<PurchasesProgress>& _purchases;
  IUserDataContainerBinder& _binder;
  IDataContainersProvider& _progress;
  ISaveTriggerProvider& _saves;
  ui::IWindowsService& _windows;
  core::IGameStateMachine& _states;
  const core::ICurrentGameStateProvider& _current;
  /// There as long as the player is being asked.
  std::weak_ptr<const CloudProgressChoice> _choice;
  bool _waitsForSignIn = false;

 public:
  Scope scope;
};

}  // namespace game::player_data
