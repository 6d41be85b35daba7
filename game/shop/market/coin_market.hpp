#pragma once
#include "game/core/api/clocks.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"
#include "game/player_data/api/shop_user_model.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/coin_market.hpp"
#include "game/shop/market/coin_market_tables.hpp"

namespace game::shop {

using RefreshRows = OrderedMap<std::string, CoinMarketRefreshData>;

/// What holds after so many refreshes; null where the table has nothing for this player.
const CoinMarketRefreshData* FindRefresh(const RefreshRows& rows, PaidUserType segment, int count);
/// In fives.
int GetMarketPrice(int coins, float multiplier);
/// The first one behind `previousId` that the player doesn't own, from the top again at the end; null if they own all.
const CoinMarketAvatarData* FindCostume(const OrderedMap<std::string, CoinMarketAvatarData>& rows,
                                        std::string_view previousId,
                                        const std::function<bool(const CoinMarketAvatarData&)>& isOwned);

/// Sells for coins and videos. Its prices change with each refresh, and what was sold out is there again. All of it
/// follows from the tables, the saved record and the time: whoever asks gets what holds now. Where it is switched off,
/// there are a few products without refreshes.
class CoinMarket final : public Implements<ICoinMarket> {
 public:
  CoinMarket(const data::ISheetDataProvider<CoinMarketExchangeData>& products,
             const data::ISheetDataProvider<ShopExchangeData>& withoutMarket,
             const data::ISheetDataProvider<CoinMarketRefreshData>& refreshes,
             const data::ISheetDataProvider<CoinMarketAvatarData>& costumes,
             const data::IRemoteModelProvider<CoinMarketRemoteConfig>& settings,
             player_data::IUserDataProvider<player_data::ShopUserModel>& saved,
             player_data::ISaveTriggerProvider& saving, const IPaidUserStatusProvider& segments,
             const core::IServerTimeProvider& clock, currencies::IRewardReceiver& receiver,
             const currencies::IOwnedRewards& owned, currencies::IUserDataValuableStorageAdapter& wallet,
             const events::IEventTicketsProvider& tickets)
      : _products(products),
        _withoutMarket(withoutMarket),
        _refreshes(refreshes),
        _costumes(costumes),
        _settings(settings),
        _saved(saved),
        _saving(saving),
        _segments(segments),
        _clock(clock),
        _receiver(receiver),
        _owned(owned),
        _wallet(wallet),
        _tickets(tickets) {}

  bool IsEnabled() const { return _settings.GetModel().IsEnabled; }
  /// Tickets are sold as those of the event that runs, and only as long as it does.
  std::vector<const ExchangeableProduct*> GetProducts() const;
  /// The first that brings the booster.
  const ExchangeableProduct* FindProduct(boosters::BoosterType booster) const;

  /// Of a product, as it would be sold now.
  struct Offer {
    int coins = 0, videos = 0, videosWatched = 0;
    /// Nothing where there is no limit.
    std::optional<int> left;
    /// When a product that is sold out comes back.
    DateTime next;
    bool operator==(const Offer&) const = default;
  };
  Offer GetOffer(const ExchangeableProduct& product);
  /// It was paid for with coins.
  void Count(const ExchangeableProduct& product);
  /// A video for it was watched. True if that was the last one: the player has it then.
  bool CountVideo(const ExchangeableProduct& product);

  /// Something is left that the player has the coins for.
  bool CanBuyAny();
  bool CanBuy(boosters::BoosterType booster) override;
  bool HasSold() const override { return _saved.GetData().coinMarketData.HasSold; }

  struct Costume {
    const CoinMarketAvatarData* row;
    int coins;
    bool isSold;
    bool operator==(const Costume&) const = default;
  };
  /// Each refresh brings another one; nothing if the player owns all of them.
  std::optional<Costume> GetCostume();
  void CountCostume();

  DateTime GetNextRefresh() { return GetRecord().RefreshDate.Get(); }
  /// Videos for the next refresh, watched and needed; nothing where they can't bring it.
  std::optional<std::pair<int, int>> GetRefreshVideos();
  void CountRefreshVideo();
  /// For developers, too.
  void Refresh();

 private:
  bool CanBuy(const ExchangeableProduct& product);
  player_data::CoinMarketData& GetRecord();
  player_data::LimitedClaimableProductData& GetCounts(const ExchangeableProduct& product);
  /// Refreshes don't bring it back, but the next day does.
  bool IsCountedByDay(const ExchangeableProduct& product) const;
  const CoinMarketRefreshData* FindRow(int count) const;
  /// When the next refresh comes, if that one came now.
  DateTime GetRefreshAfter(int count) const;
  int GetPrice(const std::shared_ptr<const data::IReward>& price);
  const CoinMarketExchangeData& GetForEvent(const CoinMarketExchangeData& row, events::TicketsType type) const;

  const data::ISheetDataProvider<CoinMarketExchangeData>& _products;
  const data::ISheetDataProvider<ShopExchangeData>& _withoutMarket;
  const data::ISheetDataProvider<CoinMarketRefreshData>& _refreshes;
  const data::ISheetDataProvider<CoinMarketAvatarData>& _costumes;
  const data::IRemoteModelProvider<CoinMarketRemoteConfig>& _settings;
  player_data::IUserDataProvider<player_data::ShopUserModel>& _saved;
  player_data::ISaveTriggerProvider& _saving;
  const IPaidUserStatusProvider& _segments;
  const core::IServerTimeProvider& _clock;
  currencies::IRewardReceiver& _receiver;
  const currencies::IOwnedRewards& _owned;
  currencies::IUserDataValuableStorageAdapter& _wallet;
  const events::IEventTicketsProvider& _tickets;
  /// Copies of rows. Whoever buys one holds it, though the event may end meanwhile.
  mutable std::map<std::pair<std::string, events::TicketsType>, CoinMarketExchangeData> _forEvents;
};

}  // namespace game::shop
