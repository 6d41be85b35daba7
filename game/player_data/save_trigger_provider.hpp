#pragma once
#include "engine/container/lifecycle.hpp"
#include "engine/loop/application.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::player_data {

/// Writes the progress once for all requests that follow one another closely.
class SaveTriggerProvider final
    : public Implements<ISaveTriggerProvider, ISaveTriggerObserver, ILateTickable, IDisposable> {
 public:
  SaveTriggerProvider(IDataContainersProvider& progress, Application& application);

  void RequestSave() override;
  void RequestSaveLocal() override;
  const Signal<>& OnSaveRequested() const override { return _saved; }
  const Signal<>& OnSaveCloudRequested() const override { return _savedForCloud; }

  void LateTick() override;
  void Dispose() override;

 private:
  void Request();
  void Save();

  IDataContainersProvider& _progress;
  Application& _application;
  bool _isWaiting = false, _withCloud = false, _isNew = false, _isDisposed = false;
  double _waitingSince = 0;
  Signal<> _saved, _savedForCloud;
  Subscription _onFocus;
};

}  // namespace game::player_data
