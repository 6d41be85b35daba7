#include "game/platform/installers.hpp"
#include "game/platform/support/feedback.hpp"
#include "game/platform/support/symmetric_encryptor.hpp"

namespace game::platform {

void SupportInstaller::Install(Container& container) {
  container.Bind<SymmetricEncryptor>().Interfaces();
  container.Bind<PlayerFactsProvider>().Self();
  container.Bind<Feedback>().Self();
}

}  // namespace game::platform
