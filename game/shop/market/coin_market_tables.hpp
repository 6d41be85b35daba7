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

/// What the market sells, for coins or for videos.
struct CoinMarketExchangeData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"CoinMarketExchangeData", "[CoinShop]Content"};
  int Group = 0;
  /// Coins, before the market's own price, or a number of videos.
  std::shared_ptr<const data::IReward> Price;
  /// Until the market refreshes; 0: as many as the player likes.
  int DailyLimit = 0;
  BOOST_DESCRIBE_CLASS(CoinMarketExchangeData, (RewardableSheetData), (Group, Price, DailyLimit), (), ())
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
