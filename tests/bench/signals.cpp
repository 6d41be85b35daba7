#include <benchmark/benchmark.h>
#include <sigc++/sigc++.h>

#include "engine/async/signal.hpp"
#include "engine/async/waits.hpp"

namespace {

constexpr int kListeners = 8;

void SignalToListeners(benchmark::State& state) {
  engine::Signal<int> signal;
  engine::Bag bag;
  long sum = 0;
  for (int i = 0; i < kListeners; ++i) bag.Add(signal.Subscribe([&sum](int value) { sum += value; }));
  for (auto _ : state) signal.Emit(1);
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(SignalToListeners);

void SigcSignalToListeners(benchmark::State& state) {
  sigc::signal<void, int> signal;
  long sum = 0;
  for (int i = 0; i < kListeners; ++i) signal.connect([&sum](int value) { sum += value; });
  for (auto _ : state) signal.emit(1);
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(SigcSignalToListeners);

void FlowsThatWaitForTheNextFrame(benchmark::State& state) {
  engine::Scope scope;
  for (int i = 0; i < 1000; ++i) {
    scope.Start([]() -> engine::Task<> {
      for (;;) co_await engine::NextFrame();
    });
  }
  for (auto _ : state) engine::ResumeWaits();
  state.SetItemsProcessed(state.iterations() * 1000);
}
BENCHMARK(FlowsThatWaitForTheNextFrame);

}  // namespace
