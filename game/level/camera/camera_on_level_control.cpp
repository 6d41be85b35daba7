#include "game/level/camera/camera_on_level_control.hpp"

#include "engine/log/logger.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::level {

COMPONENT(CameraOnLevelControl);

void CameraOnLevelControl::OnCreated() {
  scope.Add(_camera->Zoomed().Subscribe(
      [this] { _settings->GetDefaultSettings().ModeSettings[_seasonId].CameraSettings.OrthographicSize = GetSize(); }));
}

void CameraOnLevelControl::MakeRoomForHud() {
  if (!_hud) _hud = GetScene().GetRoot().Find<IHudFacade>();
  if (!_hud) return;
  std::pair covered{_hud->GetTopHudPanelWithUnsafeAreaHeightPercentage(),
                    _hud->GetBottomHudPanelWithUnsafeAreaHeightPercentage()};
  if (std::exchange(_covered, covered) == covered) return;
  bool showsAll = GetSize() >= _camera->GetLargestSize();
  _camera->SetCovered(covered.first, covered.second);
  // No gap opens while a panel moves.
  _camera->LookAt(_camera->GetTransform().GetPosition(), showsAll ? _camera->GetLargestSize() : GetSize());
}

void CameraOnLevelControl::ShowEpisode(Episode& episode) {
  _seasonId = episode.EpisodeSettings.SeasonID;
  if (auto* picture = episode.GetObject().Find<BoxCollider>())
    _camera->SetPicture(picture->GetWorldBounds(), episode.GetObject());
  MakeRoomForHud();
  _initialSize = _camera->GetLargestSize();
  EnableCameraFeatures();
  _camera->LookAt({}, TakeRememberedSize(episode.EpisodeSettings).value_or(_initialSize));
}

std::optional<float> CameraOnLevelControl::TakeRememberedSize(const EpisodeSettings& episode) {
  auto& settings = _settings->GetDefaultSettings();
  if (std::exchange(settings.LastEpisode, episode.EpisodeNumber) != episode.EpisodeNumber) return std::nullopt;
  auto season = settings.ModeSettings.find(episode.SeasonID);
  if (season == settings.ModeSettings.end()) return std::nullopt;
  return season->second.CameraSettings.OrthographicSize;
}

void CameraOnLevelControl::ResetZoom() { _camera->LookAt(_camera->GetTransform().GetPosition(), _initialSize, 0.4f); }

void CameraOnLevelControl::ScrollAndZoomToObject(const Transform& target) {
  Log(LogLevel::Debug, "Test Interactive Tutor ScrollAndZoomToObjectEffect");
  // It never zooms out.
  _camera->LookAt(target.GetPosition(), std::min(0.75f * _initialSize, GetSize()), 0.5f);
}

}  // namespace game::level
