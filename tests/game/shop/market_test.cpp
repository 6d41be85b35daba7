#include <gtest/gtest.h>
#include <set>

#include "engine/container/message_broker.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/shop/market/coin_market.hpp"
#include "game/shop/screen/shop_order.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::shop {
namespace {

// ---- which groups are seen

struct Group final : Implements<IShopGroup> {
  explicit Group(ShopBundle bundle, bool isThere = true) : bundle(bundle), isThere(isThere) {}
  ShopBundle GetBundle() const override { return bundle; }
  std::string_view GetTemplate() const override { return {}; }
  bool IsAvailable() const override { return isThere; }
  ShopBundle bundle;
  bool isThere;
};

TEST(ShopOrder, FollowsTheSegment) {
  using enum PaidUserType;
  const ShopBundleOrderRemoteModel none;
  ShopBundleOrderRemoteModel three;
  three.IsEnabled = true;
  three.Default.Order = {5, 8, 9}, three.Paid.Order = {9, 5}, three.NonPaid.Order = {8};
  ShopBundleOrderRemoteModel strange = three;
  strange.Default.Order = {1000};

  struct Case {
    std::string_view what;
    const ShopBundleOrderRemoteModel& orders;
    PaidUserType segment;
    int days;
    std::string_view gone, seen;
  };
  const Case cases[]{
      {"no order", none, non_paid, 0, "", "Legacy Vararoz FreePresent"},
      {"no order, and has paid", none, group1, 9, "", "Legacy Vararoz FreePresent"},
      {"new", three, non_paid, 1, "", "Legacy FreePresent Vararoz"},
      {"has paid", three, group3, 9, "", "Vararoz Legacy"},
      {"hasn't paid after three days", three, non_paid, 4, "", "FreePresent"},
      {"has paid long ago", three, expayer, 90, "", "Legacy FreePresent Vararoz"},
      {"has only paid for peace", three, noads, 90, "", "Legacy FreePresent Vararoz"},
      {"one isn't there", three, non_paid, 1, "FreePresent", "Legacy Vararoz"},
      {"the only one isn't there", three, non_paid, 4, "FreePresent", ""},
      {"an order of nothing known", strange, non_paid, 1, "", "Legacy Vararoz FreePresent"},
  };
  for (auto& one : cases) {
    std::vector<Group> groups;
    for (auto bundle : {ShopBundle::FreePresent, ShopBundle::Legacy, ShopBundle::Vararoz, ShopBundle::StaffBundles})
      groups.emplace_back(bundle, EnumName(bundle) != one.gone);
    std::vector<IShopGroup*> all;
    for (auto& group : groups) all.push_back(&group);
    std::vector<std::string_view> seen;
    for (auto* group : ListGroups(one.orders, one.segment, TimeSpan::FromDays(one.days), all))
      seen.push_back(EnumName(group->GetBundle()));
    EXPECT_EQ(fmt::format("{}", fmt::join(seen, " ")), one.seen) << one.what;
  }
}

// ---- what the market sells

template <class Row>
struct Table final : Implements<data::ISheetDataProvider<Row>> {
  const OrderedMap<std::string, Row>& GetSheetData() const override { return rows; }
  Row& Add(std::string id) {
    rows[id].ID = id;
    return rows[id];
  }
  OrderedMap<std::string, Row> rows;
};

std::shared_ptr<const data::IReward> Coins(int amount) {
  return std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, amount);
}

struct Clothes final : Implements<currencies::IRewardReceiveStrategy> {
  bool CanReceive(const data::IReward& reward) const override {
    return dynamic_cast<const data::RewardWardrobeCostume*>(&reward);
  }
  void Receive(const data::IReward&) override {}
  std::optional<bool> Has(const data::IReward& reward) const override {
    return owned.contains(dynamic_cast<const data::RewardWardrobeCostume&>(reward).CostumeID);
  }
  std::set<std::string> owned{"a"};
};

