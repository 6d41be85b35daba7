#pragma once
#include "game/game.hpp"

namespace game::core {

/// The switches of developers. A new one is a line here and its name below: it is then on the screen before the start
/// and in the menu, and `debug_settings.json` can set it. What it changes asks for it at each use.
struct DebugSettings {
  /// When a player's progress begins, and on a developer's own device at every start.
  bool ShouldUnlockAllSeasons = false;
  /// Boosters of levels and of the journey, and its abilities, cost nothing.
  bool WithFreeBoosters = false;
  bool InfinityWheelOfFortune = false;
  bool AllPurchasesConsumable = false;
  /// Videos count as watched at once.
  bool SkipRewarded = false;
  /// No ads come by themselves.
  bool SkipInterstitial = false;
  /// The ad service shows what it knows, as soon as it has started.
  bool WithAdsDebugger = false;
  /// On a developer's own device. Other programs for developers always write their log.
  bool EnableLogging = false;
  bool AllWardrobeItemAvailable = false;
  /// Items of collections are free instead of for a video.
  bool CollectibleItemInWindowCheat = false;
  bool DailyLevelsWithoutCooldown = false;
  /// Quests of the journey can be done again at once.
  bool QuestsWithoutCooldown = false;
  /// A tap on a thing's name in a quest's list finds all of its kind on the map.
  bool FindAllOfKind = false;
  /// Features that open with the first levels open one after the other, some levels later.
  bool UnlockFeaturesOnLaterLevels = false;
  /// Levels of events hold all that there is, and each win leads to the next one.
  bool EventsEpisodeTestMode = false;
  /// As many tickets lie in levels as there is room for.
  bool EventsMaxTicketsSpawnMode = false;
  /// The daily reset comes after so many seconds.
  std::optional<int> SecondsBeforeReset;
  /// Every save is kept, to go back to.
  bool UseProgressDumpUtility = false;

  BOOST_DESCRIBE_CLASS(DebugSettings, (),
                       (ShouldUnlockAllSeasons, WithFreeBoosters, InfinityWheelOfFortune, AllPurchasesConsumable,
                        SkipRewarded, SkipInterstitial, WithAdsDebugger, EnableLogging, AllWardrobeItemAvailable,
                        CollectibleItemInWindowCheat, DailyLevelsWithoutCooldown, QuestsWithoutCooldown, FindAllOfKind,
                        UnlockFeaturesOnLaterLevels, EventsEpisodeTestMode, EventsMaxTicketsSpawnMode,
                        SecondsBeforeReset, UseProgressDumpUtility),
                       (), ())
};

/// What this run does for its developers. There is one, shared by all; without `WithDebugFeat`, all is off.
struct BuildSettings : DebugSettings {
  bool WithDebugFeat = false;
  /// The device is a registered developer's.
  bool IsDeveloper = false;
  /// That is why there are developer features, in a game that is otherwise the players'.
  bool IsDebugRunningOnProduction = false;

  BOOST_DESCRIBE_CLASS(BuildSettings, (DebugSettings), (WithDebugFeat), (), ())
};

}  // namespace game::core
