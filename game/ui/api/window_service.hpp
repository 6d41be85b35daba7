#pragma once
#include <any>

#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "game/game.hpp"

namespace game::ui {

class BaseWindow;

/// Opens and closes the windows of the game, at most three above each other.
///
/// W names the window: its class, or what its subsystem's `api/` has in place of it for others. It says
/// `static constexpr std::string_view kName`, the name of the template, and, if the window is opened with something,
/// its type `Payload`. `onBack` takes the place of closing when the player wants to go back.
struct IWindowsService {
  using Action = std::function<void()>;

  virtual ~IWindowsService() = default;

  // False if the request is dropped, because another window is just opening.

  /// In place of the topmost window.
  template <class W>
  bool OpenInCurrentLayer(Action onBack = {}) {
    return Open(W::kName, {}, false, std::move(onBack));
  }
  template <class W>
  bool OpenInCurrentLayer(typename W::Payload payload, Action onBack = {}) {
    return Open(W::kName, std::move(payload), false, std::move(onBack));
  }
  /// Above it.
  template <class W>
  bool OpenInHigherLayer() {
    return Open(W::kName, {}, true, {});
  }
  template <class W>
  bool OpenInHigherLayer(typename W::Payload payload) {
    return Open(W::kName, std::move(payload), true, {});
  }

  // As soon as no other window is just opening: for windows that come by themselves. Each wait ends when its window has
  // gone, however that came about; with false if it can't be made, which is logged.

  /// Above the others.
  template <class W>
  Task<bool> Show() {
    return OpenWhenFree(std::string(W::kName), {}, true);
  }
  template <class W>
  Task<bool> Show(typename W::Payload payload) {
    return OpenWhenFree(std::string(W::kName), std::move(payload), true);
  }
  /// In place of the topmost one.
  template <class W>
  Task<bool> ShowInCurrentLayer(typename W::Payload payload) {
    return OpenWhenFree(std::string(W::kName), std::move(payload), false);
  }

  /// This one, wherever it lies; once it has opened, if it is just doing that.
  virtual void CloseWindow(BaseWindow& window) = 0;
  /// False, and `onClosed` is never called, when there is none or one is just opening.
  virtual bool CloseTopmostWindow(Action onClosed = {}) = 0;
  virtual void ForceCloseAllOpenWindowsImmediately() = 0;
  /// Null when none is open.
  virtual BaseWindow* GetTopmostWindow() const = 0;
  template <class W>
  bool IsTopmost() const {
    return GetTopmostName() == W::kName;
  }
  virtual bool AllClosedAndNotOpening() const = 0;
  virtual void DisableTopmostDarken() = 0;

  virtual const Signal<BaseWindow&>& WindowOpened() const = 0;
  virtual const Signal<BaseWindow&>& WindowOpeningFinished() const = 0;
  virtual const Signal<BaseWindow&>& WindowBeginClosing() const = 0;
  virtual const Signal<BaseWindow&>& WindowClosingFinished() const = 0;

 protected:
  virtual Task<bool> OpenWhenFree(std::string name, std::any payload, bool inHigherLayer) = 0;
  virtual bool Open(std::string_view name, std::any payload, bool inHigherLayer, Action onBack) = 0;
  /// Empty when none is open.
  virtual std::string_view GetTopmostName() const = 0;
};

}  // namespace game::ui
