#include "game/collections/model/collection_configs_provider.hpp"

#include <set>

#include "engine/log/logger.hpp"

namespace game::collections {

const CollectionConfig* ICollectionConfigsProvider::TryGetCollectionConfigByItem(std::string_view itemId) const {
  for (auto& [id, collection] : GetCollectionsByIds())
    if (collection.HasItem(itemId)) return &collection;
  return nullptr;
}

data::Rewards ICollectionConfigsProvider::GetBaseRewards(const CollectionConfig& collection) const {
  auto* row = GetRewardById(collection.BaseRewardID);
  return row ? row->rewards : data::Rewards();
}

std::string TryCorrectItemIdToCollection(std::string itemId, std::string_view seasonId) {
  const auto season = data::TryGetSeasonNumber(seasonId);
  const auto number = itemId.rfind('-');
  return season && number != itemId.npos ? fmt::format("item{:02}{}", *season, itemId.substr(number)) : itemId;
}

bool TryRepair(CollectionConfig& collection, const std::function<bool(const std::string& item)>& isKnown,
               const data::ISeasonConfigsProvider& seasons, const ICollectionConfigsProvider& rewards) {
  const auto log = [&](std::string_view what, std::string_view id) {
    Logger("Collections")
        .Error(fmt::format("The collection {} names the {} {}, which has no row", collection.ID, what, id));
  };
  std::erase_if(collection.ItemSpawnConfig, [&](const ItemSpawnRule& rule) {
    if (isKnown(rule.Item)) return false;
    log("item", rule.Item);
    return true;
  });
  if (!rewards.GetRewardById(collection.BaseRewardID)) log("reward", collection.BaseRewardID);
  if (seasons.GetSeasonIndex(level::GameModeType::Classic, collection.SeasonID) < 0) {
    log("season", collection.SeasonID);
    return false;
  }
  return !collection.ItemSpawnConfig.empty();
}

const OrderedMap<std::string, CollectionConfig>& CollectionConfigsProvider::GetCollectionsByIds() const {
  auto& rows = _collections.GetSheetData();
  if (std::exchange(_usable.first, &rows) == &rows) return _usable.second;
  _usable.second = {};
  std::set<std::string> seasons;
  for (auto& [id, row] : rows) {
    CollectionConfig collection = row;
    const auto isKnown = [&](const std::string& item) { return _items.GetSheetData().contains(item); };
    if (!TryRepair(collection, isKnown, _seasons, *this)) continue;
    if (seasons.insert(collection.SeasonID).second)
      _usable.second.try_emplace(id, std::move(collection));
    else
      Logger("Collections").Error(fmt::format("{} has a second collection, {}", collection.SeasonID, id));
  }
  return _usable.second;
}

const CollectionRewardConfig* CollectionConfigsProvider::GetRewardById(std::string_view rewardId) const {
  auto& rows = _rewards.GetSheetData();
  const auto found = rows.find(rewardId);
  return found == rows.end() ? nullptr : &found->second;
}

data::Rewards CollectionConfigsProvider::GetMetaRewards() const {
  auto& rows = _meta.GetSheetData();
  return rows.empty() ? data::Rewards() : rows.begin()->second.rewards;
}

double CollectionConfigsProvider::GetMetaTimer() const {
  auto& rows = _meta.GetSheetData();
  return rows.empty() ? 0 : rows.begin()->second.MetaRewardTimer;
}

}  // namespace game::collections
