#pragma once
#include "game/ads/api/ads_user_model.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/no_ads/no_ads_tables.hpp"

namespace game::shop {

/// Whether freedom from ads is sold for some time rather than for good.
struct NoAdsConsumableRemoteConfig {
  static constexpr std::string_view kKey = "no_ads_consumable";
  std::string Version = "0.0.1";
  bool IsEnabled = true;
  BOOST_DESCRIBE_CLASS(NoAdsConsumableRemoteConfig, (), (Version, IsEnabled), (), ())
};

/// Whether what brings more stands beside it.
struct NoAdsConfigRemoteModel {
  static constexpr std::string_view kKey = "triple_noads_switch";
  std::string Version = "0.0.1";
  bool TripleEnabled = false;
  BOOST_DESCRIBE_CLASS(NoAdsConfigRemoteModel, (), (Version, TripleEnabled), (), ())
};

/// Knows which products free from ads, and which of them is on sale now.
class NoAdsProductProvider final {
 public:
  NoAdsProductProvider(const data::ISheetDataProvider<IncentivisedNoAdsData>& incentivised,
                       const data::ISheetDataProvider<data::OfferNoAdsData>& offers,
                       player_data::IUserDataProvider<ads::AdsUserModel>& ads,
                       const data::IRemoteModelProvider<NoAdsConsumableRemoteConfig>& consumable,
                       const data::IRemoteModelProvider<NoAdsConfigRemoteModel>& triple)
      : _incentivised(incentivised), _offers(offers), _ads(ads), _consumable(consumable), _triple(triple) {}

  std::vector<std::string> GetProductIds() const;
  /// For whoever has seen so many interstitial ads. Null where that is too few for any.
  const data::OfferNoAdsData* GetProduct(int showAmount) const;
  const data::OfferNoAdsData* GetProduct() const { return GetProduct(_ads.GetData().InterstitialAdsShownTimes); }
  /// What is on sale now ends after some time.
  bool IsTemporary() const { return _consumable.GetModel().IsEnabled; }
  bool IsTriple() const { return _triple.GetModel().TripleEnabled; }
  /// What is on sale now, first the one above; three at most.
  std::vector<ProductCardModel> GetCards() const;
  /// Without a word in the log: the shop asks in every frame.
  bool HasCards() const;

 private:
  const data::OfferNoAdsData* Choose(int showAmount) const;

  const data::ISheetDataProvider<IncentivisedNoAdsData>& _incentivised;
  const data::ISheetDataProvider<data::OfferNoAdsData>& _offers;
  player_data::IUserDataProvider<ads::AdsUserModel>& _ads;
  const data::IRemoteModelProvider<NoAdsConsumableRemoteConfig>& _consumable;
  const data::IRemoteModelProvider<NoAdsConfigRemoteModel>& _triple;
};

}  // namespace game::shop
