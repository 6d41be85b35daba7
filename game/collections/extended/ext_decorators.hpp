#pragma once
#include "engine/container/parameters.hpp"
#include "game/collections/extended/ext_groups.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/model/all_collections_model.hpp"

// Answer for the base mode while the extended one is on, so that nobody else has to know which one it is.
namespace game::collections {

/// The collections of the present set. What one costs and pays depends on the set and on its place in it.
class CollectionConfigsProviderExtDecorator final : public Implements<ICollectionConfigsProvider> {
 public:
  CollectionConfigsProviderExtDecorator(Inner<ICollectionConfigsProvider> base,
                                        const ICollectionsExtendedModeProvider& mode, const CollectionExtGroups& groups,
                                        player_data::IUserDataProvider<CollectionsExtUserModelFacade>& progress,
                                        const data::ISheetDataProvider<CollectionExtCharge>& charges,
                                        const data::ISheetDataProvider<CollectionExtSpawnConfig>& spawns,
                                        const data::ISheetDataProvider<CollectionExtItem>& items,
                                        const data::ISheetDataProvider<CollectionExtRewards>& rewards,
                                        const data::ISheetDataProvider<CollectionExtEpicCollectorReward>& metaRewards,
                                        const data::ISheetDataProvider<CollectionExtVariables>& variables,
                                        const data::ISeasonConfigsProvider& seasons)
      : _base(base),
        _mode(mode),
        _groups(groups),
        _progress(progress),
        _charges(charges),
        _spawns(spawns),
        _items(items),
        _rewards(rewards),
        _metaRewards(metaRewards),
        _variables(variables),
        _seasons(seasons) {}

  const OrderedMap<std::string, CollectionConfig>& GetCollectionsByIds() const override;
  const CollectionRewardConfig* GetRewardById(std::string_view rewardId) const override;
  data::Rewards GetMetaRewards() const override;
  double GetMetaTimer() const override;

 private:
  /// `place` counts from 1. None for a collection that the tables don't know.
  std::optional<CollectionConfig> Make(const std::string& id, int place) const;

  Inner<ICollectionConfigsProvider> _base;
  const ICollectionsExtendedModeProvider& _mode;
  const CollectionExtGroups& _groups;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _progress;
  const data::ISheetDataProvider<CollectionExtCharge>& _charges;
  const data::ISheetDataProvider<CollectionExtSpawnConfig>& _spawns;
  const data::ISheetDataProvider<CollectionExtItem>& _items;
  const data::ISheetDataProvider<CollectionExtRewards>& _rewards;
  const data::ISheetDataProvider<CollectionExtEpicCollectorReward>& _metaRewards;
  const data::ISheetDataProvider<CollectionExtVariables>& _variables;
  const data::ISeasonConfigsProvider& _seasons;

  /// The collections of the set that it names.
  mutable std::vector<std::string> _setIds;
  mutable int _setNumber = -1;
  mutable OrderedMap<std::string, CollectionConfig> _set;
};

class CollectionUserModelProviderExtDecorator final : public Implements<ICollectionUserModelProvider> {
 public:
  CollectionUserModelProviderExtDecorator(Inner<ICollectionUserModelProvider> base,
                                          const ICollectionsExtendedModeProvider& mode,
                                          player_data::IUserDataProvider<CollectionsExtUserModelFacade>& progress)
      : _base(base), _mode(mode), _progress(progress) {}
  CollectionUserModel* TryGetCollectionUserModel(std::string_view collectionId) override;

 private:
  Inner<ICollectionUserModelProvider> _base;
  const ICollectionsExtendedModeProvider& _mode;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _progress;
};

}  // namespace game::collections
