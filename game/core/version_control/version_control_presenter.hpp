#pragma once
#include "engine/container/implements.hpp"
#include "engine/log/logger.hpp"
#include "game/core/api/version_control.hpp"
#include "game/core/version_control/version_rules.hpp"
#include "game/data/api/remote_configuration.hpp"

namespace services {
class IDevice;
}
namespace game::ui {
struct IWindowsService;
}

namespace game::core {

/// Asks by the rules that the server has for the version of this program.
class VersionControlPresenter final : public Implements<IVersionControl> {
 public:
  VersionControlPresenter(data::IRemoteModelProvider<VersionControlModel>& rules, ui::IWindowsService& windows,
                          IDevice& device)
      : _rules(rules), _windows(windows), _device(device) {}

  Task<VersionFetchStatus> Fetch() override;

 private:
  data::IRemoteModelProvider<VersionControlModel>& _rules;
  ui::IWindowsService& _windows;
  IDevice& _device;
  Logger _log{"VersionControlPresenter"};

 public:
  Scope scope;
};

}  // namespace game::core
