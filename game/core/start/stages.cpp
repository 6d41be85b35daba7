#include "game/core/start/stages.hpp"

namespace game::core {
namespace {

constexpr std::size_t kMaxParallelFetches = 5;

Task<> TryFetch(IFetchable* fetchable) {
  try {
    co_await fetchable->Fetch().Quiet();
  } catch (const std::exception&) {
    ReportError(std::current_exception(), "Fetch");
  }
}

}  // namespace

Task<> FetchAndInitialize(Container* container) {
  std::vector<IFetchable*> parallel;
  for (auto* fetchable : container->GetAll<IFetchable>()) {
    if (fetchable->IsParallel())
      parallel.push_back(fetchable);
    else
      co_await TryFetch(fetchable);
  }
  for (std::span<IFetchable*> rest = parallel; !rest.empty();) {
    const std::size_t count = std::min(rest.size(), kMaxParallelFetches);
    std::vector<Task<>> batch;
    for (auto* fetchable : rest.first(count)) batch.push_back(TryFetch(fetchable));
    co_await WhenAll(std::move(batch));
    rest = rest.subspan(count);
  }
  for (auto* member : container->GetAll<IManualInitialization>()) CallGuarded([&] { member->ManualInitialization(); });
}

}  // namespace game::core
