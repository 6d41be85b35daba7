#pragma once
#include "game/events/lobby/events_screen.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {

struct UIWindowEventLaunch {
  static constexpr std::string_view kName = "UIWindowEventLaunch";
  struct Payload {
    std::string EventID;
  };
};

/// Announces an event once, when it has begun. What it needs is on its way meanwhile.
class EventLaunch final : public Implements<IWindowEventLaunchOpenTrigger> {
 public:
  EventLaunch(const EventsFacade& events, const core::IServerTimeProvider& clock, EventGameLauncher& launcher,
              tutorials::IOneTimeEventsProvider& once, ui::IWindowsService& windows)
      : _events(events), _clock(clock), _launcher(launcher), _once(once), _windows(windows) {}

  Task<bool> TryOpenEventLaunchWindow() override;

 private:
  const EventsFacade& _events;
  const core::IServerTimeProvider& _clock;
  EventGameLauncher& _launcher;
  tutorials::IOneTimeEventsProvider& _once;
  ui::IWindowsService& _windows;

 public:
  Scope scope;
};

}  // namespace game::events
