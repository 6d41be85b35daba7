#pragma once
#include "engine/async/property.hpp"
#include "engine/draw/sprite.hpp"
#include "game/core/api/ability_type.hpp"
#include "game/core/api/messages.hpp"
#include "game/data/api/season_episode.hpp"
#include "game/data/api/seasons.hpp"
#include "game/data/api/sheets.hpp"

namespace game::journey {

/// A region of the map, in the map's order.
struct RegionSheetData {
  static constexpr data::Sheet kSheet{"RegionSheetData", "JourneyMap"};
  /// "region_1".
  std::string RegionID, LocalizationKey;
  int KeyToUnlockNext = 0, GarbageItemsCount = 0;
  data::ContentStatus Status = data::ContentStatus::InGame;
  BOOST_DESCRIBE_CLASS(RegionSheetData, (), (RegionID, LocalizationKey, KeyToUnlockNext, GarbageItemsCount, Status), (),
                       ())
};

/// The numbers of the journey; the first row counts.
struct JourneyVariablesData {
  static constexpr data::Sheet kSheet{"JourneyVariablesData", "JourneyVariables"};
  data::SeasonEpisode EpisodeIDToUnlockNew;
  /// Seconds until a region brings back one piece of junk, and how many the player can have collected at most.
  int GarbageTimer = 0, GarbageMax = 0;
  int ItemsForCharge = 0, StartAbilityCount = 0, FreeAbilityChargeTime = 0;
  /// Seconds that a stopwatch and a video take off the wait for a quest.
  int StopwatchTimeSkip = 0, RVTimeSkip = 0;
  int RepeatQuestCount = 0, RepeatQuestCooldown = 0;
  BOOST_DESCRIBE_CLASS(JourneyVariablesData, (),
                       (EpisodeIDToUnlockNew, GarbageTimer, GarbageMax, ItemsForCharge, StartAbilityCount,
                        FreeAbilityChargeTime, StopwatchTimeSkip, RVTimeSkip, RepeatQuestCount, RepeatQuestCooldown),
                       (), ())
};

/// Something that can be found on the map.
struct JourneyItemSheetData {
  static constexpr data::Sheet kSheet{"JourneyItemSheetData", "JourneyItems"};
  /// `Type` is "quest" or "garbage", `Pic` a sprite.
  std::string ItemID, Type, Pic, LocalizationKey;

  bool IsGarbage() const { return Type == "garbage"; }
  BOOST_DESCRIBE_CLASS(JourneyItemSheetData, (), (ItemID, Type, Pic, LocalizationKey), (), ())
};

/// The stage of the initialisation that the journey's scene runs.
struct JourneyInitStage {};

/// What was found, and where.
struct ItemDataFacade {
  std::string RegionID, ItemID;
  int ItemIndexInGroup = 0;
  bool IsGarbage = false;
  std::string Pic, LocalizationKey;
  Vec2 WorldPosition;
};

/// Tells of everything that is found on the map, once each, after it was saved.
struct IItemsFoundObserver {
  virtual ~IItemsFoundObserver() = default;
  virtual const Signal<const ItemDataFacade&>& AnyItemFound() const = 0;
};

/// Published for each find.
struct MessageJourneyItemFound final : Implements<core::IMessagePlacement> {
  explicit MessageJourneyItemFound(std::string itemId) : ItemID(std::move(itemId)) {}
  std::string GetPlacement() const override { return "msg_item_found_" + ItemID; }

  std::string ItemID;
};

/// Which regions are open, and which one comes next.
struct INextRegionProvider {
  virtual ~INextRegionProvider() = default;
  /// Of the last one opened; of the first one while there is none. What a newer version has opened on another device
  /// can't be shown here, and doesn't count.
  virtual std::string GetLastOpenedRegionID() const = 0;
  virtual std::string GetNextRegionID() const = 0;
  virtual bool IsNextRegionInGame() const = 0;
};

/// The keys that the player has, and those that the next gates ask for.
struct IKeysProgressUserModelController {
  virtual ~IKeysProgressUserModelController() = default;
  /// Throws if there would be less than none.
  virtual void Change(int amount) = 0;
  virtual const Property<int>& GetCurrentValue() const = 0;
  virtual int GetCurrentRegionTarget() const = 0;
  bool IsTargetCompleted() const { return GetCurrentValue().Get() >= GetCurrentRegionTarget(); }
};

/// Opens the next region, if the player has the keys and it is in the game. What is saved changes at once.
struct IRegionUnlockProcessor {
  virtual ~IRegionUnlockProcessor() = default;
  virtual bool TryUnlockNextRegion() = 0;
  /// Its id.
  virtual const Signal<std::string>& RegionUnlocked() const = 0;
};

/// The junk that the player has collected.
struct IGarbageProgressUserModelController {
  virtual ~IGarbageProgressUserModelController() = default;
  /// Between 0 and the most that one can have.
  virtual void ChangeWithClampCheck(int amount) = 0;
  virtual const Property<int>& GetCurrentGarbage() const = 0;
  /// Adds the kind to the collection, if it is new.
  virtual void OnGarbageItemFound(const std::string& picture, const std::string& itemId) = 0;
};

}  // namespace game::journey
