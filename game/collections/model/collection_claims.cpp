#include "game/collections/model/collection_claims.hpp"

#include "game/analytics/api/collection_events.hpp"
namespace game::collections {

using analytics::CollectionActivationStatus;

void CollectionClaims::Initialize() {
  _onBought = _purchases.ProductBought().Subscribe([this](const data::GameProduct& product) {
    for (auto& collection : _collections.GetModels()) {
      const auto* premium = _configs.GetRewardById(collection.GetConfig().PremiumRewardID);
      if (premium && premium->GetStoreProductId() == product.Id) TryClaim(collection.GetConfig().ID, true);
    }
  });
}

std::optional<data::Rewards> CollectionClaims::TryClaim(std::string_view collectionId, bool withPremium) {
  const auto collection = _collections.TryGet(collectionId);
  if (!collection || !collection->CanBeClaimed()) return {};
  const CollectionConfig& config = collection->GetConfig();
  const data::Rewards rewards = _configs.GetBaseRewards(config);
  collection->GetSaved()->IsClaimed.Set(true);
  if (_mode.IsExtendedMode()) _groups.CountCompleted(config.ID);
  _receiver.Receive(rewards);
  _saves.RequestSave();

  data::Rewards all = rewards;
  if (auto* premium = withPremium ? _configs.GetRewardById(config.PremiumRewardID) : nullptr)
    all.insert(all.end(), premium->rewards.begin(), premium->rewards.end());
  _tracker.TrackCollectionCompleted(
      config.ID, withPremium ? CollectionActivationStatus::iap : CollectionActivationStatus::free, all);
  _collections.TellChange();
  return rewards;
}

data::Rewards CollectionClaims::ClaimAllCharged() {
  data::Rewards all;
  for (auto& collection : _collections.GetModels())
    if (auto rewards = TryClaim(collection.GetConfig().ID)) all.insert(all.end(), rewards->begin(), rewards->end());
  return all;
}

}  // namespace game::collections
