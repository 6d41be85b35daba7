#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/content.hpp"
#include "game/core/api/clocks.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

class AddressableErrorHandler final : public Implements<assets::IAddressableErrorHandler> {
 public:
  AddressableErrorHandler(ui::IWindowsService& windows, core::IServerTimeProvider& time)
      : _windows(windows), _time(time) {}

  void HandleError(assets::AddressableErrorType error) override;

 private:
  ui::IWindowsService& _windows;
  core::IServerTimeProvider& _time;
};

}  // namespace game::lobby
