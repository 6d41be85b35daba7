#include "game/core/version_control/version_control_installer.hpp"

#include "game/core/version_control/version_control_presenter.hpp"
#include "game/data/api/bind_remote_model.hpp"

namespace game::core {

void VersionControlInstaller::Install(Container& container) {
  data::BindRemoteModel<VersionControlModel>(container);
  container.Bind<VersionControlPresenter>().Interfaces();
}

}  // namespace game::core
