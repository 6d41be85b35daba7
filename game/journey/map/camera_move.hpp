#pragma once
#include "engine/async/waits.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/game.hpp"

namespace game::journey {

/// Brings a place of the map to the middle of the screen, with a zoom from 0, the nearest, to 1. It ends there, or
/// where the player takes hold of the map. Whoever drops the task frees the camera.
inline Task<> ShowPlace(PanAndZoom& camera, Vec2 place, float zoom, float seconds) {
  struct Guard {
    ~Guard() { flight.Kill(); }
    Tween flight;
  } guard{camera.LookAt(place, std::lerp(camera.GetSmallestSize(), camera.GetLargestSize(), zoom), seconds)};
  co_await While([&] { return !guard.flight.IsOver() && !camera.IsHeld(); });
}

}  // namespace game::journey
