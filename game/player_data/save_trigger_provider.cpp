#include "game/player_data/save_trigger_provider.hpp"

#include "engine/async/time.hpp"

namespace game::player_data {
namespace {

/// Requests in every frame must not keep the progress from the disk.
constexpr double kMostSeconds = 0.5;

}  // namespace

SaveTriggerProvider::SaveTriggerProvider(IDataContainersProvider& progress, Application& application)
    : _progress(progress), _application(application) {
  _onFocus = application.focusChanged.Subscribe([this](bool hasFocus) {
    if (!hasFocus) Save();
  });
}

void SaveTriggerProvider::RequestSave() {
  _withCloud = true;
  Request();
}

void SaveTriggerProvider::RequestSaveLocal() { Request(); }

void SaveTriggerProvider::Request() {
  if (!std::exchange(_isWaiting, true)) _waitingSince = Now().real;
  _isNew = true;
  // There may be no later frame.
  if (_isDisposed || !_application.HasFocus()) Save();
}

void SaveTriggerProvider::LateTick() {
  if (!_isWaiting) return;
  if (!std::exchange(_isNew, false) || Now().real - _waitingSince >= kMostSeconds) Save();
}

void SaveTriggerProvider::Save() {
  if (!std::exchange(_isWaiting, false)) return;
  const bool withCloud = std::exchange(_withCloud, false);
  _progress.OnDataChange();
  _saved.Emit();
  if (withCloud) _savedForCloud.Emit();
}

void SaveTriggerProvider::Dispose() {
  _isDisposed = true;
  Save();
}

}  // namespace game::player_data
