#include <gtest/gtest.h>

#include "game/offers/stages/stage_offers.hpp"
#include "game/offers/start/offer_triggers.hpp"
#include "tests/game/composition/game_on_stage.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/manual_clock.hpp"

namespace game::offers {
namespace {

using enum OfferReason;
using shop::PaidUserType;

struct Tables {
  Tables() { oneTime.rows["lenses"].ProductId = "sw_lenses"; }
  Tables& Add(std::string id, OfferReason reason, std::string value, std::vector<std::string> cancelledBy = {},
              std::vector<PaidUserType> access = {PaidUserType::non_paid}) {
    auto& row = offers.rows[id];
    row.ID = id, row.Reason = reason, row.Value = std::move(value), row.Access = std::move(access);
    row.Type = OfferType::OneTime, row.OfferIds = {"lenses"}, row.CancellationIds = std::move(cancelledBy);
    return *this;
  }

  Table<OfferConfigData> offers;
  Table<OneTimeOfferData> oneTime;
  Table<OfferChestGrouped> chests;
  Table<OfferStageData> stages;
  OfferSheet sheet{offers, oneTime, chests, stages};
};

TEST(Offers, StartWithTheFirstRowThatWaitsForTheFact) {
  const auto magnet = [](OfferReason reason, int uses) { return OfferFact{reason, uses, "Magnet"}; };
  struct Case {
    std::string_view what;
    OfferFact fact;
    PaidUserType segment;
    std::vector<std::string> started, claimed;
    std::string_view offer;
  };
  const auto nobody = PaidUserType::non_paid, payer = PaidUserType::group2;
  const Case cases[]{
      {"the third purchase", {PurchaseCount, 3}, nobody, {}, {}, "third"},
      {"the fourth", {PurchaseCount, 4}, nobody, {}, {}, ""},
      {"somebody else's segment", {PurchaseCount, 3}, payer, {}, {}, "third_for_payers"},
      {"it has started before: the next row's turn", {PurchaseCount, 3}, nobody, {"third"}, {}, "third_too"},
      {"all have", {PurchaseCount, 3}, nobody, {"third", "third_too"}, {}, ""},
      {"another that started doesn't cancel", {BoosterSpendTotal, 5}, nobody, {"third"}, {}, "five_uses"},
      {"one that was bought does", {BoosterSpendTotal, 5}, nobody, {}, {"third"}, ""},
      {"five uses in this session", {BoosterSpendTotalSession, 5}, nobody, {}, {}, ""},
      {"two magnets", magnet(BoosterSpendConcrete, 2), nobody, {}, {}, "magnets"},
      {"three", magnet(BoosterSpendConcrete, 3), nobody, {}, {}, ""},
      {"two lanterns", {BoosterSpendConcrete, 2, "Lantern"}, nobody, {}, {}, ""},
      {"an hour later", {SincePurchase, 3600}, nobody, {}, {}, "hour"},
      {"a day later", {SincePurchase, 86400}, nobody, {}, {}, "hour"},
      {"too early", {SincePurchase, 3599}, nobody, {}, {}, ""},
      {"an hour after a pack", {SincePurchaseConcrete, 3600, "sw_pack_1"}, nobody, {}, {}, "hour_after_pack"},
      {"after something else", {SincePurchaseConcrete, 3600, "sw_gems"}, nobody, {}, {}, ""},
      {"after whatever it was", {SincePurchaseConcrete, 7200, "sw_gems"}, nobody, {}, {}, "two_hours_after_any"},
      {"the second pack", {PurchaseCountConcrete, 2, "sw_pack_1"}, nobody, {}, {}, "second_pack"},
      {"the second level", {Progress, 2, "asian_adventure"}, nobody, {}, {}, "asia"},
      {"that of another season", {Progress, 2, "countryside"}, nobody, {}, {}, ""},
      {"on the day, after more levels", {DateAndProgress, 12, "05-03-2025"}, nobody, {}, {}, "march"},
      {"after too few", {DateAndProgress, 9, "05-03-2025"}, nobody, {}, {}, ""},
      {"on another day", {DateAndProgress, 12, "06-03-2025"}, nobody, {}, {}, ""},
  };
  Tables tables;
  tables.Add("third_for_payers", PurchaseCount, "3", {}, {PaidUserType::group1, PaidUserType::group2})
      .Add("third", PurchaseCount, "3")
      .Add("third_too", PurchaseCount, "3")
      .Add("five_uses", BoosterSpendTotal, "5", {"third"})
      .Add("magnets", BoosterSpendConcrete, R"({"BoosterType":2,"Value":2})")
      .Add("hour", SincePurchase, "3600")
      .Add("hour_after_pack", SincePurchaseConcrete, "3600_sw_pack_1")
      .Add("two_hours_after_any", SincePurchaseConcrete, "7200_")
      .Add("second_pack", PurchaseCountConcrete, "2_sw_pack_1")
      .Add("asia", Progress, "asian_adventure_2")
      .Add("march", DateAndProgress, "05-03-2025_10");
  for (auto& one : cases) {
    SCOPED_TRACE(one.what);
    player_data::Profile profile;
    OfferCache cache(profile.preferences);
    cache.SetAside(one.started);
    for (auto& id : one.claimed) {
      const Offer& offer = *tables.sheet.Find(id);
      cache.Start(offer);
      cache.Show(offer);
      EXPECT_TRUE(cache.Claim(offer));
    }
    const Offer* offer = FindOffer(tables.sheet.GetOffers(), one.fact, one.segment, cache);
    EXPECT_EQ(offer ? offer->Id : "", one.offer);
  }
}

TEST(Offers, LeaveOutWhatCannotBeOffered) {
  const std::pair<OfferReason, std::string> wrong[]{
      {None, "3"},
      {PurchaseCount, "three"},
      {PurchaseCount, "-1"},
      {BoosterSpendConcrete, "5"},
      {BoosterSpendConcrete, R"({"BoosterType":2})"},
      {SincePurchaseConcrete, "3600"},
      {Progress, "countryside"},
      {DateAndProgress, "05-03-2025"},
  };
  Tables tables;
  for (auto& [reason, value] : wrong) tables.Add(fmt::format("{} {}", EnumName(reason), value), reason, value);
  tables.Add("sells nothing", PurchaseCount, "1").offers.rows["sells nothing"].OfferIds = {"villa"};
  tables.Add("fine", PurchaseCount, "1");
  const CapturedLog log;
  ASSERT_EQ(tables.sheet.GetOffers().size(), 1u) << log.GetText();
  EXPECT_EQ(log.entries.size(), std::size(wrong) + 1);
}

TEST(Offers, HaveStagesThatFollowFromRowsFindsAndTheLastClaim) {
  Table<OfferStageData> table;
  const auto add = [&](std::string id, int items) {
    auto& row = table.rows[id];
    row.ID = id, row.ProgressiveOfferID = "list", row.ItemsCount = items, row.StageIndex = int(table.rows.size());
  };
  add("a", 5), add("b", 5), add("c", 10);
  struct Case {
    int finds;
    std::string_view lastClaimed, stages;
  };
  // r: ready, l: locked, p: in progress, w: waiting, c: claimed
  const Case cases[]{
      {0, "", "p0 w0 w0"},  {4, "", "p4 w0 w0"},    {5, "", "r5 p0 w0"},      {7, "", "r5 p2 w0"},
      {12, "", "r5 l5 p2"}, {12, "a", "c5 r5 p2"},  {12, "b", "c5 c5 p2"},    {99, "", "r5 l5 l10"},
      {7, "a", "c5 p2 w0"}, {20, "c", "c5 c5 c10"}, {12, "gone", "r5 l5 p2"},
  };
  for (auto& one : cases) {
    std::string stages;
    for (auto& stage : GetStages(GetStageRows(table, {"list"}), one.finds, one.lastClaimed))
      stages += fmt::format("{}{}{}", stages.empty() ? "" : " ", "prclw"[int(stage.State)], stage.Progress);
    EXPECT_EQ(stages, one.stages) << one.finds << " finds, last claimed: " << one.lastClaimed;
  }
}

/// Sells what the test says.
struct Purchases final : Implements<shop::IPurchaseService> {
  void Initialize() override {}
  const Property<bool>& IsInitialized() const override { return isInitialized; }
  Task<bool> InitiatePurchase(std::string) override { return {}; }
  Task<> RestorePurchases() override { return {}; }
  void Celebrate(std::string_view) override {}
  std::string PriceOf(std::string_view) const override { return {}; }
  std::string PriceWithoutDiscount(std::string_view, float) const override { return {}; }
  const services::StoreProduct* TryGetProduct(std::string_view) const override { return nullptr; }
  const Signal<data::GameProduct>& ProductBought() const override { return bought; }
  const Signal<data::GameProduct, std::string>& ProductBoughtWithTransactionHash() const override { return withHash; }
  const Signal<>& PurchaseInitiated() const override { return initiated; }
  const Signal<services::PurchaseFailure>& PurchaseError() const override { return failed; }

