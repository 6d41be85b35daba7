#include <benchmark/benchmark.h>

#include "tests/support/all_levels.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"

namespace {

using namespace engine;

/// One after the other, with their pictures.
void LoadAndReleaseAllLevels(benchmark::State& state) {
  GetDevice();
  Stage stage;
  stage.world.templates.AddFolder(GetContentFolder() / "templates");
  const auto levels = AddAllLevels(stage.world);
  for (auto _ : state)
    for (auto& level : levels) {
      stage.world.templates.Get(level);
      Texture::WaitForAll();
      stage.world.templates.Drop(level);
    }
  state.counters["levels"] = double(levels.size());
}
BENCHMARK(LoadAndReleaseAllLevels)->Unit(benchmark::kSecond)->UseRealTime()->Iterations(1);

}  // namespace
