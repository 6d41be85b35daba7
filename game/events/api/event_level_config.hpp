#pragma once
#include "game/game.hpp"

namespace game::events {

/// What a level of a live event holds.
struct IEventLevelConfigSheetData {
  virtual ~IEventLevelConfigSheetData() = default;
  virtual int GetItemsAmount() const = 0;
  virtual int GetInteractiveAmount() const = 0;
};

}  // namespace game::events
