#pragma once
#include "engine/container/implements.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::ui {

/// Nothing ever keeps anybody away.
struct AlwaysQuiet : Implements<IQuietMoment> {
  bool IsFree() const override { return true; }
  bool IsQuiet() const override { return true; }
  Task<std::shared_ptr<void>> Wait() override { co_return nullptr; }
  Task<std::shared_ptr<void>> WaitToSell(Sale) override { return Wait(); }
  std::shared_ptr<void> KeepAway() override { return nullptr; }
  Scope scope;
};

}  // namespace game::ui
