#pragma once
#include "engine/async/waits.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/game.hpp"

namespace game::journey {

/// The size at which the camera sees so much: 0 is near, 1 all.
inline float GetCameraSize(const PanAndZoom& camera, float zoom) {
  return std::lerp(camera.GetSmallestSize(), camera.GetLargestSize(), zoom);
}

/// Brings a place of the map to the middle of the screen. It ends there, or where the player takes hold of the map.
/// Whoever drops the task frees the camera.
inline Task<> ShowPlace(PanAndZoom& camera, Vec2 place, float size, float seconds) {
  struct Guard {
    ~Guard() { flight.Kill(); }
    Tween flight;
  } guard{camera.LookAt(place, size, seconds)};
  co_await While([&] { return !guard.flight.IsOver() && !camera.IsHeld(); });
}

}  // namespace game::journey
