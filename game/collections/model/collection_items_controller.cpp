/*
 * Picks the next item to lie in a season's level and records an item once it is found.
 * TryGetItemToSpawn only answers for classic levels and stores its draw in the save, so that
 * asking again gives the same answer. Finds come in by the level's message or for a video; both go
 * through Find, which updates the item, spawn and star records together. A find in a level also
 * starts the collector's reward.
 */
#include "game/collections/model/collection_items_controller.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "game/analytics/api/collection_events.hpp"

namespace game::collections {

/// More than any level has; a level takes what is left after its own number of places.
constexpr int kPlaces = 5040;

std::optional<CollectionItemPlacement> CollectionItemsController::TryGetItemToSpawn(
    const level::EpisodeSettings& episode) {
  if (episode.GameModeType != level::GameModeType::Classic || !_unlock.CanAccessAnyCollection()) return {};
  const auto collection = _collections.TryGetBySeason(episode.SeasonID);
  const auto* next = collection && collection->IsUnlocked() ? collection->TryGetNextItem() : nullptr;
  if (!next) return {};
  auto& saved = *collection->GetSaved();
  // The distance counts from the episode of the last find. With a start at 12 and LevelsToItem of
  // 3, levels 13 and 14 have no item and 15 is the first that can.
  if (episode.EpisodeNumber - saved.ItemsUserModel.EpisodeNumLastRuleStarted < next->LevelsToItem) return {};

  auto& spawned = saved.CollectionItemSpawnedUserModel;
  // A new number is drawn only for another episode or after a find has cleared IsSpawned. A retry
  // of the same level thus keeps its place.
  if (!spawned.IsSpawned || spawned.Episode != episode.EpisodeNumber) {
    // 5040 divides evenly by each number from 1 to 10, so taking the remainder favours no place in
    // levels with that many.
    spawned = {true, episode.EpisodeNumber, Random::Shared().Below(kPlaces)};
    _saves.RequestSave();
  }
  // A negative number in the save becomes 0, since a remainder of it could be negative too.
  return CollectionItemPlacement{next->Item, std::max(spawned.IndexViewData, 0)};
}

void CollectionItemsController::OnReceive(const level::MessageCollectionItemFound& message) {
  if (Find(message.Item, false)) _metaReward.TryStart();
}

bool CollectionItemsController::Find(const std::string& itemId, bool withVideo) {
  const auto* config = _configs.TryGetCollectionConfigByItem(itemId);
  const auto collection = config ? _collections.TryGet(config->ID) : std::nullopt;
  // The check for a found item keeps FoundItems free of duplicates when the same find is reported
  // twice.
  if (!collection || !collection->IsUnlocked() || collection->IsFound(itemId)) {
    Logger("Collections").Warning("{} can't be found", itemId);
    return false;
  }
  auto& saved = *collection->GetSaved();
  // Without a recent episode this is 0. The star rules below raise it to 1, because 0 there means
  // that items are still to be found.
  const int episode = _classic.GetData().RecentEpisodeInSeason(config->SeasonID).value_or(0);
  // Makes the next item draw its own place, even if it comes in the same episode.
  saved.CollectionItemSpawnedUserModel.IsSpawned = false;
  saved.ItemsUserModel.FoundItems.push_back(itemId);
  saved.ItemsUserModel.NotShownInWindowFoundItems.push_back(itemId);
  saved.ItemsUserModel.EpisodeNumLastRuleStarted = episode;
  if (withVideo) {
    ++saved.ItemsOpenWithRV;
    saved.DateTimeItemRVCDStarted = _clock.GetUtcTime();
  }
  // Now the stars can come.
  if (collection->AllFound()) saved.StarsRulesUserModel = {0, 0, std::max(episode, 1)};
  _tracker.TrackCollectionItemFound(config->ID, collection->GetFoundCount());
  _saves.RequestSave();
  _collections.TellChange();
  return true;
}

bool CollectionItemsController::CanCollectWithRv(std::string_view itemId) const {
  const auto* config = _configs.TryGetCollectionConfigByItem(itemId);
  const auto collection = config ? _collections.TryGet(config->ID) : std::nullopt;
  if (!collection || !collection->IsUnlocked()) return false;
  const auto& saved = *collection->GetSaved();
  const auto& settings = _settings.GetSheetData();
  // An empty table means no pause between videos.
  const int pause = settings.empty() ? 0 : settings.begin()->second.RVItemCD;
  const DateTime now = _clock.GetUtcTime(), began = saved.DateTimeItemRVCDStarted;
  // A start that IsFromWrongClock rejects doesn't hold the player up, or a wrong clock could block
  // videos for long.
  const bool isOver = now >= began.AddSeconds(pause) || core::IsFromWrongClock(began, now);
  const auto* next = collection->TryGetNextItem();
  // Only the next item in order can be had. With a limit of 2, the counts 0 and 1 pass and 2
  // doesn't.
  return next && next->Item == itemId && saved.ItemsOpenWithRV < config->ItemsOpenWithRV && isOver;
}

// Find checks neither the limit, the pause nor the order, so ask CanCollectWithRv first.
void CollectionItemsController::CollectItemWithRv(const std::string& itemId) { Find(itemId, true); }

void CollectionItemsController::SetLastItemShownInWindowCollection(std::string_view collectionId) {
  const auto collection = _collections.TryGet(collectionId);
  if (!collection || !collection->IsUnlocked()) return;
  auto& waiting = collection->GetSaved()->ItemsUserModel.NotShownInWindowFoundItems;
  // With nothing waiting, no save is requested and no change is told.
  if (waiting.empty()) return;
  waiting.clear();
  _saves.RequestSave();
  _collections.TellChange();
}

}  // namespace game::collections
