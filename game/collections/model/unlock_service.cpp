/*
 * Opens each collection whose condition is met by creating its saved entry, and tells the change
 * once for all of them.
 */
#include "game/collections/model/unlock_service.hpp"

#include "engine/async/waits.hpp"

namespace game::collections {

void CollectionsUnlockService::OnReceive(const level::MessageEpisodeCompleted&) {
  // The progress moves on after the message.
  scope.Start([this]() -> Task<> {
    // Without this wait the check would still see the old progress.
    co_await NextFrame();
    TryUnlockEveryLockedCollection();
  });
}

void CollectionsUnlockService::TryUnlockEveryLockedCollection() {
  bool isAnyNew = false;
  // The |= doesn't stop at the first success, so every collection is tried.
  for (auto& [id, config] : _configs.GetCollectionsByIds()) isAnyNew |= TryUnlockCollection(config);
  if (isAnyNew) _collections.TellChange();
}

bool CollectionsUnlockService::TryUnlockCollection(const CollectionConfig& config) {
  if (_collections.TryGet(config.ID)->IsUnlocked()) return false;  // as all of the extended mode are
  const auto& classic = _classic.GetData();
  const auto& condition = config.GetCompleteToUnlockNew();
  // The player must be past the episode: with 20 as the condition, 20 stays locked and 21 opens
  // it.
  if (condition.Episode >= classic.RecentEpisodeInSeason(condition.SeasonID).value_or(0)) return false;
  auto& saved = _saved.GetData().collections[config.ID];
  saved.ID = config.ID;
  // The first item's distance counts from here, not from the season's start.
  saved.ItemsUserModel.EpisodeNumLastRuleStarted = classic.RecentEpisodeInSeason(config.SeasonID).value_or(1);
  saved.DateTimeItemRVCDStarted = _clock.GetUtcTime();
  return true;
}

}  // namespace game::collections
