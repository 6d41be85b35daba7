#pragma once
#include "engine/input/pointer.hpp"
#include "game/game.hpp"

namespace game::boosters {

/// A stack of coins that lies in a level until it is tapped.
class StackCoinView final : public Extends<Component, IClickHandler> {
 public:
  void OnClick(PointerEvent&) override { _tapped.Emit(); }
  const Signal<>& Tapped() const { return _tapped; }

 private:
  Signal<> _tapped;
};

}  // namespace game::boosters
