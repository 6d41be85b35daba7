#include <benchmark/benchmark.h>

#include "engine/input/touch_lock.hpp"
#include "engine/scene/world.hpp"
#include "game/offers/start/offer_triggers.hpp"
#include "services/local/installer.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/support/bystanders.hpp"

namespace game::offers {
namespace {

constexpr int kOffers = 200, kPurchases = 500;
constexpr double kMostMilliseconds = 0.1;

/// Each of them waits for a purchase of its own to be an hour ago, and goes when the first one is bought.
struct Rows final : Implements<data::ISheetDataProvider<OfferConfigData>> {
  Rows() {
    for (int i = 0; i < kOffers; ++i) {
      auto& row = rows[fmt::format("offer_{}", i)];
      row.ID = fmt::format("offer_{}", i);
      row.Reason = OfferReason::SincePurchaseConcrete, row.Value = fmt::format("3600_sw_pack_{}", i);
      row.Type = OfferType::OneTime, row.OfferIds = {"lenses"}, row.CancellationIds = {"offer_0"};
      row.Access = {shop::PaidUserType::non_paid};
    }
  }
  const OrderedMap<std::string, OfferConfigData>& GetSheetData() const override { return rows; }
  OrderedMap<std::string, OfferConfigData> rows;
};

/// Of somebody who buys a lot, each second: half of the offers have started, and the others can't any more.
void LookForOffersThatAreDue(benchmark::State& state) {
  WholeGame game;
  LocalWorld outside(game.profile.data, {});
  World world(game.project, World::Hooks{});
  TouchLock touches;
  game.project.BindInstance(outside).Self();
  game.project.BindInstance(world).Self();
  game.project.BindInstance(touches).Self();
  game.project.Install<LocalServicesInstaller>(LocalGame());
  BindBystanders(game.project);
  Rows rows;
  core::ManualClock clock;
  MessageBroker broker;
  game.project.BindInstance(rows).Interfaces();
  game.project.BindInstance(clock).Interfaces();

  auto& bought = game.project.Get<player_data::IUserDataProvider<player_data::PurchasesProgress>>().GetData();
  for (int i = 0; i < kPurchases; ++i) bought.AddWithLocalDate(fmt::format("sw_pack_{}", i), clock.now.AddDays(-1));
  const auto& offers = game.project.Get<OfferSheet>().GetOffers();
  auto& cache = game.project.Get<OfferCache>();
  for (std::size_t i = 0; i < offers.size(); i += 2) cache.Start(offers[i]);
  if (offers.size() != kOffers || !cache.Claim(offers.front())) return state.SkipWithError("there are no offers");

  const auto triggers = game.project.Create<OfferTriggers>(broker);
  triggers->Initialize();
  triggers->Initialization();
  broker.Publish(core::MessageLocal1SecTick());
  using Milliseconds = std::chrono::duration<double, std::milli>;
  Milliseconds shortest = Milliseconds::max();  // so that it doesn't matter what else the machine does
  for (auto _ : state) {
    const auto start = std::chrono::steady_clock::now();
    broker.Publish(core::MessageLocal1SecTick());
    shortest = std::min<Milliseconds>(shortest, std::chrono::steady_clock::now() - start);
  }
  state.counters["shortest in us"] = shortest.count() * 1000;
  if (shortest.count() > kMostMilliseconds) state.SkipWithError("the game would stutter");
}
BENCHMARK(LookForOffersThatAreDue)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace game::offers