/// A market with one thing that it sells twice, and three costumes, of which the player owns the first.
struct Market final : Implements<IPaidUserStatusProvider, data::IRemoteModelProvider<CoinMarketRemoteConfig>,
                                 events::IEventTicketsProvider> {
  Market()
      : game(profile, [this](Container& container) {
          settings.IsEnabled = true;
          auto& lens = products.Add("lens");
          lens.Price = Coins(25), lens.DailyLimit = 2;
          for (int i = 1; i <= 3; ++i) {
            auto& row = refreshes.Add(std::to_string(i));
            row.Access = {PaidUserType::non_paid};
            row.Refresh = i, row.Multiplier = i == 1 ? 1 : i == 2 ? 1.5f : 0.5f, row.RefreshTimer = 3600;
          }
          for (auto* id : {"a", "b", "c"}) {
            auto& row = costumes.Add(id);
            row.avatar = std::make_shared<data::RewardWardrobeCostume>(id);
            row.price = Coins(1000);
          }
          container.BindInstance(*this).Interfaces();
          container.BindInstance(clothes).Interfaces();
          container.BindInstance(products).Interfaces();
          container.BindInstance(withoutMarket).Interfaces();
          container.BindInstance(refreshes).Interfaces();
          container.BindInstance(costumes).Interfaces();
          container.BindInstance(clock).As<core::IServerTimeProvider>();
          container.Bind<MessageBroker>().Self();
          container.Bind<currencies::UserDataValuableStorageAdapter>().Interfaces();
          container.Bind<currencies::RewardService>().Interfaces();
          container.Bind<CoinMarket>().Self();
        }) {}

  const Property<PaidUserType>& GetPaidUserType() const override { return segment; }
  const CoinMarketRemoteConfig& GetModel() const override { return settings; }
  std::optional<events::TicketsType> Resolve(events::TicketsType) const override { return tickets; }
  const events::EventTicketsSheetData* TryGetTicketByType(events::TicketsType) const override { return nullptr; }

  CoinMarket& Get() { return game.container.Get<CoinMarket>(); }
  /// "25 coins, 2 left", or how long it is sold out.
  std::string Describe(const ExchangeableProduct& product) {
    const auto offer = Get().GetOffer(product);
    return fmt::format("{} coins, {}", offer.coins,
                       *offer.left ? fmt::format("{} left", *offer.left)
                                   : fmt::format("none for {:.1f} h", (offer.next - clock.now).TotalHours()));
  }
  /// "25 coins, 2 left, b for 1000"
  std::string Describe() {
    const auto costume = Get().GetCostume();
    return fmt::format("{}, {}", Describe(*Get().GetProducts()[0]),
                       !costume          ? "no costume"
                       : costume->isSold ? costume->row->ID + " is sold"
                                         : fmt::format("{} for {}", costume->row->ID, costume->coins));
  }

  Property<PaidUserType> segment{PaidUserType::non_paid};
  CoinMarketRemoteConfig settings;
  Clothes clothes;
  /// Of the event that runs.
  std::optional<events::TicketsType> tickets;
  Table<CoinMarketExchangeData> products;
  Table<ShopExchangeData> withoutMarket;
  Table<CoinMarketRefreshData> refreshes;
  Table<CoinMarketAvatarData> costumes;
  core::ManualClock clock;
  player_data::Profile profile;
  player_data::GameRun game;
};

TEST(CoinMarket, FollowsTimeAndWhatWasBought) {
  Market market;
  const auto buy = [&] { market.Get().Count(*market.Get().GetProducts()[0]); };
  const auto wait = [&](double hours) { market.clock.now = market.clock.now + TimeSpan::FromSeconds(hours * 3600); };
  struct Step {
    std::string_view what;
    std::function<void()> act;
    std::string_view offer;
  };
  const Step steps[]{
      {"the first look", [] {}, "25 coins, 2 left, b for 1000"},
      {"one is bought", buy, "25 coins, 1 left, b for 1000"},
      {"sold out", buy, "25 coins, none for 1.0 h, b for 1000"},
      {"the clock is set right by a minute", [&] { wait(-1. / 60); }, "25 coins, none for 1.0 h, b for 1000"},
      {"not yet", [&] { wait(0.9); }, "25 coins, none for 0.1 h, b for 1000"},
      {"an hour has passed", [&] { wait(0.2); }, "40 coins, 2 left, c for 1500"},
      {"the costume is bought",
       [&] {
         market.Get().CountCostume();
         market.clothes.owned.insert("c");
       },
       "40 coins, 2 left, c is sold"},
      {"after the last refresh of the table", [&] { wait(2); }, "10 coins, 2 left, b for 500"},
      {"it stays so, and so does the only costume left", [&] { wait(2); }, "10 coins, 2 left, b for 500"},
      {"that comes from elsewhere", [&] { market.clothes.owned.insert("b"); }, "10 coins, 2 left, b is sold"},
      {"the player owns them all", [&] { wait(2); }, "10 coins, 2 left, no costume"},
      {"a segment without prices of its own", [&] { market.segment.Set(PaidUserType::group1); },
       "25 coins, 2 left, no costume"},
  };
  for (auto& step : steps) {
    step.act();
    EXPECT_EQ(market.Describe(), step.offer) << step.what;
  }
  EXPECT_EQ(GetMarketPrice(100, 1.23f), 125);
  EXPECT_EQ(GetMarketPrice(15, 1.5f), 20) << "22.5: halves go to the even one";
}

