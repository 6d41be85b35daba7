#include "game/collections/extended/ext_groups.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"

namespace game::collections {

std::vector<std::string> CollectionExtGroups::ChooseCollections() const {
  std::vector<const Group*> all;
  for (auto* season : _seasons.GetSeasonConfigs(level::GameModeType::Classic))
    if (auto* group = season->IsContentInGame() ? FindGroupOfSeason(season->GetID()) : nullptr) all.push_back(group);

  const auto& variables = _variables.GetSheetData();
  const std::size_t count =
      variables.empty() ? 0 : std::size_t(std::max(variables.begin()->second.CollectionsInGroup, 0));
  std::vector<const Group*> chosen;
  std::ranges::copy_if(all, std::back_inserter(chosen), [this](auto* group) { return IsReached(*group); });
  if (chosen.size() > count) {
    Random::Shared().Shuffle(chosen);
    std::ranges::stable_sort(chosen, {}, [this](auto* group) { return GetCompletedTimesForSeason(group->SeasonID); });
  } else {
    chosen = all;
  }
  chosen.resize(std::min(chosen.size(), count));

  std::vector<std::string> collections;
  for (auto* group : chosen)
    if (std::string next = GetNextCollection(*group); !next.empty())
      collections.push_back(std::move(next));
    else
      Logger("CollectionsExt").Error("The group {} has no collections", group->GroupID);
  return collections;
}

const CollectionExtGroups::Group* CollectionExtGroups::FindGroupOfSeason(std::string_view seasonId) const {
  // Those that were completed least often, and among them others than the player has now.
  const auto& active = _progress.GetData().ActiveCollectionsExtUserModel.collections;
  const auto getRank = [&](const Group& group) {
    const bool isActive = std::ranges::any_of(active, [&](auto& one) { return TryGetGroup(one.first) == &group; });
    return std::pair(GetCompletedTimes(group), isActive);
  };
  const Group* found = nullptr;
  for (auto& [number, group] : _groups.GetSheetData())
    if (group.SeasonID == seasonId && (!found || getRank(group) < getRank(*found))) found = &group;
  return found;
}

bool CollectionExtGroups::IsReached(const Group& group) const {
  const auto& [season, episode] = group.GetCompleteToUnlockNew();
  return episode < _classic.GetData().RecentEpisodeInSeason(season).value_or(0);
}

std::string CollectionExtGroups::GetNextCollection(const Group& group) const {
  std::vector<const CollectionExtGroupContent*> rows;
  for (auto& [number, row] : _content.GetSheetData())
    if (row.GroupID == group.GroupID) rows.push_back(&row);
  if (rows.empty()) return {};
  std::ranges::stable_sort(rows, {}, &CollectionExtGroupContent::CollectionNum);
  const auto& saved = _progress.GetData().CompletedCollectionGroupsUserModel.groups;
  const auto progress = saved.find(group.GroupID);
  if (progress == saved.end()) return rows.front()->CollectionID;
  const auto last =
      std::ranges::find(rows, progress->second.LastCollectionID, &CollectionExtGroupContent::CollectionID);
  const bool isThereNext = last != rows.end() && last + 1 != rows.end();
  return (isThereNext ? last[1] : rows.front())->CollectionID;
}

const CollectionExtGroupContent* CollectionExtGroups::TryGetContent(std::string_view collectionId) const {
  for (auto& [number, row] : _content.GetSheetData())
    if (row.CollectionID == collectionId) return &row;
  return nullptr;
}

const CollectionExtGroups::Group* CollectionExtGroups::TryGetGroup(std::string_view collectionId) const {
  if (auto* content = TryGetContent(collectionId))
    for (auto& [number, group] : _groups.GetSheetData())
      if (group.GroupID == content->GroupID) return &group;
  return nullptr;
}

void CollectionExtGroups::CountCompleted(const std::string& collectionId) {
  auto* group = TryGetGroup(collectionId);
  if (!group) return;
  auto& progress = _progress.GetData().CompletedCollectionGroupsUserModel.groups[group->GroupID];
  progress = {group->GroupID, progress.CompletedTimes + 1, collectionId};
}

int CollectionExtGroups::GetCompletedTimes(const Group& group) const {
  const auto& saved = _progress.GetData().CompletedCollectionGroupsUserModel.groups;
  const auto found = saved.find(group.GroupID);
  return found == saved.end() ? 0 : found->second.CompletedTimes;
}

int CollectionExtGroups::GetCompletedTimesForSeason(std::string_view seasonId) const {
  int times = 0;
  for (auto& [number, group] : _groups.GetSheetData())
    if (group.SeasonID == seasonId) times += GetCompletedTimes(group);
  return times;
}

}  // namespace game::collections
