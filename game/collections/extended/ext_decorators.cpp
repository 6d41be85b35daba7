#include "game/collections/extended/ext_decorators.hpp"

#include "engine/log/logger.hpp"

namespace game::collections {

const OrderedMap<std::string, CollectionConfig>& CollectionConfigsProviderExtDecorator::GetCollectionsByIds() const {
  if (!_mode.IsExtendedMode()) return _base->GetCollectionsByIds();
  const auto& progress = _progress.GetData();
  std::vector<std::string> ids;
  for (auto& [id, saved] : progress.ActiveCollectionsExtUserModel.collections) ids.push_back(id);
  if (_setNumber == progress.CurrentSpawn && _setIds == ids) return _set;
  _setNumber = progress.CurrentSpawn;
  _setIds = ids;
  _set = {};
  for (int place = 1; auto& id : ids)
    if (auto collection = Make(id, place++)) _set.try_emplace(id, std::move(*collection));
  return _set;
}

std::optional<CollectionConfig> CollectionConfigsProviderExtDecorator::Make(const std::string& id, int place) const {
  const auto* content = _groups.TryGetContent(id);
  const auto* group = _groups.TryGetGroup(id);
  const auto spawn = _spawns.GetSheetData().find(id);
  // Later sets cost what the last one in the table does.
  const auto& charges = _charges.GetSheetData();
  const auto charge = std::ranges::min_element(charges, {}, [&](auto& row) {
    return std::pair(std::abs(row.second.SpawnID - _setNumber), std::abs(row.second.CollectionNumInSpawn - place));
  });
  if (!content || !group || spawn == _spawns.GetSheetData().end() || charge == charges.end()) {
    Logger("CollectionsExt").Error("The tables don't know the collection {}", id);
    return {};
  }

  CollectionConfig collection;
  collection.ID = id;
  collection.SeasonID = group->SeasonID;
  collection.CollectionName = content->LocalizationKey;
  collection.BaseRewardID = charge->second.BaseRewardID;
  collection.PremiumRewardID = charge->second.PremiumRewardID;
  collection.AvatarID = group->AvatarID;
  collection.StarsToCharge = charge->second.StarsToCharge;
  collection.ItemsOpenWithRV = charge->second.ItemsOpenWithRV;
  collection.CompleteToUnlockNewAndroid = group->CompleteToUnlockNewAndroid;
  collection.CompleteToUnlockNewIOS = group->CompleteToUnlockNewIOS;
  collection.ItemSpawnConfig = spawn->second.ItemSpawnConfig;
  collection.ChargersSpawnConfig = spawn->second.ChargersSpawnConfig;
  const auto isKnown = [&](const std::string& item) { return _items.GetSheetData().contains(item); };
  return TryRepair(collection, isKnown, _seasons, *this) ? std::optional(collection) : std::nullopt;
}

const CollectionRewardConfig* CollectionConfigsProviderExtDecorator::GetRewardById(std::string_view rewardId) const {
  if (!_mode.IsExtendedMode()) return _base->GetRewardById(rewardId);
  auto& rows = _rewards.GetSheetData();
  const auto found = rows.find(rewardId);
  return found == rows.end() ? nullptr : &found->second;
}

data::Rewards CollectionConfigsProviderExtDecorator::GetMetaRewards() const {
  if (!_mode.IsExtendedMode()) return _base->GetMetaRewards();
  std::map<int, std::string> rewards;
  for (auto& [number, row] : _metaRewards.GetSheetData()) rewards.try_emplace(row.SpawnID, row.RewardID);
  if (rewards.empty()) return {};
  const int count = int(rewards.size()), set = std::max(_progress.GetData().CurrentSpawn, 0);
  const auto* row = GetRewardById(std::next(rewards.begin(), (set + count - 1) % count)->second);
  return row ? row->rewards : data::Rewards();
}

double CollectionConfigsProviderExtDecorator::GetMetaTimer() const {
  if (!_mode.IsExtendedMode()) return _base->GetMetaTimer();
  auto& rows = _variables.GetSheetData();
  return rows.empty() ? 0 : rows.begin()->second.CollectionTimer;
}

CollectionUserModel* CollectionUserModelProviderExtDecorator::TryGetCollectionUserModel(std::string_view id) {
  if (!_mode.IsExtendedMode()) return _base->TryGetCollectionUserModel(id);
  auto& all = _progress.GetData().ActiveCollectionsExtUserModel.collections;
  const auto found = all.find(id);
  return found == all.end() ? nullptr : &found->second;
}

}  // namespace game::collections
