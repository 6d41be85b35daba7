#include "game/core/settings/session_counter_service.hpp"

#include "engine/files/preferences.hpp"
#include "engine/loop/application.hpp"

namespace game::core {

constexpr std::string_view kSessionCountKey = "games.zelmor.session_count";

SessionCounterService::SessionCounterService(Preferences& preferences, Application& application)
    : _preferences(preferences) {
  if (!application.hasRestarted) preferences.SetInt(kSessionCountKey, GetSessionCount() + 1);
}

int SessionCounterService::GetSessionCount() const { return _preferences.GetInt(kSessionCountKey); }

int SessionCounterService::GetSessionCountStatic() { return Preferences::Current().GetInt(kSessionCountKey); }

}  // namespace game::core