  Property<bool> isInitialized;
  Signal<data::GameProduct> bought;
  Signal<data::GameProduct, std::string> withHash;
  Signal<> initiated;
  Signal<services::PurchaseFailure> failed;
};

struct Reports final : Implements<analytics::IOfferEventsTracker> {
  void TrackOfferStarted(std::string_view, int) override {}
  void TrackOfferStep(std::string_view, int) override {}
  void TrackOfferCompleted(std::string_view, std::string_view) override {}
  void TrackOfferAbandoned(std::string_view id) override { abandoned.emplace_back(id); }
  std::vector<std::string> abandoned;
};

TEST(Offers, LastForTheirTimeOnWhicheverDevice) {
  Tables tables;
  for (auto id : {"first", "second"}) {
    tables.Add(id, PurchaseCount, "1");
    auto& row = tables.offers.rows[id];
    row.Type = OfferType::LimitedTime, row.AdditionalValues = {"60"}, row.OfferIds = {id};
    tables.oneTime.rows[id].ProductId = fmt::format("sw_{}", id);
  }
  const Offer &first = *tables.sheet.Find("first"), &second = *tables.sheet.Find("second");
  player_data::Profile profile;
  core::ManualClock clock;
  Purchases purchases;
  struct Device {
    Device(player_data::Profile& profile, Tables& tables, core::ManualClock& clock, Purchases& purchases)
        : run(profile,
              [](Container& container) { player_data::BindUserData<OffersUserModel>(container, "OffersUserData"); }),
          cache(profile.preferences),
          offers(broker, tables.sheet, cache, run.container.Get<player_data::IUserDataProvider<OffersUserModel>>(),
                 run.GetSaving(), clock, purchases, reports) {
      offers.Initialize();
      offers.Initialization();
    }
    std::string Look() {
      broker.Publish(core::MessageLocal1SecTick());
      std::string running;
      for (auto& one : offers.GetRunning()) running += one.Offer->Id + " ";
      return running;
    }
    player_data::GameRun run;
    MessageBroker broker;
    OfferCache cache;
    Reports reports;
    LimitedOffers offers;
  };
  {
    Device phone(profile, tables, clock, purchases);
    for (auto* offer : {&first, &second}) phone.cache.Start(*offer), phone.cache.Show(*offer);
    EXPECT_TRUE(phone.offers.Begin(first));
    clock.now = clock.now.AddSeconds(30);
    EXPECT_TRUE(phone.offers.Begin(second));
    EXPECT_EQ(phone.Look(), "second first ");
    purchases.bought.Emit({.Id = "sw_second"});
    phone.cache.Claim(second);
    EXPECT_EQ(phone.Look(), "first ");
    phone.run.PassFrames(3);
  }
  Device later(profile, tables, clock, purchases);
  EXPECT_EQ(later.Look(), "first ");
  EXPECT_FALSE(later.offers.Begin(second)) << "it was bought";
  clock.now = clock.now.AddSeconds(30);
  EXPECT_EQ(later.Look(), "first ") << "until its very end";
  EXPECT_TRUE(later.reports.abandoned.empty());
  clock.now = clock.now.AddSeconds(1);
  EXPECT_EQ(later.Look(), "");
  EXPECT_EQ(later.reports.abandoned, std::vector<std::string>{"first"}) << "though the second came after it";
  EXPECT_FALSE(later.offers.Begin(first)) << "it has ended";
}

TEST(Offers, CountNoLessThanNothing) {
  player_data::Profile device;
  GameOnStage game(device);
  auto& offers = game.Get<StageOffers>();
  const auto& progress = game.Get<player_data::IUserDataProvider<ProgressiveOffersUserModel>>().GetData().progress;
  offers.ChangeProgress(3);
  EXPECT_EQ(progress.Get(), 0) << "no offer runs";
  offers.Begin(*game.Get<OfferSheet>().Find("picnic"));
  for (int by : {3, -5}) offers.ChangeProgress(by);
  EXPECT_EQ(progress.Get(), 0);
}

TEST(Offers, OfTheGameCanAllBeMade) {
  WholeGame game;
  const CapturedLog log;
  EXPECT_FALSE(game.project.Get<OfferSheet>().GetOffers().empty());
  EXPECT_EQ(log.GetText(), "");
}

/// A discount that the shop doesn't bear out is a lie.
TEST(Offers, CostSoMuchLessThanTheSameInTheShop) {
  WholeGame game;
  const auto describe = [](const data::IAPSheetData& product) {
    std::string text;
    for (auto& reward : product.rewards) text += reward->ToString() + "; ";
    return text;
  };
  std::map<std::string, double> prices;
  for (auto& [id, row] : game.project.Get<data::ISheetDataProvider<data::ShopProductData>>().GetSheetData())
    prices[describe(row)] = row.AndroidPrice;
  const auto check = [&](const auto& row) {
    if (row.discount > 0)
      EXPECT_NEAR(prices[describe(row)] * (1 - row.discount / 100.0), row.AndroidPrice, 0.01) << row.ID;
  };
  for (auto& [id, row] : game.project.Get<data::ISheetDataProvider<OneTimeOfferData>>().GetSheetData()) check(row);
  for (auto& [id, row] : game.project.Get<data::ISheetDataProvider<OfferChestGrouped>>().GetSheetData()) check(row);
}

}  // namespace
}  // namespace game::offers
