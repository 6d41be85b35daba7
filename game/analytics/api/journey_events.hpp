#pragma once
#include "game/core/api/ability_type.hpp"
#include "game/game.hpp"

namespace game::analytics {

/// Reports how the journey goes.
struct IJourneyEventsTracker {
  virtual ~IJourneyEventsTracker() = default;
  virtual void ReportJourneyStarted() = 0;
  virtual void ReportJourneyStep() = 0;
  virtual void ReportJourneyAbandoned() = 0;
  virtual void ReportJourneyRegionUnlocked(std::string_view regionId) = 0;
  virtual void ReportJourneyRegionCompleted(std::string_view regionId) = 0;
  virtual void ReportAbilityUsed(journey::AbilityType ability) = 0;
};

}  // namespace game::analytics
