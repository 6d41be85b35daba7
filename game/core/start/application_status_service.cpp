#include "game/core/start/application_status_service.hpp"

#include "engine/log/logger.hpp"
#include "engine/loop/application.hpp"
#include "services/analytics/analytics.hpp"

namespace game::core {

ApplicationStatusService::ApplicationStatusService(Application& application, IAnalytics& analytics)
    : _analytics(analytics) {
  if (!application.hasRestarted) TryTrackGameEnded();
  _onQuit = application.quitting.Subscribe([this] { TryTrackGameEnded(); });
}

void ApplicationStatusService::TryTrackGameEnded() {
  try {
    _analytics.Track("game_ended");
    Log(LogLevel::Debug, "TryTrackGameEnded");
  } catch (const std::exception& error) {
    Log(LogLevel::Error, fmt::format("TrackGameEnded {}", error.what()));
  }
}

}  // namespace game::core
