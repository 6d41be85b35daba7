#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/container/parameters.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/data/api/rewards.hpp"
#include "game/shop/api/purchases.hpp"

namespace game::boosters {

/// Remembers on the device which boosters came with products of the store: those can be used at once.
class BoosterPurchaseListener final : public Implements<IInitializable> {
 public:
  static constexpr std::string_view kKey = "games.zelmor.purchased_boosters";
  using Purchased = OrderedMap<BoosterType, int>;

  BoosterPurchaseListener(Preferences& preferences, const shop::IPurchaseService& store)
      : _preferences(preferences), _store(store) {}

  void Initialize() override {
    _onBought = _store.ProductBought().Subscribe([this](const data::GameProduct& product) { OnPurchase(product); });
  }
  bool HasPurchased(BoosterType booster) const {
    const auto purchased = _preferences.FindRecord<Purchased>(kKey);
    return purchased && purchased->contains(booster);
  }

 private:
  void OnPurchase(const data::GameProduct& product) {
    auto purchased = _preferences.GetRecord<Purchased>(kKey);
    for (auto& reward : product.Rewards)
      if (auto* booster = dynamic_cast<const data::RewardBooster*>(reward.get())) purchased[booster->BoosterType] = 1;
    _preferences.SetRecord(kKey, purchased);
  }

  Preferences& _preferences;
  const shop::IPurchaseService& _store;
  Subscription _onBought;
};

}  // namespace game::boosters
