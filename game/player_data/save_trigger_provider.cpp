#include "game/player_data/save_trigger_provider.hpp"

namespace game::player_data {
namespace {

/// Requests in every frame must not keep the progress from the disk.
constexpr int kMostFrames = 30;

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
  _isWaiting = _isNew = true;
  // There may be no later frame.
  if (_isDisposed || !_application.HasFocus()) Save();
}

void SaveTriggerProvider::LateTick() {
  if (!_isWaiting) return;
  if (!std::exchange(_isNew, false) || ++_frames == kMostFrames) Save();
}

void SaveTriggerProvider::Save() {
  if (!std::exchange(_isWaiting, false)) return;
  const bool withCloud = std::exchange(_withCloud, false);
  _frames = 0;
  _progress.OnDataChange();
  _saved.Emit();
  if (withCloud) _savedForCloud.Emit();
}

void SaveTriggerProvider::Dispose() {
  _isDisposed = true;
  Save();
}

}  // namespace game::player_data
