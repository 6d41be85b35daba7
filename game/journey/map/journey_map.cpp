#include "game/journey/map/journey_map.hpp"

#include "engine/async/time.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/collider.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/placements.hpp"
#include "game/journey/map/map_gates.hpp"
#include "game/journey/quests/quest_givers.hpp"

namespace game::journey {

COMPONENT(JourneyMap);

/// Of fog above the newest region, as far as the player can see it.
constexpr float kGatesHeight = 19;
constexpr float kRefreshSeconds = 0.4f;
/// How near a tap must be, in fingertips: things are small on a map seen from afar.
constexpr float kReach = 2;
constexpr float kFogSeconds = 2, kCameraSeconds = 1;
constexpr double kTapSeconds = 0.5;

void JourneyMap::Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress,
                        IRegionContentConfigProvider& layouts, IRegionUnlockProcessor& unlock,
                        INextRegionProvider& regions, IKeysProgressUserModelController& keys, Screen& screen,
                        TouchLock& touches, MessageBroker& broker, ui::IUITooltip& tooltip,
                        lobby::IModeSettingsProvider& settings, Optional<IAvatarFacade> avatar) {
  _progress = &progress, _layouts = &layouts, _unlock = &unlock, _regions = &regions, _keys = &keys;
  _screen = &screen, _touches = &touches, _broker = &broker, _tooltip = &tooltip, _settings = &settings;
  _avatar = avatar;
}

Task<> JourneyMap::Open() {
  auto& open = _progress->GetData().MapUserModel.RegionUserModels;
  if (open.empty()) open.push_back({.RegionID = _regions->GetLastOpenedRegionID()});
  for (int i = 0; i < std::ssize(open); ++i) AddPlace(i);
  if (_places.empty()) throw std::runtime_error("The journey has no region to show");
  _pictures = Atlas::Load("journey");
  co_await While([this] { return !_pictures->IsReady(); });

  SetBounds();
  MakeRoomForHud();
  const float size = _settings->GetJourneySettings().CameraSettings.OrthographicSize;
  _camera->LookAt(_places.back().layout->LocalPosition, size);
  scope.Add(_camera->Zoomed().Subscribe([this] {
    _settings->GetJourneySettings().CameraSettings.OrthographicSize = _camera->GetObject().Need<Camera>().GetSize();
  }));
  scope.Add(_tooltip->IsVisible().Changed().Subscribe([this](bool isVisible) {
    if (!isVisible && std::exchange(_isHintShown, false)) _hintGone = Now().game;
  }));
  KeepNeighbours();
  co_await Until(_places.back().view->IsBuilt());
}

// ---- regions

void JourneyMap::AddPlace(int index) {
  const auto& id = _progress->GetData().MapUserModel.RegionUserModels.at(index).RegionID;
  const auto* layout = _layouts->GetRegionContentConfigByID(id);
  if (!layout) return;
  _things->BringBackJunk(index);
  _places.push_back({index, layout, {}});
}

void JourneyMap::SetBounds() {
  const auto &first = *_places.front().layout, &last = *_places.back().layout;
  const float bottom = first.LocalPosition.y - first.Height / 2;
  const float top = last.LocalPosition.y + last.Height / 2 + kGatesHeight;
  const Rect bounds{{-RegionContentConfig::kWidth / 2, bottom}, {RegionContentConfig::kWidth / 2, top}};
  auto& surface = GetObject().GetOrAdd<BoxCollider>();
  surface.offset = bounds.Center(), surface.size = bounds.Size();
  _camera->SetPicture(bounds, GetObject());
}

std::size_t JourneyMap::FindNearest() const {
  const float y = _camera->GetTransform().GetPosition().y;
  const auto distance = [y](const Place& place) { return std::abs(place.layout->LocalPosition.y - y); };
  return std::size_t(std::ranges::min_element(_places, {}, distance) - _places.begin());
}

void JourneyMap::KeepNeighbours() {
  const std::size_t nearest = FindNearest();
  for (std::size_t i = 0; i < _places.size(); ++i) {
    const bool isWanted = i + 1 >= nearest && i <= nearest + 1;
    auto& view = _places[i].view;
    if (isWanted && !view) {
      Object& region = GetObject().AddChild(_places[i].layout->RegionID);
      region.transform.SetLocalPosition(_places[i].layout->LocalPosition);
      view = region.Add<MapRegion>();
      view->scope.Start([this, i] { return Build(i); });
    } else if (!isWanted && view) {
      view->GetObject().DestroyNow();
    }
  }
}

Task<> JourneyMap::Build(std::size_t number) {
  // More places may come meanwhile.
  Ref<MapRegion> view = _places[number].view;
  co_await view->Build(*_places[number].layout, _places[number].index);
  AddGates(_places[number]);
  _things->Refresh(_places[number].index, *view, true);
  _regionBuilt.Emit(view->GetObject(), *_places[number].layout);
}

void JourneyMap::AddGates(Place& place) {
  const bool isNewest = &place == &_places.back();
  if (!place.layout->GateViews.empty())
    if (Object* object = place.view->Place(place.layout->GateViews.front())) {
      auto& gates = object->Need<MapGates>();
      gates.Show(!isNewest);
      gates.scope.Add(gates.Tapped().Subscribe([this, &gates] { KnockAtGates(gates); }));
    }
  if (!isNewest || place.layout->Clouds.empty()) return;
  auto clouds = place.layout->Clouds.front();
  clouds.TransformData.LocalPosition.x = 0;  // they cover the whole width
  if (Object* fog = place.view->Place(clouds)) fog->SetName("fog");
}

