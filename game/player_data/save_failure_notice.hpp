#pragma once
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"
#include "engine/files/preferences.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::player_data {

/// Tells the player when the progress can't be saved, for example since the disk is full, and when it can be again.
class SaveFailureNotice final : public Implements<ITickable> {
 public:
  SaveFailureNotice(Preferences& preferences, ui::IWindowsService& windows, ui::IQuietMoment& quiet)
      : _preferences(preferences), _windows(windows), _quiet(quiet) {}

  void Tick() override {
    const bool isRefused = _preferences.IsRefused();
    if (std::exchange(_isTold, isRefused) == isRefused) return;
    scope.Start([this, isRefused]() -> Task<> {
      const auto turn = co_await _quiet.Wait();  // a change of scenes saves, and would take a window away
      co_await _windows.Show<ui::UIWindowWarning>(isRefused ? ui::WarningType::progress_not_saved
                                                            : ui::WarningType::progress_saved_again);
    });
  }

 private:
  Preferences& _preferences;
  ui::IWindowsService& _windows;
  ui::IQuietMoment& _quiet;
  bool _isTold = false;

 public:
  Scope scope;
};

}  // namespace game::player_data
