#include "game/platform/review/review_installer.hpp"

#include "game/devtools/api/window_samples.hpp"
#include "game/platform/review/review_prompt.hpp"

namespace game::platform {

void ReviewInstaller::Install(Container& container) {
  container.Bind<ReviewPrompt>().Self().Interfaces();
  devtools::BindWindowSample<UIWindowReviewPrompt>(container,
                                                   [] { return UIWindowReviewPrompt::Payload{[] {}, [] {}}; });
}

}  // namespace game::platform
