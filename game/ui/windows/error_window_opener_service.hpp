#pragma once
#include "engine/container/implements.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::core {
struct IServerTimeProvider;
}

namespace game::ui {

struct IWindowsService;

/// Opens the warnings that many features share.
class ErrorWindowOpenerService final : public Implements<IErrorWindowOpenerService> {
 public:
  ErrorWindowOpenerService(core::IServerTimeProvider& clock, IWindowsService& windows)
      : _clock(clock), _windows(windows) {}

  bool TryOpenNoInternetWindow(bool force = false) override;
  void OpenGeneralErrorWindow(std::function<void()> onBack = {}) override;
  void OpenServersConnectionErrorWindow(std::function<void()> onBack = {}) override;

 private:
  void Open(WarningType type, std::function<void()> onBack);

  core::IServerTimeProvider& _clock;
  IWindowsService& _windows;
};

}  // namespace game::ui
