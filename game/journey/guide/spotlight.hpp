#pragma once
#include "engine/scene/world.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/map/camera_move.hpp"
#include "game/tutorials/api/stage.hpp"

namespace game::journey {

/// Darkens the map but for a few things, and keeps the player from moving it. Ends with whoever holds it.
class Spotlight {
 public:
  explicit Spotlight(World& world) : _camera(world.Find<IJourneyMap>()->GetCamera()), _stage(world.Find<tutorials::ITutorialStage>()) {}
  Spotlight(const Spotlight&) = delete;
  ~Spotlight() { TurnOff(); }

  /// From one group of things to the next it stays dark.
  void TurnOn(std::vector<Ref<Object>> things) {
    _darkness = _stage->Darken(std::move(things));
    _camera->SetLocked(true);
  }
  void TurnOff() {
    _darkness.Hide();
    if (_camera) _camera->SetLocked(false);
  }

  tutorials::ITutorialStage& GetStage() const { return *_stage; }
  PanAndZoom& GetCamera() const { return *_camera; }

 private:
  Ref<PanAndZoom> _camera;
  Ref<tutorials::ITutorialStage> _stage;
  tutorials::ITutorialStage::Shown _darkness;
};

}  // namespace game::journey
