#pragma once
#include "engine/container/container.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::devtools {

class Developers;

/// A window with something in it to look at. Developers open it from their menu, and a tour lays it out on all screens.
struct IWindowSample {
  virtual ~IWindowSample() = default;
  virtual std::string_view GetWindow() const = 0;
  /// False if another one is just opening.
  virtual bool Open() const = 0;
};

/// Whoever has a window binds a sample of it in their installer. `make` returns what the window is opened with, or
/// prepares what it finds itself; a window may have several samples. The released game binds none.
///
///     BindWindowSample<UIWindowWarning>(container, [] { return WarningType::error_no_video; });
template <class W, class F = std::nullptr_t>
void BindWindowSample(Container& container, F make = nullptr) {
  struct Sample final : Implements<IWindowSample> {
    Sample(Container& container, F make) : container(container), make(std::move(make)) {}
    std::string_view GetWindow() const override { return W::kName; }
    bool Open() const override {
      auto& windows = container.Get<ui::IWindowsService>();
      if constexpr (requires { typename W::Payload; }) {
        return windows.OpenInHigherLayer<W>(make());
      } else {
        if constexpr (!std::is_same_v<F, std::nullptr_t>) make();
        return windows.OpenInHigherLayer<W>();
      }
    }
    Container& container;
    F make;
  };
  if (!container.TryGet<Developers>()) return;  // players need none
  container.BindInstance(std::make_unique<Sample>(container, std::move(make))).Interfaces();
}

}  // namespace game::devtools
