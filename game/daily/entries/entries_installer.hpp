#pragma once
#include "engine/container/installer.hpp"
#include "game/daily/entries/daily_entry.hpp"

namespace game::daily {

/// The buttons that lead to what begins anew each day. Each feature binds its own `DailyEntry`.
class EntriesInstaller final : public Installer {
 public:
  void Install(Container& container) override;
};

}  // namespace game::daily