Object* JourneyMap::FindRegion(std::string_view regionId) const {
  for (auto& place : _places)
    if (place.layout->RegionID == regionId && place.view && place.view->IsBuilt().Get())
      return &place.view->GetObject();
  return nullptr;
}

// ---- frame by frame

void JourneyMap::MakeRoomForHud() {
  auto* hud = GetScene().GetRoot().Find<level::IHudFacade>();
  if (!hud) return;
  const std::pair covered{hud->GetTopHudPanelWithUnsafeAreaHeightPercentage(),
                          hud->GetBottomHudPanelWithUnsafeAreaHeightPercentage()};
  if (std::exchange(_covered, covered) != covered) _camera->SetCovered(covered.first, covered.second);
}

void JourneyMap::OnUpdate() {
  if (_places.empty() || !_pictures->IsReady()) return;
  MakeRoomForHud();
  KeepNeighbours();
  _sinceRefresh += float(Now().frame);
  if (_sinceRefresh < kRefreshSeconds) return;
  _sinceRefresh = 0;
  for (auto& place : _places)
    if (place.view && place.view->IsBuilt().Get()) _things->Refresh(place.index, *place.view, false);
}

bool JourneyMap::IsInView(Vec2 position, float margin) const {
  const Rect view = _camera->GetObject().Need<Camera>().GetView();
  const Vec2 around{margin, margin};
  // What the HUD covers can't be seen.
  const Vec2 above{0, view.Height() * _covered.first}, below{0, view.Height() * _covered.second};
  return Rect{view.min + below - around, view.max - above + around}.Contains(position);
}

void JourneyMap::OnClick(PointerEvent& event) {
  const auto& camera = _camera->GetObject().Need<Camera>();
  const Vec2 point = camera.ScreenToWorld(event.position);
  const float unitsPerPixel = camera.GetView().Height() / _screen->GetSize().y;
  IMapTarget* nearest = nullptr;
  float distance = kReach * _screen->GetFingertip() * unitsPerPixel;
  for (auto* target : GetObject().FindAll<IMapTarget>()) {
    const Rect box = target->GetTapBox();
    if (box.Size() == Vec2{}) continue;
    const Vec2 inside{std::clamp(point.x, box.min.x, box.max.x), std::clamp(point.y, box.min.y, box.max.y)};
    // Of two that are met, the one whose middle is nearer.
    const float away = (point - inside).Length() + 0.01f * (point - box.Center()).Length();
    if (away < distance) distance = away, nearest = target;
  }
  if (nearest)
    nearest->OnTap();
  else if (_misses)
    _misses->OnClick(event);
}

// ---- the gates

void JourneyMap::KnockAtGates(MapGates& gates) {
  if (!_keys->IsTargetCompleted()) {
    gates.Rattle();
    if (auto* people = GetObject().Get<QuestGivers>()) people->TryStartKeyQuest(gates.GetTransform().GetPosition());
    return;
  }
  // One that can't be shown stays closed.
  if (_regions->IsNextRegionInGame() && _layouts->GetRegionContentConfigByID(_regions->GetNextRegionID()) &&
      _unlock->TryUnlockNextRegion()) {
    scope.Start([this] { return ShowNewRegion(); });
    return;
  }
  gates.Rattle();
  if (Now().game - _hintGone < kTapSeconds) return;  // the same tap has hidden it
  ui::TooltipModel model;
  model.Parent = *_effects;
  model.Position = _screen->GetPositionAt(_camera->GetObject().Need<Camera>().WorldToScreen(gates.GetTop()), *_effects);
  model.Content.Key = {"no_transition_to_location"};
  model.Content.FontSize = 56;
  model.Content.Width = 700;
  _tooltip->Show(model);
  _isHintShown = true;
}

Task<> JourneyMap::ShowNewRegion() {
  // The region is open, whatever becomes of the show.
  TouchLock::Guard guard(*_touches, "the journey's new region");
  Ref<MapRegion> before = _places.back().view;
  const auto initialSize = lobby::CameraSettings().OrthographicSize;
  const auto getTop = [this] {
    const auto& layout = *_places.back().layout;
    return layout.LocalPosition + Vec2{0, layout.Height / 2};
  };
  const Vec2 gatesPlace = getTop() + Vec2{0, 2};
  const std::string closedRegion = _places.back().layout->RegionID;
  AddPlace(int(_progress->GetData().MapUserModel.RegionUserModels.size()) - 1);
  SetBounds();
  const auto looking = _camera->LookAt(gatesPlace, initialSize, kCameraSeconds);
  if (_avatar) co_await _avatar->UnlockGates(closedRegion);
  co_await looking;

  GetWorld().templates.Instantiate("Confetti", *_effects).DestroyAfter(6);
  _broker->Publish(core::MessagePlacement(core::placements::kRegionUnlocked));
  KeepNeighbours();
  co_await Delay(_avatar ? 0.3 : 1);
  auto& next = _places.back().view;
  if (next && next != before) co_await Until(next->IsBuilt());

  if (before) {
    if (auto* gates = before->GetObject().Find<MapGates>()) before->scope.Start([gates] { return gates->Open(); });
    if (Object* fog = before->GetObject().FindChild("fog")) {
      for (auto* cloud : fog->FindAll<SpriteRenderer>()) Fade(*cloud, 0, kFogSeconds).Ease(Ease::InOutQuad);
      fog->DestroyAfter(kFogSeconds + 0.1f);
    }
  }
  co_await Delay(1.4);
  co_await _camera->LookAt(gatesPlace + Vec2{0, 12}, initialSize, 1.6f);
}

}  // namespace game::journey
