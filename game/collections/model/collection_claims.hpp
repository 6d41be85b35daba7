#pragma once
#include "engine/container/lifecycle.hpp"
#include "game/collections/extended/ext_groups.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/shop/api/purchases.hpp"

namespace game::analytics {
struct ICollectionEventsTracker;
}

namespace game::collections {

/// Grants what charged collections pay, each once; also to whoever has bought the premium reward.
class CollectionClaims final : public Implements<IInitializable> {
 public:
  CollectionClaims(AllCollectionsModel& collections, const ICollectionConfigsProvider& configs,
                   const ICollectionsExtendedModeProvider& mode, CollectionExtGroups& groups,
                   currencies::IRewardReceiver& receiver, player_data::ISaveTriggerProvider& saves,
                   const shop::IPurchaseService& purchases, analytics::ICollectionEventsTracker& tracker)
      : _collections(collections),
        _configs(configs),
        _mode(mode),
        _groups(groups),
        _receiver(receiver),
        _saves(saves),
        _purchases(purchases),
        _tracker(tracker) {}

  void Initialize() override;
  /// The base rewards, which the player has from now on; none if they are not due, or were taken. Who has bought the
  /// premium ones, too, has got these from the store.
  std::optional<data::Rewards> TryClaim(std::string_view collectionId, bool withPremium = false);
  /// The stars were paid, so nobody loses a reward when a new set comes. Returns what the player got.
  data::Rewards ClaimAllCharged();

 private:
  AllCollectionsModel& _collections;
  const ICollectionConfigsProvider& _configs;
  const ICollectionsExtendedModeProvider& _mode;
  CollectionExtGroups& _groups;
  currencies::IRewardReceiver& _receiver;
  player_data::ISaveTriggerProvider& _saves;
  const shop::IPurchaseService& _purchases;
  analytics::ICollectionEventsTracker& _tracker;
  Subscription _onBought;
};

}  // namespace game::collections
