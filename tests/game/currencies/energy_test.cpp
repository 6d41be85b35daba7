#include <gtest/gtest.h>

#include "engine/texts/localization_provider.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/currencies/energy/energy_price_provider.hpp"
#include "game/currencies/energy/energy_refund.hpp"
#include "game/currencies/energy/free_energy_charge_service.hpp"
#include "game/currencies/rewards/reward_service.hpp"
#include "game/currencies/valuables/user_data_valuable_storage_adapter.hpp"
#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "game/player_data/user_date_time_provider.hpp"
#include "tests/game/player_data/profile.hpp"
#include "tests/support/always_quiet.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"
#include "tests/support/noted_windows.hpp"
#include "tests/support/temporary_folder.hpp"

namespace game::currencies {
namespace {

using Status = Remote<EnergyFeatureStatusRemoteModel>;

/// One energy every 10 minutes, up to 10.
struct Rules {
  Rules() {
    status.model.IsEnabled = true;
    auto& row = config.rows["0"];
    row.EnergyRefreshTime = 600;
    row.EnergyRefreshAmount = data::RewardCurrency(CurrencyType::Energy, 1);
    row.EnergyMaxAmount = 10;
    row.ClassicEpisodeDefaultPrice = data::RewardCurrency(CurrencyType::Energy, 5);
    levels.rows["0"].LevelID = {"countryside", 8};
    levels.rows["0"].PriceAndroid = data::RewardCurrency(CurrencyType::Energy, 7);
  }

  Status status;
  Table<EnergyConfigData> config;
  Table<EnergyClassicData> levels;
};

TEST(Energy, PricesLevelsWhileItIsSwitchedOn) {
  Rules rules;
  const EnergyPriceProvider prices(rules.status, rules.config, rules.levels);
  EXPECT_EQ(prices.TryGetClassicEnterPrice({"countryside", 7})->Value, 5);
  EXPECT_EQ(prices.TryGetNextClassicEnterPrice({"countryside", 7})->Value, 7);
  rules.status.model.IsEnabled = false;
  EXPECT_FALSE(prices.TryGetClassicEnterPrice({"countryside", 7}));
}

TEST(Energy, RefillsAlsoWhileTheGameIsClosed) {
  CapturedLog log;
  Rules rules;
  Bystanders bystanders;
  ValuablesAssetsProvider pictures(bystanders.Get<events::IEventTicketsProvider>());
  player_data::Profile profile;
  const TemporaryFolder folder;
  Preferences preferences{DataFolder(folder.GetPath())};
  const LocalizationProvider texts(preferences, "content/texts", "en");
  std::string left;
  const auto bind = [](Container& container) {
    container.Bind<UserDataValuableStorageAdapter>().Interfaces();
    container.Bind<RewardService>().Interfaces();
    container.Bind<player_data::UserDateTimeProvider>().Interfaces();
  };
  DateTime now = player_data::kAfternoon;
  /// Starts the game, plays for so many minutes and has so much energy then.
  const auto play = [&](double minutes, int spent) {
    player_data::GameRun run(profile, bind);
    MessageBroker broker;
    auto& valuables = run.container.Get<IUserDataValuableStorageAdapter>();
    FreeEnergyChargeService charging(rules.status, rules.config, valuables, run.container.Get<IRewardReceiver>(),
                                     run.container.Get<player_data::IUserDateTimeProvider>(), run.clock, pictures,
                                     texts, broker);
    run.clock.now = now;
    charging.Initialization();
    valuables.TryChangeAmount(CurrencyType::Energy, -spent);
    broker.Publish(core::MessageLocal1SecTick());
    now = run.clock.now = now + TimeSpan::FromMinutes(minutes);
    broker.Publish(core::MessageLocal1SecTick());
    const auto& text = charging.GetFreeChargeTimerText().Get();
    left = text.Key.empty() ? "" : text.Args.back().ToString();
    run.GetSaving().RequestSave();
    run.PassFrames(3);
    return valuables.GetReactiveProperty(CurrencyType::Energy).Get();
  };
  EXPECT_EQ(play(9, 0), 0);
  EXPECT_EQ(left, "1m 0s");
  EXPECT_EQ(play(1, 0), 1);
  now = now + TimeSpan::FromMinutes(25);
  EXPECT_EQ(play(0, 0), 3) << "two periods and a half";
  EXPECT_EQ(play(5, 0), 4) << "the other half";
  now = now + TimeSpan::FromDays(30);
  EXPECT_EQ(play(0, 0), 10) << "no more than the most";
  EXPECT_EQ(left, "") << "nothing refills";
  now = now + TimeSpan::FromHours(5);
  EXPECT_EQ(play(9, 1), 9) << "the hours when it was full don't count";
  now = now - TimeSpan::FromDays(10);
  EXPECT_EQ(play(10, 0), 10) << "the clock was set back";
}

TEST(Energy, ComesBackWhereALevelDoesNotStart) {
  enum { Starts, Fails, IsKilled };
  for (const auto what : {Starts, Fails, IsKilled}) {
    SCOPED_TRACE(what);
    CapturedLog log;
    player_data::Profile profile;
    NotedWindows windows;
    ui::AlwaysQuiet quiet;
    MessageBroker broker;
    std::optional<player_data::GameRun> run;
    const auto start = [&] {
      run.emplace(profile, [&](Container& container) {
        container.BindInstance(broker).Self();
        container.BindInstance(windows).Interfaces();
        container.BindInstance(quiet).Interfaces();
        container.Bind<UserDataValuableStorageAdapter>().Interfaces();
        container.Bind<RewardService>().Interfaces();
        player_data::BindUserData<EnergyUserModel>(container, "EnergyUserData");
        container.Bind<EnergyRefund>().Interfaces();
      });
      return &run->container.Get<IUserDataValuableStorageAdapter>().GetReactiveProperty(CurrencyType::Energy);
    };
    const auto enter = [&](std::string_view placement) { broker.Publish(core::MessagePlacement(placement)); };
    const auto* energy = start();
    run->container.Get<IRewardReceiver>().Receive(std::make_shared<data::RewardCurrency>(CurrencyType::Energy, 30));
    EXPECT_TRUE(
        run->container.Get<IRewardSpender>().Spend({std::make_shared<data::RewardCurrency>(CurrencyType::Energy, 5)}));
    if (what == Starts) enter(core::placements::kEpisodeStarted);
    run->PassFrames(3);
    if (what == IsKilled) energy = start();
    EXPECT_EQ(energy->Get(), 25);
    for (int visit = 0; visit < 2; ++visit) enter(core::placements::kLobbyEntered);
    EXPECT_EQ(energy->Get(), what == Starts ? 25 : 30);
    EXPECT_EQ(windows.opened.size(), what == Starts ? 0u : 1u) << "the player is told";
  }
}

}  // namespace
}  // namespace game::currencies
