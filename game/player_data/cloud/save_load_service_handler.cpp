#include "game/player_data/cloud/save_load_service_handler.hpp"

namespace game::player_data {
namespace {

const Logger kLogger("CloudSave");

}  // namespace

void SaveLoadServiceHandler::Run() {
  _authentication.GetModel().IsResolved.Set(true);
  if (_onSave) return;
  kLogger.Information("SaveLoadServiceHandler: Run");
  _onSave = _saves.OnSaveCloudRequested().Subscribe([this] { OnSave(); });
}

void SaveLoadServiceHandler::Stop() {
  _authentication.GetModel().IsResolved.Set(false);
  _onSave.reset();
  _isAsked = false;
}

void SaveLoadServiceHandler::OnSave() {
  if (!_authentication.GetModel().IsAuthenticated.Get()) return;
  // One write at a time; the next one takes the newest progress.
  _isAsked = true;
  if (scope.IsIdle()) scope.Start([this] { return Write(); });
}

Task<> SaveLoadServiceHandler::Write() {
  // When it is refused, the player is asked in the lobby, not amid a level.
  while (std::exchange(_isAsked, false))
    if (co_await _cloud.WriteProgress(_progress.GetProgress()) == CloudWrite::Refused) Stop();
}

}  // namespace game::player_data
