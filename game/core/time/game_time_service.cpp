#include "game/core/time/game_time_service.hpp"

#include "engine/async/timers.hpp"
#include "engine/loop/application.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::core {

constexpr double kAutoSavePeriod = 60;

void GameTimeService::Initialization() {
  _lastSave = Now().game;
  _onFrame = EveryFrame().Subscribe([this] { CountFrame(); });
  _onFocus = _application.focusChanged.Subscribe([this](bool hasFocus) {
    if (!hasFocus) Save();
  });
}

double GameTimeService::GetSecondsPassedInGame() const { return _data.GetData().SecondsInGame; }

void GameTimeService::CountFrame() {
  _data.GetData().SecondsInGame += Now().frame;
  if (Now().game - _lastSave >= kAutoSavePeriod) Save();
}

void GameTimeService::Save() {
  _lastSave = Now().game;
  _saving.RequestSave();
}

}  // namespace game::core
