#include "game/lobby/seasons/download_error_handler.hpp"

#include "game/ui/api/common_windows.hpp"

namespace game::lobby {

void DownloadErrorHandler::HandleError(DownloadError error) {
  using enum DownloadError;
  if (_windows.IsTopmost<ui::UIWindowWarning>()) return;
  auto warning = ui::WarningType::general_error;
  if (error == UnableToWriteData || error == OutOfMemory)  // whatever the network does, the player has to make room
    warning = ui::WarningType::not_enough_space;
  else if (error == NoInternetConnection || !_time.IsSynced().Get())
    warning = ui::WarningType::error_no_internet;
  else if (error == RequestAborted || error == FailedToReceiveData)
    warning = ui::WarningType::season_loading_internet_error;
  _windows.OpenInHigherLayer<ui::UIWindowWarning>(warning);
}

}  // namespace game::lobby
