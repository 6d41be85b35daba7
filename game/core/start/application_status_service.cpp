#include "game/core/start/application_status_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/loop/application.hpp"
#include "services/ads/ads.hpp"
#include "services/publisher/publisher.hpp"

namespace game::core {

/// How long the publisher may take to start.
constexpr double kPatience = 120;

ApplicationStatusService::ApplicationStatusService(Application& application, IPublisher& publisher, const IAds& ads)
    : _publisher(publisher) {
  if (!application.hasRestarted) {
    TryTrackGameEnded();
    scope.Start([this, &ads] { return TryTrackGameStarted(ads); });
  }
  _onQuit = application.quitting.Subscribe([this] { TryTrackGameEnded(); });
}

/// The publisher begins to count once there are ads.
Task<> ApplicationStatusService::TryTrackGameStarted(const IAds& ads) {
  co_await While([&ads] { return !ads.IsStarted(); });
  try {
    co_await FirstOf(While([this] { return !_publisher.IsStarted(); }), DelayReal(kPatience));
    if (!_publisher.IsStarted()) throw std::runtime_error("the publisher hasn't started");
    _publisher.Track("game_start");
    Log(LogLevel::Debug, "TryTrackGameStarted");
  } catch (const std::exception& error) {
    Log(LogLevel::Error, fmt::format("TrackGameStarted {}", error.what()));
  }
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
