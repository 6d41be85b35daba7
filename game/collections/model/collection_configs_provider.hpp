#pragma once
#include "game/collections/model/tables.hpp"
#include "game/data/api/seasons.hpp"

namespace game::collections {

/// The collections that the player can complete now, and what they pay. The extended mode answers in place of the base
/// tables while it is on, so ask anew each time.
struct ICollectionConfigsProvider {
  virtual ~ICollectionConfigsProvider() = default;
  virtual const OrderedMap<std::string, CollectionConfig>& GetCollectionsByIds() const = 0;
  /// Null where there is none.
  virtual const CollectionRewardConfig* GetRewardById(std::string_view rewardId) const = 0;

  // The collector's reward, and how many seconds the player has for it.
  virtual data::Rewards GetMetaRewards() const = 0;
  virtual double GetMetaTimer() const = 0;

  /// Null for things that belong to none of them.
  const CollectionConfig* TryGetCollectionConfigByItem(std::string_view itemId) const;
  /// What the free claim pays.
  data::Rewards GetBaseRewards(const CollectionConfig& collection) const;
};

/// Those of the base tables. What a row names in vain is left out of it, with a line in the log.
class CollectionConfigsProvider final : public Implements<ICollectionConfigsProvider> {
 public:
  CollectionConfigsProvider(const data::ISheetDataProvider<CollectionConfig>& collections,
                            const data::ISheetDataProvider<CollectionItemConfig>& items,
                            const data::ISheetDataProvider<CollectionRewardConfigInitialVariant>& rewards,
                            const data::ISheetDataProvider<CollectionMetaConfig>& meta,
                            const data::ISeasonConfigsProvider& seasons)
      : _collections(collections), _items(items), _rewards(rewards), _meta(meta), _seasons(seasons) {}

  const OrderedMap<std::string, CollectionConfig>& GetCollectionsByIds() const override;
  const CollectionRewardConfig* GetRewardById(std::string_view rewardId) const override;
  data::Rewards GetMetaRewards() const override;
  double GetMetaTimer() const override;

 private:
  const data::ISheetDataProvider<CollectionConfig>& _collections;
  const data::ISheetDataProvider<CollectionItemConfig>& _items;
  const data::ISheetDataProvider<CollectionRewardConfigInitialVariant>& _rewards;
  const data::ISheetDataProvider<CollectionMetaConfig>& _meta;
  const data::ISeasonConfigsProvider& _seasons;
  /// Made of the table that it names.
  mutable std::pair<const void*, OrderedMap<std::string, CollectionConfig>> _usable;
};

/// The item with the same number in the collection of another season, for places that seasons share. A season without a
/// number leaves it as it is.
std::string TryCorrectItemIdToCollection(std::string itemId, std::string_view seasonId);

/// Takes out of the collection what nobody knows; false if nothing can be done with the rest.
bool TryRepair(CollectionConfig& collection, const std::function<bool(const std::string& item)>& isKnown,
               const data::ISeasonConfigsProvider& seasons, const ICollectionConfigsProvider& rewards);

}  // namespace game::collections
