#include "game/core/installers.hpp"
#include "game/core/version_control/version_control_presenter.hpp"
#include "game/core/version_control/version_control_window.hpp"
#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/window_samples.hpp"

namespace game::core {

void VersionControlInstaller::Install(Container& container) {
  data::BindRemoteModel<VersionControlModel>(container);
  container.Bind<VersionControlPresenter>().Interfaces();
  devtools::BindWindowSample<UIWindowVersionControl>(container, [] {
    return UIWindowVersionControl::Payload{.Status = std::make_shared<Completion<VersionFetchStatus>>()};
  });
}

}  // namespace game::core
