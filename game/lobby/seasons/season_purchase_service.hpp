#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/data/api/products.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/player_data/api/currencies_user_model.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::lobby {

class SeasonPurchaseService final
    : public Implements<ISeasonPurchaseService, currencies::RewardReceiveStrategy<data::RewardLocation>> {
 public:
  SeasonPurchaseService(data::ISeasonConfigsProvider& seasons,
                        data::ISheetDataProvider<data::PremiumPurchasableSheetData>& products,
                        player_data::IUserDataProvider<player_data::LocationsRewardModel>& owned,
                        const ISeasonPreviewSpriteProvider& pictures)
      : _seasons(seasons), _products(products), _owned(owned), _pictures(pictures) {}

  std::string GetProductID(std::string_view seasonId) const override;
  bool IsSeasonUnlocked(std::string_view seasonId) const override { return _owned.GetData().Contains(seasonId); }
  void UnlockSeason(std::string_view seasonId) override;
  void Grant(const data::RewardLocation& reward) override { UnlockSeason(reward.LocationID); }
  std::optional<bool> Has(const data::IReward& reward) const override {
    return IsSeasonUnlocked(dynamic_cast<const data::RewardLocation&>(reward).LocationID);
  }
  Sprite GetSprite(const data::IReward& reward) const override {
    return _pictures.GetSprite({dynamic_cast<const data::RewardLocation&>(reward).LocationID, Placement::Rect});
  }
  /// In the frame that seasons have everywhere.
  bool TryDraw(const data::IReward& reward, Object& place) const override;
  currencies::RewardDescription Describe(const data::IReward& reward) const override {
    const auto& season = _seasons.GetSeasonConfig(dynamic_cast<const data::RewardLocation&>(reward).LocationID);
    return {"RewardLocation", "coinmarket_tooltip_header_location", "coinmarket_tooltip_desc_location",
            season.GetLocalizationKey()};
  }
  const Signal<std::string>& SeasonPurchaseUnlock() const override { return _unlocked; }

 private:
  data::ISeasonConfigsProvider& _seasons;
  data::ISheetDataProvider<data::PremiumPurchasableSheetData>& _products;
  player_data::IUserDataProvider<player_data::LocationsRewardModel>& _owned;
  const ISeasonPreviewSpriteProvider& _pictures;
  Signal<std::string> _unlocked;
};

}  // namespace game::lobby
