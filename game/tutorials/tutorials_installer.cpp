#include "game/tutorials/tutorials_installer.hpp"

#include "game/tutorials/first_level/tutorial_controller.hpp"

namespace game::tutorials {

void TutorialsInstaller::Install(Container& container) { container.Bind<TutorialController>().Interfaces(); }

}  // namespace game::tutorials
