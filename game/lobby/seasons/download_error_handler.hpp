#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/content.hpp"
#include "game/core/api/clocks.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

class DownloadErrorHandler final : public Implements<assets::IDownloadErrorHandler> {
 public:
  DownloadErrorHandler(ui::IWindowsService& windows, core::IServerTimeProvider& time)
      : _windows(windows), _time(time) {}

  void HandleError(DownloadError error) override;

 private:
  ui::IWindowsService& _windows;
  core::IServerTimeProvider& _time;
};

}  // namespace game::lobby
