/*
 * Declares the service that opens collections by progress in the classic mode. A completed episode
 * makes it check all configured collections, and the same check can be called directly. Whether
 * the feature itself is unlocked is a separate question, which the check doesn't ask.
 */
#pragma once
#include "game/collections/model/all_collections_model.hpp"
#include "game/core/api/clocks.hpp"
#include "game/level/api/messages.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::collections {

/// Opens collections of the base tables when the player has come far enough in a season.
class CollectionsUnlockService final : public MessageReceiver<level::MessageEpisodeCompleted> {
 public:
  // Keeps references only, so everything passed in must outlive the service.
  CollectionsUnlockService(const ICollectionConfigsProvider& configs, AllCollectionsModel& collections,
                           player_data::IUserDataProvider<CollectionsUserModel>& saved,
                           player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                           const core::IServerTimeProvider& clock, const tutorials::IFeatureUnlockProvider& features,
                           MessageBroker& broker)
      : MessageReceiver(broker),
        _configs(configs),
        _collections(collections),
        _saved(saved),
        _classic(classic),
        _clock(clock),
        _features(features) {}

  /// Whether the player has come to collections at all.
  bool CanAccessAnyCollection() const { return _features.IsUnlocked(tutorials::FeatureType::Collection); }
  // Can be called repeatedly: open collections are skipped, and listeners hear of a change only if
  // something opened.
  void TryUnlockEveryLockedCollection();

 private:
  void OnReceive(const level::MessageEpisodeCompleted&) override;
  // True only if this call opened it; the caller then tells the change.
  bool TryUnlockCollection(const CollectionConfig& config);

  const ICollectionConfigsProvider& _configs;
  AllCollectionsModel& _collections;
  player_data::IUserDataProvider<CollectionsUserModel>& _saved;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>& _classic;
  const core::IServerTimeProvider& _clock;
  const tutorials::IFeatureUnlockProvider& _features;

 public:
  // Holds the task that waits for the next frame and uses this object. Declared last, it is
  // destroyed before the other members.
  Scope scope;
};

}  // namespace game::collections
