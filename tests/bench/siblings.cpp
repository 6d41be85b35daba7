#include <benchmark/benchmark.h>

#include "engine/ui/layout.hpp"
#include "tests/support/stage.hpp"

namespace {

using namespace engine;

/// Many siblings are hidden, shown and destroyed one by one. The time for each must not grow with their number.
void Siblings(benchmark::State& state) {
  Stage stage;
  Object& parent = stage.Add("parent");
  for (auto _ : state) {
    for (int i = 0; i < state.range(0); i++) parent.AddChild("child").Add<SizeFitter>();
    for (bool isActive : {false, true})
      for (auto& child : parent.GetChildren()) child->SetActive(isActive);
    for (auto& child : parent.GetChildren()) child->Destroy();
    stage.world.EndFrame();
  }
  state.SetItemsProcessed(state.iterations() * state.range(0));
}
BENCHMARK(Siblings)->Arg(1000)->Arg(10000)->Unit(benchmark::kMillisecond);

}  // namespace
