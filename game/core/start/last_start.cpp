#include "game/core/start/last_start.hpp"

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"
#include "game/core/api/load_timer.hpp"

namespace game::core {

constexpr std::string_view kMark = "games.zelmor.start.unfinished";

LastStart::LastStart(Preferences& preferences, Application& application, ILoadTimerProvider& start)
    : _preferences(preferences), _crashes(preferences.GetInt(kMark)) {
  preferences.SetInt(kMark, _crashes + 1);
  preferences.EndFrame();  // there may be no frame
  _onStarted = start.Stopped().Subscribe([this] { Finish(); });
  _onFocus = application.focusChanged.Subscribe([this](bool) { Finish(); });
}

LastStart::~LastStart() {
  if (std::uncaught_exceptions() == 0) Finish();
}

void LastStart::Finish() { _preferences.Delete(kMark); }

}  // namespace game::core
