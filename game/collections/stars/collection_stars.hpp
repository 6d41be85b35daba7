#pragma once
#include "game/collections/model/meta_reward.hpp"
#include "game/collections/model/unlock_service.hpp"
#include "game/core/api/initialization.hpp"

namespace game::collections {

struct ICollectionsExtendedModeProvider;

/// Lets stars lie in the levels of a season whose items are all found, and charges its collection with them.
class CollectionStars final
    : public Extends<MessageReceiver<level::MessageEpisodeStarted, level::MessageValuableCollected>,
                     currencies::IFieldValuablesLimit, core::IManualInitialization> {
 public:
  CollectionStars(AllCollectionsModel& collections, const CollectionsUnlockService& unlock,
                  player_data::IUserDataProvider<CollectionsUserModel>& saved,
                  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& savedExt,
                  const ICollectionsExtendedModeProvider& mode,
                  const data::ISheetDataProvider<CollectionMetaConfig>& settings,
                  currencies::IUserDataValuableStorageAdapter& valuables, player_data::ISaveTriggerProvider& saves,
                  MessageBroker& broker)
      : Extends(broker),
        _collections(collections),
        _unlock(unlock),
        _saved(saved),
        _savedExt(savedExt),
        _mode(mode),
        _settings(settings),
        _valuables(valuables),
        _saves(saves),
        _broker(broker) {}
  void ManualInitialization() override;

  std::optional<int> TryGetMaxCount(const currencies::Valuable& type,
                                    const level::EpisodeSettings& episode) const override;
  /// Pays the stars. False, and no change, if there are too few, or if it is charged already.
  bool TryCharge(std::string_view collectionId);

 private:
  void OnReceive(const level::MessageEpisodeStarted& message) override { _episode = message.EpisodeSettings; }
  void OnReceive(const level::MessageValuableCollected& message) override;
  int GetMaxStarsToSpawnOnEpisode(const level::EpisodeSettings& episode) const;
  bool AreMoreStarsAllowed() const;

  /// Counts what the player has received in all, by the changes of what they have.
  void ObserveReceivedStars();
  void OnStarsReceived(int stars);

  AllCollectionsModel& _collections;
  const CollectionsUnlockService& _unlock;
  player_data::IUserDataProvider<CollectionsUserModel>& _saved;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _savedExt;
  const ICollectionsExtendedModeProvider& _mode;
  const data::ISheetDataProvider<CollectionMetaConfig>& _settings;
  currencies::IUserDataValuableStorageAdapter& _valuables;
  player_data::ISaveTriggerProvider& _saves;
  MessageBroker& _broker;
  level::EpisodeSettings _episode;
  int _lastStars = 0;
  Subscription _observing;

 public:
  Scope scope;
};

}  // namespace game::collections
