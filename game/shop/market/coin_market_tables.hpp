#pragma once
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/rewards.hpp"
#include "game/data/api/sheets.hpp"
#include "game/shop/api/paid_user_type.hpp"

namespace game::shop {

/// Whether there is a market.
struct CoinMarketRemoteConfig : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "coin_market_config";
  BOOST_DESCRIBE_CLASS(CoinMarketRemoteConfig, (StatusCachedRemoteModel), (), (), ())
};

/// Something that is sold for coins or for videos.
struct ExchangeableProduct : data::RewardableSheetData {
  /// Coins, or a number of videos.
  std::shared_ptr<const data::IReward> Price;
  /// How many there are at a time; 0: as many as the player likes.
  int DailyLimit = 0;
  BOOST_DESCRIBE_CLASS(ExchangeableProduct, (RewardableSheetData), (Price, DailyLimit), (), ())
};

/// What the market sells. Each refresh changes the price in coins, and brings what was sold out.
struct CoinMarketExchangeData final : ExchangeableProduct {
  static constexpr data::Sheet kSheet{"CoinMarketExchangeData", "[CoinShop]Content"};
  int Group = 0;
  BOOST_DESCRIBE_CLASS(CoinMarketExchangeData, (ExchangeableProduct), (Group), (), ())
};

/// What the shop sells as long as there is no market: always at the same price, so many each day.
struct ShopExchangeData final : ExchangeableProduct {
  static constexpr data::Sheet kSheet{"ShopExchangeData", "ShopExchange"};
  BOOST_DESCRIBE_CLASS(ShopExchangeData, (ExchangeableProduct), (), (), ())
};

/// What a refresh brings, for some segments of players. After their last row it stays with that.
struct CoinMarketRefreshData final : data::SheetData {
  static constexpr data::Sheet kSheet{"CoinMarketRefreshData", "[CoinShop]Refresh"};
  std::vector<PaidUserType> Access;
  /// From 1.
  int Refresh = 0;
  float Multiplier = 1, RefreshTimer = 0;
  /// Videos that bring the next one at once.
  std::shared_ptr<const data::IReward> refreshPrice;
  BOOST_DESCRIBE_CLASS(CoinMarketRefreshData, (SheetData), (Access, Refresh, Multiplier, RefreshTimer, refreshPrice),
                       (), ())
};

/// A costume that the market sells, one at a time.
struct CoinMarketAvatarData final : data::SheetData {
  static constexpr data::Sheet kSheet{"CoinMarketAvatarData", "[CoinShop]Avatars"};
  std::shared_ptr<const data::IReward> avatar, price;
  BOOST_DESCRIBE_CLASS(CoinMarketAvatarData, (SheetData), (avatar, price), (), ())
};

}  // namespace game::shop
