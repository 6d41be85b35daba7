#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::player_data {

/// Tells the player when the progress can't be saved, for example since the disk is full, and when it can be again.
class SaveFailureNotice final : public Implements<ITickable> {
 public:
  SaveFailureNotice(Preferences& preferences, ui::IWindowsService& windows)
      : _preferences(preferences), _windows(windows) {}

  void Tick() override {
    const bool isRefused = _preferences.IsRefused();
    if (std::exchange(_isTold, isRefused) == isRefused) return;
    scope.Start([this, isRefused]() -> Task<> {
      co_await _windows.Show<ui::UIWindowWarning>(isRefused ? ui::WarningType::progress_not_saved
                                                            : ui::WarningType::progress_saved_again);
    });
  }

 private:
  Preferences& _preferences;
  ui::IWindowsService& _windows;
  bool _isTold = false;

 public:
  Scope scope;
};

}  // namespace game::player_data
