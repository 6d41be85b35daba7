#pragma once
#include "game/player_data/api/bind_user_data.hpp"
#include "game/player_data/cloud/cloud_save_presenter.hpp"

namespace game::player_data {

/// Keeps the copy in the cloud up to date, once it is settled that the player's own progress counts.
class SaveLoadServiceHandler {
 public:
  SaveLoadServiceHandler(ICloudSavePresenter& cloud, IUserAuthenticationProvider& authentication,
                         IDataContainersProvider& progress, ISaveTriggerObserver& saves)
      : _cloud(cloud), _authentication(authentication), _progress(progress), _saves(saves) {}

  /// From now on. Once more is harmless.
  void Run();
  /// Until that is settled anew. What is on its way already still arrives.
  void Stop();
  bool IsWriting() const { return !scope.IsIdle(); }

 private:
  void OnSave();
  Task<> Write();

  ICloudSavePresenter& _cloud;
  IUserAuthenticationProvider& _authentication;
  IDataContainersProvider& _progress;
  ISaveTriggerObserver& _saves;
  std::optional<Subscription> _onSave;
  bool _isAsked = false;

 public:
  Scope scope;
};

}  // namespace game::player_data
