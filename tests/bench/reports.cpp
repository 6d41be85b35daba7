#include <benchmark/benchmark.h>

#include "game/analytics/api/events_tracker.hpp"
#include "services/analytics/analytics.hpp"
#include "services/attribution/attribution.hpp"
#include "services/local/installer.hpp"
#include "services/publisher/publisher.hpp"
#include "tests/game/analytics/found_vase.hpp"
#include "tests/game/composition/whole_game.hpp"

namespace {

using namespace game;

/// What a find may take longer for its reports.
constexpr double kMostMilliseconds = 0.1;

/// Services that do nothing with what they hear.
struct NoServices final : Implements<IAnalytics, IPublisher, IAttribution> {
  void Track(std::string_view, const boost::json::object&) override { ++count; }
  void SetUserProperty(std::string_view, std::string_view) override {}
  bool IsStarted() const override { return true; }
  void SetGlobalData(std::string_view, std::string_view) override {}
  void SetCohort(std::string_view, std::string_view) override {}
  void SetSoftCurrencyBalance(int) override {}
  PlayerIdentity GetIdentity() const override { return {}; }
  PlayerHistory GetHistory() const override { return {}; }
  void Track(const AttributionEvent&) override { ++count; }
  void TrackAdRevenue(const AdRevenue&) override {}
  Task<std::string> GetAdvertisingId() override { co_return ""; }
  int count = 0;
  Scope scope;
};

/// In the first season, which is watched most closely: each find is an event, and some are a step.
void ReportFinds(benchmark::State& state) {
  WholeGame whole;
  LocalWorld world(whole.profile.data, {});
  whole.project.BindInstance(world).Self();
  whole.project.Install<LocalServicesInstaller>(LocalGame());
  NoServices services;
  whole.project.BindInstance(services).Interfaces();
  auto& tracker = whole.project.Get<analytics::IEventsTracker>();
  const level::EpisodeSettings level(level::GameModeType::Classic, "countryside", 3);
  const analytics::FoundVase vase;
  tracker.ReportItemFound(level, vase, 2.5, false, 0);  // reads the tables
  int found = 0;
  const auto start = std::chrono::steady_clock::now();
  for (auto _ : state) tracker.ReportItemFound(level, vase, 2.5, false, found++ % 20);
  const std::chrono::duration<double, std::milli> passed = std::chrono::steady_clock::now() - start;
  if (services.count < found) state.SkipWithError("not all were reported");
  if (passed.count() / found > kMostMilliseconds) state.SkipWithError("players feel it");
}
BENCHMARK(ReportFinds)->Unit(benchmark::kMicrosecond);

}  // namespace
