#pragma once
#include "game/game.hpp"

namespace game::core {

/// What this build does for its developers. There is one, shared by all; without `WithDebugFeat`, all is off.
struct BuildSettings {
  /// A debug build, or any build on a developer's device.
  bool WithDebugFeat = false;
  /// The device is a registered developer's.
  bool IsDeveloper = false;
  /// That alone is why there are debug features.
  bool IsDebugRunningOnProduction = false;

  bool ShouldUnlockAllSeasons = false;
  /// Boosters of levels and of the journey, and its abilities, cost nothing.
  bool WithFreeBoosters = false;
  bool WithApplovinDebugger = false;
  bool InfinityWheelOfFortune = false;
  bool AllPurchasesConsumable = false;
  bool SkipRewarded = false;
  bool SkipInterstitial = false;
  bool EnableLogging = false;
  bool EventsEpisodeTestMode = false;
  bool EventsMaxTicketsSpawnMode = false;
  bool AllWardrobeItemAvailable = false;
  bool CollectibleItemInWindowCheat = false;
  bool DailyLevelsWithoutCooldown = false;
  /// Quests of the journey can be done again at once.
  bool QuestsWithoutCooldown = false;
  /// A tap on a thing's name in a quest's list finds all of its kind on the map.
  bool FindAllOfKind = false;
  bool UnlockFeaturesOnLaterLevels = false;
  bool FirebaseTokenReceive = false;
  bool UseProgressDumpUtility = false;
  /// The daily reset comes after so many seconds.
  std::optional<int> SecondsBeforeReset;

  BOOST_DESCRIBE_CLASS(BuildSettings, (),
                       (WithDebugFeat, ShouldUnlockAllSeasons, WithFreeBoosters, WithApplovinDebugger,
                        InfinityWheelOfFortune, AllPurchasesConsumable, SkipRewarded, SkipInterstitial, EnableLogging,
                        EventsEpisodeTestMode, EventsMaxTicketsSpawnMode, AllWardrobeItemAvailable,
                        CollectibleItemInWindowCheat, DailyLevelsWithoutCooldown, QuestsWithoutCooldown, FindAllOfKind,
                        UnlockFeaturesOnLaterLevels, FirebaseTokenReceive, UseProgressDumpUtility, SecondsBeforeReset),
                       (), ())
};

}  // namespace game::core
