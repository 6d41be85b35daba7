#include "game/core/start/application_status_service.hpp"

#include "engine/log/logger.hpp"
#include "engine/loop/application.hpp"
#include "services/publisher/publisher.hpp"

namespace game::core {

ApplicationStatusService::ApplicationStatusService(Application& application, IPublisher& publisher)
    : _publisher(publisher) {
  if (!application.hasRestarted) TryTrackGameEnded();
  _onQuit = application.quitting.Subscribe([this] { TryTrackGameEnded(); });
}

void ApplicationStatusService::TryTrackGameEnded() {
  try {
    _publisher.Track("game_ended");
    Log(LogLevel::Debug, "TryTrackGameEnded");
  } catch (const std::exception& error) {
    Log(LogLevel::Error, fmt::format("TrackGameEnded {}", error.what()));
  }
}

}  // namespace game::core
