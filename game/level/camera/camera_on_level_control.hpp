#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/lobby/api/lobby.hpp"

namespace game::level {

/// Shows the level's picture between the panels of the HUD, and remembers how large the player wants it.
class CameraOnLevelControl final : public Extends<Component, ICameraOnLevelControl, ILevelStartListener,
                                                  IInternalLocationOpenedListener, IInternalLocationClosedListener> {
 public:
  void Inject(lobby::IModeSettingsProvider& settings) { _settings = &settings; }
  void OnCreated() override;
  void OnUpdate() override { MakeRoomForHud(); }

  /// Looks at a new level's picture, whose size is that of the first `BoxCollider` below the episode.
  void ShowEpisode(Episode& episode);

  void EnableCameraFeatures() override { _camera->SetLocked(false); }
  void DisableCameraFeatures() override { _camera->SetLocked(true); }
  float GetCurrentZoomFactor() const override { return _initialSize / GetSize(); }
  void ResetZoom() override;
  void ScrollAndZoomToObject(const Transform& target) override;
  const Signal<>& UserSwiped() const override { return _camera->Swiped(); }
  const Signal<>& UserZoomed() const override { return _camera->Zoomed(); }

  void OnLevelStarted() override { EnableCameraFeatures(); }
  void OnInternalLocationOpened(IInternalLocation&) override { DisableCameraFeatures(); }
  void OnInternalLocationClosed(IInternalLocation&) override { EnableCameraFeatures(); }

 private:
  void MakeRoomForHud();
  float GetSize() const { return _camera->GetObject().Need<Camera>().GetSize(); }
  /// What the player had when the same episode was played last.
  std::optional<float> TakeRememberedSize(const EpisodeSettings& episode);

  Ref<PanAndZoom> _camera;
  BOOST_DESCRIBE_CLASS(CameraOnLevelControl, (), (), (), (_camera))

  lobby::IModeSettingsProvider* _settings = nullptr;
  Ref<IHudFacade> _hud;
  std::string _seasonId;
  std::pair<float, float> _covered;
  float _initialSize = 1;
};

}  // namespace game::level
