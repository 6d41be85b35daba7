#pragma once
#include "engine/records/random.hpp"
#include "game/journey/api/layout.hpp"
#include "game/journey/api/progress.hpp"
#include "game/journey/api/quests.hpp"

// The rules for the things that quests ask for.
namespace game::journey {

/// How many of `count` things each region gets that has so many free places: as evenly as they allow, the first ones
/// sooner. What doesn't fit is left out.
std::vector<int> ShareOut(int count, std::vector<int> free);

/// Of such things that are still to be found.
int CountLeft(const MapUserModel& map, const std::string& itemId, IRegionContentConfigProvider& layouts);

/// Lays a quest's things out on free places of the open regions, as many as don't lie there for another quest yet: a
/// find counts for both. Returns how many it laid out. The player looks at whoever asks, and nothing appears where the
/// player looks: so places near them come last.
int LayOut(MapUserModel& map, const QuestItemCondition& condition, std::string_view questGiverId,
           IRegionContentConfigProvider& layouts, Random& random = Random::Shared());

}  // namespace game::journey
