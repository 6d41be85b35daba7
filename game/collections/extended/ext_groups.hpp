#pragma once
#include "game/collections/model/saved_progress.hpp"
#include "game/collections/model/tables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::collections {

/// The groups that the extended mode takes its collections from. Each belongs to a season.
class CollectionExtGroups {
 public:
  using Group = CollectionExtUnlockConfig;

  CollectionExtGroups(const data::ISheetDataProvider<CollectionExtUnlockConfig>& groups,
                      const data::ISheetDataProvider<CollectionExtGroupContent>& content,
                      const data::ISheetDataProvider<CollectionExtVariables>& variables,
                      player_data::IUserDataProvider<CollectionsExtUserModelFacade>& progress,
                      player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                      const data::ISeasonConfigsProvider& seasons)
      : _groups(groups),
        _content(content),
        _variables(variables),
        _progress(progress),
        _classic(classic),
        _seasons(seasons) {}

  /// The collections of the next set: one of each season that the player has come to, those first that were completed
  /// least often. Where these are too few, the first seasons give theirs.
  std::vector<std::string> ChooseCollections() const;

  // Null for unknown ones.
  const CollectionExtGroupContent* TryGetContent(std::string_view collectionId) const;
  const Group* TryGetGroup(std::string_view collectionId) const;
  /// The one whose turn it is.
  const Group* FindGroupOfSeason(std::string_view seasonId) const;

  /// The group goes on with its next collection.
  void CountCompleted(const std::string& collectionId);
  int GetCompletedTimesForSeason(std::string_view seasonId) const;

 private:
  int GetCompletedTimes(const Group& group) const;
  bool IsReached(const Group& group) const;
  /// After the last one the first comes again; empty for a group without any.
  std::string GetNextCollection(const Group& group) const;

  const data::ISheetDataProvider<CollectionExtUnlockConfig>& _groups;
  const data::ISheetDataProvider<CollectionExtGroupContent>& _content;
  const data::ISheetDataProvider<CollectionExtVariables>& _variables;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _progress;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  const data::ISeasonConfigsProvider& _seasons;
};

}  // namespace game::collections
