#include "game/core/version_control/version_control_presenter.hpp"

#include "engine/records/json.hpp"
#include "game/core/version_control/version_control_window.hpp"
#include "game/ui/api/window_service.hpp"
#include "services/device/device.hpp"

namespace game::core {

Task<VersionFetchStatus> VersionControlPresenter::Fetch() {
  const auto& rules = _rules.GetModel();
  _log.Debug("Fetch remote version control model:\n{0}", Indented(WriteJson(rules)));
  const auto need = GetUpdateNeed(rules, _device.GetVersion(), _log);
  if (need == UpdateNeed::None) co_return VersionFetchStatus::NotRequired;

  auto status = std::make_shared<Completion<VersionFetchStatus>>();
  const auto answer = status->GetTask();
  // The window has the only hold on it: where it goes without an answer, the wait ends too.
  const Task<bool> window =
      _windows.ShowInCurrentLayer<UIWindowVersionControl>({need == UpdateNeed::Forced, std::move(status)});
  co_return (co_await answer.Quiet()).value_or(VersionFetchStatus::Failed);
}

}  // namespace game::core