TEST(CoinMarket, SellsTicketsOfTheEventThatRuns) {
  using enum events::TicketsType;
  Market market;
  market.products.Add("tickets").rewards = {std::make_shared<data::RewardTickets>(CurrentActive, 2)};
  const auto describe = [](auto& product) { return product.rewards.at(0)->ToString(); };
  const auto write = [](events::TicketsType type) { return data::RewardTickets(type, 2).ToString(); };
  EXPECT_EQ(market.Get().GetProducts().size(), 1u) << "none without an event";

  market.tickets = Snowball;
  const auto* snowballs = market.Get().GetProducts().at(1);
  EXPECT_EQ(describe(*snowballs), write(Snowball));
  EXPECT_EQ(market.Get().GetProducts().at(1), snowballs) << "each look finds the same";

  market.tickets = Candy;
  EXPECT_EQ(describe(*market.Get().GetProducts().at(1)), write(Candy));
  EXPECT_EQ(describe(*snowballs), write(Snowball)) << "somebody may be paying for it";

  market.tickets.reset();
  EXPECT_EQ(market.Get().GetProducts().size(), 1u) << "the event is over";
}

TEST(CoinMarket, CountsVideosThatWereWatchedBeforeARefresh) {
  Market market;
  auto& row = market.products.Add("wand");
  row.Price = std::make_shared<data::RewardRewardedAd>(3), row.DailyLimit = 1;
  const auto& wand = *market.Get().GetProducts().back();
  for (const bool isLast : {false, false, true}) {
    EXPECT_EQ(market.Get().CountVideo(wand), isLast);
    EXPECT_EQ(market.Get().GetOffer(wand).left, isLast ? 0 : 1);
    if (!isLast) market.Get().Refresh();
  }
}

/// Two each day, however often the market refreshes; and where there is none, everything is sold so.
TEST(CoinMarket, CountsByTheDay) {
  for (const bool isEnabled : {true, false}) {
    Market market;
    market.settings.IsEnabled = isEnabled;
    market.tickets = events::TicketsType::Snowball;
    auto fill = [](ExchangeableProduct& row) {
      row.rewards = {std::make_shared<data::RewardTickets>(events::TicketsType::CurrentActive, 1)};
      row.Price = Coins(101), row.DailyLimit = 2;
    };
    isEnabled ? fill(market.products.Add("tickets")) : fill(market.withoutMarket.Add("tickets"));
    const std::string price = isEnabled ? "100 coins" : "101 coins";
    const auto at = [&](int day, int hour) {
      market.clock.now = DateTime(2024, 3, day, hour, 0, 0, DateTimeKind::Local).ToUtc();
      return market.Describe(*market.Get().GetProducts().back());
    };
    const auto buy = [&] { market.Get().Count(*market.Get().GetProducts().back()); };
    EXPECT_EQ(at(15, 20), price + ", 2 left");
    buy(), buy();
    EXPECT_EQ(at(15, 20), price + ", none for 4.0 h");
    market.Get().Refresh();
    EXPECT_NE(at(15, 23).find("none for 1.0 h"), std::string::npos) << "a refresh brings none";
    EXPECT_NE(at(16, 0).find("2 left"), std::string::npos);
    at(28, 12), buy(), buy();
    EXPECT_NE(at(16, 12).find("2 left"), std::string::npos) << "the clock was wrong for a while";
  }
}

}  // namespace
}  // namespace game::shop
