#pragma once
#include "game/collections/extended/ext_groups.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/model/collection_claims.hpp"
#include "game/collections/model/meta_reward.hpp"
#include "game/collections/model/unlock_service.hpp"
#include "game/core/api/initialization.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::collections {

/// Starts the collections in one of their modes, and goes on to the next set or mode when the collector's reward has
/// ended.
class CollectionsModeSwitch final
    : public Extends<MessageReceiver<level::MessageEpisodeCompleted>, core::IManualInitialization> {
 public:
  CollectionsModeSwitch(const data::IRemoteModelProvider<CollectionExtRemoteModel>& remote,
                        player_data::IUserDataProvider<CollectionsUserModel>& saved,
                        player_data::IUserDataProvider<CollectionsExtUserModelFacade>& savedExt,
                        const ICollectionsExtendedModeProvider& mode, const CollectionExtGroups& groups,
                        AllCollectionsModel& collections, CollectionsUnlockService& unlock,
                        CollectionsMetaReward& metaReward, CollectionClaims& claims,
                        currencies::IUserDataValuableStorageAdapter& valuables,
                        currencies::IEffectsRewardsService& effects, player_data::ISaveTriggerProvider& saves,
                        MessageBroker& broker)
      : Extends(broker),
        _remote(remote),
        _saved(saved),
        _savedExt(savedExt),
        _mode(mode),
        _groups(groups),
        _collections(collections),
        _unlock(unlock),
        _metaReward(metaReward),
        _claims(claims),
        _valuables(valuables),
        _effects(effects),
        _saves(saves),
        _broker(broker) {}

  void ManualInitialization() override;

 private:
  void OnReceive(const level::MessageEpisodeCompleted&) override;
  void Begin();
  void OnMetaRewardEnded(bool isClaimed);
  void ChangeMode(bool isExtended);
  /// A new set, in place of the present one.
  void Regenerate();
  /// Waits until the player has come to collections at all.
  void TryGenerateFirst();

  const data::IRemoteModelProvider<CollectionExtRemoteModel>& _remote;
  player_data::IUserDataProvider<CollectionsUserModel>& _saved;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _savedExt;
  const ICollectionsExtendedModeProvider& _mode;
  const CollectionExtGroups& _groups;
  AllCollectionsModel& _collections;
  CollectionsUnlockService& _unlock;
  CollectionsMetaReward& _metaReward;
  CollectionClaims& _claims;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  currencies::IEffectsRewardsService& _effects;
  player_data::ISaveTriggerProvider& _saves;
  MessageBroker& _broker;

 public:
  Scope scope;
};

}  // namespace game::collections
