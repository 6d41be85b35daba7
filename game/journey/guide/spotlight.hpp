#pragma once
#include "engine/scene/world.hpp"
#include "game/journey/api/map.hpp"
#include "game/journey/map/camera_move.hpp"
#include "game/tutorials/api/stage.hpp"

namespace game::journey {

/// Darkens the map but for a few things, and keeps the player from moving it. Ends with whoever holds it.
class Spotlight {
 public:
  explicit Spotlight(World& world)
      : _camera(world.Find<IJourneyMap>()->GetCamera()), _stage(world.Find<tutorials::ITutorialStage>()) {}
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
  /// Below a place, by a share of what the camera sees.
  tutorials::ITutorialStage::Shown Say(std::string textKey, Vec2 place, float below) const {
    return _stage->Say(std::move(textKey), place - Vec2{0, below * _camera->GetObject().Need<Camera>().GetSize()});
  }
  PanAndZoom& GetCamera() const { return *_camera; }

 private:
  Ref<PanAndZoom> _camera;
  Ref<tutorials::ITutorialStage> _stage;
  tutorials::ITutorialStage::Shown _darkness;
};

}  // namespace game::journey
