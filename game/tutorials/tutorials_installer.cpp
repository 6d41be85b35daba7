#include "game/tutorials/tutorials_installer.hpp"

#include "game/tutorials/first_level/tutorial_controller.hpp"
#include "game/tutorials/first_level/tutorial_events.hpp"
#include "game/tutorials/hand/hand_tutorial.hpp"

namespace game::tutorials {

void TutorialsInstaller::Install(Container& container) {
  container.Bind<TutorialEvents>().Self().Interfaces();
  container.Bind<HandTutorialFactory>().Interfaces();
  container.Bind<TutorialController>().Interfaces();
}

}  // namespace game::tutorials
