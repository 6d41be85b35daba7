#pragma once
#include "engine/container/message_broker.hpp"
#include "game/collections/model/collection_configs_provider.hpp"
#include "game/collections/model/saved_progress.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::collections {

/// Finds what is saved of a collection; nothing of one that isn't open. In the extended mode another answers.
struct ICollectionUserModelProvider {
  virtual ~ICollectionUserModelProvider() = default;
  virtual CollectionUserModel* TryGetCollectionUserModel(std::string_view collectionId) = 0;
};

class CollectionUserModelProvider final : public Implements<ICollectionUserModelProvider> {
 public:
  explicit CollectionUserModelProvider(player_data::IUserDataProvider<CollectionsUserModel>& progress)
      : _progress(progress) {}
  CollectionUserModel* TryGetCollectionUserModel(std::string_view collectionId) override;

 private:
  player_data::IUserDataProvider<CollectionsUserModel>& _progress;
};

/// Something has changed in a collection.
struct MessageCollectionsUpdate final : Implements<lobby::IMessageAlertUpdate> {};

/// How far the player is with a collection. Not to be kept: the next set may take its place.
class CollectionModel {
 public:
  CollectionModel(const CollectionConfig& config, CollectionUserModel* saved, int stars)
      : _config(&config), _saved(saved), _stars(stars) {}

  const CollectionConfig& GetConfig() const { return *_config; }
  /// Null while it is locked.
  CollectionUserModel* GetSaved() const { return _saved; }
  bool IsUnlocked() const { return _saved; }

  bool IsFound(std::string_view itemId) const { return _saved && _saved->ItemsUserModel.IsFound(itemId); }
  /// The next one to be found; null when all are.
  const ItemSpawnRule* TryGetNextItem() const;
  /// Found items that are in no collection any more don't count.
  int GetFoundCount() const;
  int GetTargetCount() const { return int(_config->ItemSpawnConfig.size()); }
  bool AllFound() const { return GetFoundCount() >= GetTargetCount(); }

  bool IsCharged() const { return _saved && _saved->IsCharged.Get(); }
  bool IsClaimed() const { return _saved && _saved->IsClaimed.Get(); }
  bool CanBeCharged() const { return _saved && !IsCharged() && AllFound() && _stars >= _config->StarsToCharge; }
  bool CanBeClaimed() const { return IsCharged() && !IsClaimed(); }
  /// There is something to do or to see.
  bool WithAlert() const;

 private:
  const CollectionConfig* _config;
  CollectionUserModel* _saved;
  int _stars;
};

/// All collections of the present mode, as they are now.
class AllCollectionsModel final : public Implements<ICollectionsStatus> {
 public:
  AllCollectionsModel(const ICollectionConfigsProvider& configs, ICollectionUserModelProvider& progress,
                      currencies::IUserDataValuableStorageAdapter& valuables, MessageBroker& broker)
      : _configs(configs), _progress(progress), _valuables(valuables), _broker(broker) {}

  std::vector<CollectionModel> GetModels() const;
  std::optional<CollectionModel> TryGet(std::string_view collectionId) const;
  std::optional<CollectionModel> TryGetBySeason(std::string_view seasonId) const;
  bool IsSeasonWithActiveNonChargedCollection(std::string_view seasonId) const override;
  bool IsAnythingMissing(std::string_view seasonId) const override;

  int GetFoundCount() const;
  int GetTargetCount() const;
  /// False without any.
  bool AllClaimed() const;

  /// Whoever changes something in a collection says so.
  void TellChange();
  const Signal<>& AnyValueChanged() const { return _anyValueChanged; }

 private:
  CollectionModel Make(const CollectionConfig& config) const;

  const ICollectionConfigsProvider& _configs;
  ICollectionUserModelProvider& _progress;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  MessageBroker& _broker;
  Signal<> _anyValueChanged;
};

}  // namespace game::collections
