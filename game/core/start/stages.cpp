#include "game/core/start/stages.hpp"

namespace game::core {

Task<> FetchAndInitialize(Container* container) {
  for (auto* fetchable : container->GetAll<IFetchable>()) {
    try {
      co_await fetchable->Fetch();
    } catch (const std::exception&) {
      ReportError(std::current_exception(), "Fetch");
    }
  }
  for (auto* member : container->GetAll<IManualInitialization>()) CallGuarded([&] { member->ManualInitialization(); });
}

}  // namespace game::core
