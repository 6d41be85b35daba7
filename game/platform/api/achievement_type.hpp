#pragma once
#include "game/game.hpp"

namespace game::platform {

/// What achievements count.
enum class AchievementType {
  None = -1,
  ClassicItemFound,
  ClassicEpisodeCompleted,
  JourneyQuestCompleted,
  CollectionCharged,
  CoinsSpent,
  ClassicBoosterUsed,
  JourneyAbilityUsed,
  EventItemFound,
  PurchaseMade
};
BOOST_DESCRIBE_ENUM(AchievementType, None, ClassicItemFound, ClassicEpisodeCompleted, JourneyQuestCompleted,
                    CollectionCharged, CoinsSpent, ClassicBoosterUsed, JourneyAbilityUsed, EventItemFound, PurchaseMade)

/// A message that achievements count; `None` counts for nothing.
struct IAchievementMessage {
  virtual ~IAchievementMessage() = default;
  virtual platform::AchievementType GetAchievementType() const = 0;
};

}  // namespace game::platform
