#include <benchmark/benchmark.h>

#include "game/analytics/api/level_events.hpp"
#include "services/local/installer.hpp"
#include "tests/game/analytics/found_vase.hpp"
#include "tests/game/composition/whole_game.hpp"
#include "tests/support/unheard_services.hpp"

namespace {

using namespace game;

/// What a find may take longer for its reports.
constexpr double kMostMilliseconds = 0.1;
/// The library tries a few first, which say nothing.
constexpr double kLeastMilliseconds = 100;

struct Services final : Extends<UnheardServices> {
  void Track(std::string_view, const boost::json::object&) override { ++count; }
  int count = 0;
};

/// In the first season, which is watched most closely: each find is an event, and some are a step.
void ReportFinds(benchmark::State& state) {
  WholeGame whole;
  LocalWorld world(whole.profile.data, {});
  whole.project.BindInstance(world).Self();
  whole.project.Install<LocalServicesInstaller>(LocalGame());
  Services services;
  whole.project.BindInstance(services).Interfaces();
  auto& tracker = whole.project.Get<analytics::ILevelEventsTracker>();
  const level::EpisodeSettings level(level::GameModeType::Classic, "countryside", 3);
  const analytics::FoundVase vase;
  tracker.ReportItemFound(level, vase, 2.5, false, 0);  // reads the tables
  int found = 0;
  const auto start = std::chrono::steady_clock::now();
  for (auto _ : state) tracker.ReportItemFound(level, vase, 2.5, false, found++ % 20);
  const std::chrono::duration<double, std::milli> passed = std::chrono::steady_clock::now() - start;
  if (services.count < found) state.SkipWithError("not all were reported");
  if (passed.count() > std::max(kLeastMilliseconds, found * kMostMilliseconds)) state.SkipWithError("players feel it");
}
BENCHMARK(ReportFinds)->Unit(benchmark::kMicrosecond);

}  // namespace
