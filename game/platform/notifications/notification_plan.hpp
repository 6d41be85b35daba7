#pragma once
#include "engine/records/random.hpp"
#include "game/game.hpp"
#include "services/notifications/notifications.hpp"

namespace engine {
struct ILocalizationProvider;
}

namespace game::platform {

/// What the device shows to a player who leaves now: five of eight greetings, hours or days apart, and one for the
/// daily gift if it is known when the next day begins.
std::vector<Notification> PlanNotifications(const ILocalizationProvider& texts, DateTime localNow,
                                            std::optional<TimeSpan> untilTomorrow, Random random);

}  // namespace game::platform
