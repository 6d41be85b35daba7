/*
 * Binds the review prompt and gives developers two ways to see its window: a button that really
 * asks, and a sample that does nothing when answered.
 */
#include "game/devtools/api/pages.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/platform/installers.hpp"
#include "game/platform/review/review_prompt.hpp"

namespace game::platform {

void ReviewInstaller::Install(Container& container) {
  container.Bind<ReviewPrompt>().Self().Interfaces();
  devtools::BindPage(container, "Review", [&container] {
    return std::vector<devtools::Row>{{.name = "Ask now",
                                       .press =
                                           [&container] {
                                             auto& prompt = container.Get<ReviewPrompt>();
                                             // Started in the prompt's own scope, since the
                                             // handler returns at once while Ask waits for the
                                             // window. It skips the limits but still counts as a
                                             // prompt.
                                             prompt.scope.Start([&prompt] { return prompt.Ask(); });
                                             return std::string();
                                           },
                                       .folds = true}};
  });
  devtools::BindWindowSample<UIWindowReviewPrompt>(container,
                                                   [] { return UIWindowReviewPrompt::Payload{[] {}, [] {}}; });
}

}  // namespace game::platform
