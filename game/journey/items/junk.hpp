#pragma once
#include "engine/records/random.hpp"
#include "game/journey/api/layout.hpp"
#include "game/journey/api/progress.hpp"

// The rules for the junk that lies about in a region: some of its places show a piece, and what was found comes back.
namespace game::journey {

/// All places of a new region, `count` of them with something to find.
ChainUserModel StrewJunk(const RegionContentConfig& layout, int count, Random& random = Random::Shared());
int CountShown(const ChainUserModel& junk);
/// Shows that many more, the longest waiting first. When every place was used, they all wait again in another order.
void BringBack(ChainUserModel& junk, int count, Random& random = Random::Shared());
/// How many have come back `seconds` after the last find, when no more than `most` may lie there.
int CountReturned(const ChainUserModel& junk, std::int64_t seconds, int interval, int most);

}  // namespace game::journey
