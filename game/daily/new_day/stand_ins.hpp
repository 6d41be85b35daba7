#pragma once
#include "engine/async/waits.hpp"
#include "engine/container/installer.hpp"
#include "game/daily/new_day/progress_day.hpp"
#include "game/tutorials/api/tutorials.hpp"
namespace game::daily {
class StandIns final : public Installer {
 public:
  void Install(Container& container) override;
};
}  // namespace game::daily
