#pragma once
#include "game/ui/api/window_service.hpp"

namespace game {

/// Notes which windows were opened.
class NotedWindows : public Implements<ui::IWindowsService> {
 public:
  void CloseWindow(ui::BaseWindow&) override {}
  bool CloseTopmostWindow(Action) override { return false; }
  void ForceCloseAllOpenWindowsImmediately() override {}
  ui::BaseWindow* GetTopmostWindow() const override { return topmost; }
  bool AllClosedAndNotOpening() const override { return areClosed; }
  void DisableTopmostDarken() override {}
  const Signal<ui::BaseWindow&>& WindowOpened() const override { return windowOpened; }
  const Signal<ui::BaseWindow&>& WindowOpeningFinished() const override { return _never; }
  const Signal<ui::BaseWindow&>& WindowBeginClosing() const override { return _never; }
  const Signal<ui::BaseWindow&>& WindowClosingFinished() const override { return _never; }

  std::vector<std::string> opened;
  std::any payload;
  ui::BaseWindow* topmost = nullptr;
  bool isBusy = false, areClosed = true;
  Signal<ui::BaseWindow&> windowOpened;
  /// What somebody waits for who has shown the last one.
  Completion<bool> gone;

 protected:
  Task<bool> OpenWhenFree(std::string name, std::any with, bool) override {
    gone = Completion<bool>();
    if (!Open(name, std::move(with), true, {})) gone.Set(false);
    return gone.GetTask();
  }
  bool Open(std::string_view name, std::any with, bool, Action) override {
    if (isBusy) return false;
    opened.emplace_back(name);
    payload = std::move(with);
    return true;
  }
  std::string_view GetTopmostName() const override { return {}; }

 private:
  Signal<ui::BaseWindow&> _never;
};

}  // namespace game
